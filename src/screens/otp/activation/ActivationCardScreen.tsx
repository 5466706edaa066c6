/*
 * Shows a switch for each of the customer's cards and changes a card's one-time password status at
 * the bank as soon as its switch is moved. CardSwitches holds the list of active cards, and
 * ActivationCardScreen around it supplies the navigation. During an activation the button requests
 * the token and passes it on to the verification; otherwise it only leads back. There is no step
 * that saves the choice, since each change has already been sent.
 */
import {useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {ScreenLoader} from '../../../components/frame/ScreenLoader';
import {OnOffSwitch} from '../../../components/inputs/OnOffSwitch';
import {BaseScreen} from '../../../core/BaseScreen';
import {carryOut} from '../../../core/carryOut';
import {showAlert} from '../../../core/overlays/show';
import {outcomeOf} from '../../../core/tellOutcome';
import {useInquiry} from '../../../core/useInquiry';
import type {CardItem} from '../../../domain/accounts/CardItem';
import {ownCards} from '../../../domain/accounts/CachedList';
import {CardUtils} from '../../../domain/accounts/CardUtils';
import type {OtpType} from '../../../domain/otp/profiles';
import {i18n} from '../../../i18n/i18n';
import {OnceSeen} from '../../../platform/reach';
import {unknownError} from '../../../server/errors';
import {Services} from '../../../server/Services';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {CustomerImages} from '../../../theme/CustomerImages';
import {Icons} from '../../../theme/Icons';
import {listRow} from '../../../theme/listRow';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {formatCardNumber} from '../../../util/cards';
import {replacePlaceholders} from '../../../util/placeholders';
import {endChannelLogin} from './ChannelLogin';
import {openVerification} from './openVerification';
import {OptionScreen} from './OptionScreen';
import type {OtpQrContent} from './qrContent';
import {loadOtpCards} from './otpCards';
import {beginActivation} from './requestToken';

interface ActivationCardProps {
  otpType: OtpType;
  userCards: CardItem[];
  /** True during an activation. Otherwise the screen only changes the cards of an active generator. */
  isActivationProcess?: boolean;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.OtpActivationCardScreen': ActivationCardProps;
  }
}

interface CardSwitchesProps extends ActivationCardProps {
  onToken: (content: OtpQrContent) => void;
  onBack: () => void;
}

const CardSwitches = ({otpType, userCards, isActivationProcess, onToken, onBack}: CardSwitchesProps) => {
  const isFirst = otpType === 'CARD_FIRST_PASSWORD';
  // A card carries a separate status for each kind of password. Every type other than
  // CARD_FIRST_PASSWORD uses secondOtpStatus.
  const field = isFirst ? 'otpCardStatus' : 'secondOtpStatus';
  // Any status but ACTIVE, a missing one included, counts as off.
  const activeOf = (cards: CardItem[]) => cards.filter(card => card[field] === 'ACTIVE').map(({pan}) => pan);
  // The prop is read for the first drawing only. Later changes live in this state, and userCards
  // merely says which rows to draw.
  const [active, setActive] = useState(() => activeOf(userCards));
  const [isChanging, setChanging] = useState(false);
  const {isAsking, ask} = useInquiry();

  // Sends one change to the bank and settles what the switches show. Only a clear refusal is
  // passed on at once; a lost answer is checked against the bank's own list.
  const change = (pan: string, isOn: boolean) => {
    const cardOtpStatusType = isOn ? 'ACTIVE' : 'INACTIVE';
    const act = async () => {
      try {
        await ownCards.changeAtBank(Services.changeCardOtpStatus({pan, cardOtpStatusType, otpType}));
      } catch (error) {
        if (!outcomeOf(error).isUnknown) throw error;
        // The answer was lost: the bank's list of cards says whether the change was made.
        const cards = await loadOtpCards().catch(() => {
          // Without the list nothing can be decided, so the first error is reported, not the one
          // from loading.
          throw error;
        });
        // Set before the check below, so the switches follow the bank's list even if the change
        // turns out not to have been made.
        setActive(activeOf(cards));
        // Suppose a card was being switched on. If the list has it as active, true equals isOn and
        // act ends as a success. If not, false differs from isOn and the outcome is reported as
        // unknown.
        if (activeOf(cards).includes(pan) !== isOn) throw unknownError();
      }
    };
    void carryOut(act, {
      place: {showLoading: () => setChanging(true), hideLoading: () => setChanging(false)},
      about: pan,
      texts: 'otp.exceptions',
      done: () => {
        // Keeps the cached cards in step with the bank, so that other readers of the cache see the
        // new status.
        CardUtils.updateCardPropertyInCache(pan, field, cardOtpStatusType, 'user');
        // Removes the card before adding it, because the bank's list may already have put it
        // there. With A and B active, switching B on gives A, B and not A, B, B; switching B off
        // gives A.
        setActive(known => [...known.filter(other => other !== pan), ...(isOn ? [pan] : [])]);
      },
    });
  };

  // The token goes to onToken, which opens the verification.
  const goOn = () => ask(() => beginActivation(otpType), onToken);
  const askWithoutCards = () =>
    showAlert({
      title: i18n('otp.otpActivationCardScreen.noCard'),
      message: replacePlaceholders(
        i18n('otp.otpActivationCardScreen.noCardHelp'),
        i18n('otp.mainScreen.cardsManagement'),
      ),
      leadsOn: true,
      buttons: [
        {text: i18n('general.back'), style: 'primary'},
        {text: i18n('general.continue'), onPress: () => void goOn()},
      ],
    });

  // Names the kind of password in the help text. Like the status field, it knows two cases:
  // anything but the first password reads as the second.
  const kind = i18n(
    `otp.otpActivationCardScreen.cardOtpType.${isFirst ? 'CARD_FIRST' : 'CARD_SECOND'}_PASSWORD`,
  );
  return (
    <OptionScreen
      subTitle={i18n('otp.otpActivationCardScreen.title')}
      subTitleIcon={Icons.cards}
      help={replacePlaceholders(i18n('otp.otpActivationCardScreen.selectCard'), kind)}
      footerButtons={[
        isActivationProcess
          ? {
              text: i18n('general.continue'),
              style: 'primary',
              leadsOn: true,
              // One active card is enough to go on. With none the customer is warned first, but
              // may still continue.
              onPress: () => (active.length > 0 ? goOn() : askWithoutCards()),
            }
          : {text: i18n('general.back'), style: 'primary', leadsOn: true, onPress: onBack},
      ]}
      loader={<ScreenLoader loading={isAsking || isChanging} />}
    >
      {userCards.map(({pan}) => (
        <View key={pan} style={styles.card}>
          <Image source={CustomerImages.textLessLogo} resizeMode="contain" style={styles.logo} />
          <CustomText number fontWeight="bold" style={styles.pan}>
            {Constants.LTR_CHAR + formatCardNumber(pan)}
          </CustomText>
          <OnceSeen>
            <OnOffSwitch
              accessibilityLabel={formatCardNumber(pan)}
              value={active.includes(pan)}
              onValueChange={isOn => change(pan, isOn)}
            />
          </OnceSeen>
        </View>
      ))}
    </OptionScreen>
  );
};

/** Chooses the cards for which the generator makes codes. */
export class ActivationCardScreen extends BaseScreen<ActivationCardProps> {
  /**
   * Runs endChannelLogin only when cards of an active generator were being changed. That call
   * leaves a login to this app untouched, so it needs no check here.
   */
  override onBack() {
    // During an activation the screen below still needs the login.
    if (!this.props.isActivationProcess) endChannelLogin();
  }

  override render() {
    const {otpType, userCards, isActivationProcess} = this.props;
    return (
      <CardSwitches
        {...{otpType, userCards, isActivationProcess}}
        onToken={content => openVerification(this, content, {selfActivation: true})}
        onBack={() => this.navigationPop()}
      />
    );
  }
}

const styles = StyleSheet.create({
  card: {
    ...listRow,
    paddingHorizontal: 0,
    marginHorizontal: Spacing.edge,
  },
  logo: {width: 30, height: 30},
  pan: {...Typography.row, flex: 1, color: Colors.textDark},
});
