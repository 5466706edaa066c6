import {useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {ErrorMessage} from '../../../components/basics/ErrorMessage';
import {FadingView} from '../../../components/basics/FadingView';
import {Loader} from '../../../components/basics/Loader';
import {Touchable} from '../../../components/basics/Touchable';
import {ScreenLoader} from '../../../components/frame/ScreenLoader';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import type {Loadable} from '../../../core/Loadable';
import {useInquiry} from '../../../core/useInquiry';
import type {CardItem} from '../../../domain/accounts/CardItem';
import {getOtpName} from '../../../domain/otp/names';
import {deactivateOtp, type OtpType} from '../../../domain/otp/profiles';
import {isSelfActivationFeatureEnabled} from '../../../domain/otp/settings';
import {i18n} from '../../../i18n/i18n';
import {appIsOtp} from '../../../store/build';
import {useObservable} from '../../../store/Observable';
import {Colors} from '../../../theme/Colors';
import {CustomerImages} from '../../../theme/CustomerImages';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {loadActivationWays, type ActivationWays} from '../activation/activationWays';
import {isBankLogin} from '../activation/ChannelLogin';
import {logInByChannel} from '../activation/logInByChannel';
import {loadOtpCards} from '../activation/otpCards';
import {NothingActivated, OtpList, type OtpListEntry} from './OtpList';

interface OtpMainProps {
  profiles: Loadable<OtpListEntry[]>;
  /** True while the generator is locked: none of the codes are drawn. */
  isHidden: boolean;
  reload: () => void;
  onActivate: (ways: ActivationWays) => void;
  onCards: (otpType: OtpType, userCards: CardItem[]) => void;
  onSettings: () => void;
}

/** Says that a wrong clock makes wrong codes. A press hides it. */
const ClockHint = () => {
  const [isShown, setShown] = useState(true);
  return (
    <FadingView visible={isShown} duration={500}>
      <Touchable disabled={!isShown} style={styles.hint} onPress={() => setShown(false)}>
        <CustomText style={styles.hintText}>{i18n('otp.bottomHelp')}</CustomText>
      </Touchable>
    </FadingView>
  );
};

/** The activated passwords with their codes, and the buttons to activate more and to change settings. */
export const OtpMain = ({profiles, isHidden, reload, onActivate, onCards, onSettings}: OtpMainProps) => {
  const {data, error} = useObservable(profiles);
  const {isAsking, ask, forget} = useInquiry();

  const activate = () =>
    isSelfActivationFeatureEnabled()
      ? ask(loadActivationWays, onActivate)
      : onActivate({byLogin: false, byQr: true});

  const manageCards = (otpType: OtpType) => {
    const goOn = (cards: CardItem[]) => onCards(otpType, cards);
    if (isBankLogin()) void ask(loadOtpCards, goOn);
    else void ask(loadActivationWays, () => logInByChannel(loadOtpCards, goOn));
  };

  const deactivate = (_title: string, otpType: OtpType) => deactivateOtp(otpType).finally(reload);

  const renderContent = () => {
    if (isHidden) return null;
    if (error !== undefined)
      return (
        <ErrorMessage
          message={i18n('exceptions.general_unknown')}
          onTrayAgainPress={reload}
          style={styles.middle}
        />
      );
    if (!data)
      return (
        <View style={styles.middle}>
          <Loader loading />
        </View>
      );
    if (data.length === 0) return <NothingActivated onPress={() => void activate()} />;
    return <OtpList data={data} onDeactivateOtp={deactivate} onCardsManagementPress={manageCards} />;
  };

  return (
    <ScreenView
      title={getOtpName()}
      showNavigationButton={!appIsOtp()}
      hasMargin={false}
      paddingHorizontal={0}
      footerButtonsAlign="space-between"
      footerButtons={[
        (data?.length ?? 0) > 0 && {
          text: i18n('otp.mainScreen.activateNewOtp'),
          icon: Icons.addNew,
          onPress: activate,
        },
        {text: i18n('otp.settingsScreen.title'), icon: Icons.setting, onPress: onSettings},
      ]}
    >
      <Image source={CustomerImages.otpMainHeader} resizeMode="contain" style={styles.header} />
      <View style={styles.content}>{renderContent()}</View>
      <ClockHint />
      <ScreenLoader loading={isAsking} onCancel={forget} />
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  header: {width: '100%', height: 110},
  content: {flex: 1},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  hint: {
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: Spacing.tight,
    paddingHorizontal: Spacing.edge,
    backgroundColor: Colors.grayBackGround,
  },
  hintText: {...Typography.caption, textAlign: 'center', color: Colors.textDark2},
});
