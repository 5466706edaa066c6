/*
 * Lists the types that a customer can activate by login and starts the way that fits the pressed
 * one. OtpTypes does the asking through a single useInquiry, whose isAsking drives the loader, and
 * reports the answer through onCards or onToken. The screen class turns these answers into
 * navigation: to the choice of a card, or straight to the verification code.
 */
import {ScreenLoader} from '../../../components/frame/ScreenLoader';
import {BaseScreen} from '../../../core/BaseScreen';
import {useInquiry} from '../../../core/useInquiry';
import type {CardItem} from '../../../domain/accounts/CardItem';
import {titleOf, type OtpType} from '../../../domain/otp/profiles';
import {i18n} from '../../../i18n/i18n';
import {Icons} from '../../../theme/Icons';
import {availableTypes} from './activationWays';
import {endChannelLogin} from './ChannelLogin';
import {openVerification} from './openVerification';
import {OptionButton} from './OptionButton';
import {OptionScreen} from './OptionScreen';
import {loadOtpCards} from './otpCards';
import type {OtpQrContent} from './qrContent';
import {beginActivation} from './requestToken';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.OtpTypeScreen': undefined;
  }
}

const isOfCards = (type: OtpType): boolean =>
  type === 'CARD_FIRST_PASSWORD' || type === 'CARD_SECOND_PASSWORD';

interface OtpTypesProps {
  onCards: (otpType: OtpType, userCards: CardItem[]) => void;
  onToken: (content: OtpQrContent) => void;
}

const OtpTypes = ({onCards, onToken}: OtpTypesProps) => {
  const {isAsking, ask} = useInquiry();
  // With no stored types the list is empty, and the help text becomes a general error message
  // instead of the question.
  const types = availableTypes();
  // For CARD_FIRST_PASSWORD the cards are loaded and passed on with the type, and beginActivation
  // isn't called here. A type that isn't of cards calls it at once, and its answer is the content
  // for the verification.
  const choose = (type: OtpType) =>
    isOfCards(type)
      ? ask(loadOtpCards, cards => onCards(type, cards))
      : ask(() => beginActivation(type), onToken);
  return (
    <OptionScreen
      subTitle={i18n('otp.otpTypeScreen.title')}
      subTitleIcon={Icons.lock}
      help={i18n(types.length > 0 ? 'otp.otpTypeScreen.selectOtpType' : 'exceptions.general_unknown')}
      loader={<ScreenLoader loading={isAsking} />}
    >
      {types.map(type => (
        <OptionButton
          key={type}
          icon={Icons.otpType[type] ?? Icons.otpType.DEFAULT}
          title={titleOf(type)}
          onPress={() => choose(type)}
        />
      ))}
    </OptionScreen>
  );
};

/** Chooses what the new generator makes codes for. */
export class OtpTypeScreen extends BaseScreen {
  override onBack() {
    endChannelLogin();
  }

  /**
   * An activation from here began with a login, so selfActivation is true, which lets Verification
   * offer to send another code.
   */
  override render() {
    return (
      <OtpTypes
        onCards={(otpType, userCards) =>
          this.navigateTo('kolva-mobileApp.OtpActivationCardScreen', {
            passProps: {otpType, userCards, isActivationProcess: true},
          })
        }
        onToken={content => openVerification(this, content, {selfActivation: true})}
      />
    );
  }
}
