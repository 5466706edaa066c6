/*
 * Shows the generator's main view and decides where its buttons lead. The entries come from the
 * stored profiles through one Loadable, which is filled on mounting, on the OTP_ADD_ITEM topic, on
 * request of the main view and after the authentication modal lets the view show again. The modal
 * and the main view share isHidden, so the entries can be covered while the modal asks.
 */
import {createRef} from 'react';
import {UpdateModal} from '../../components/update/UpdateModal';
import {BaseScreen, type ScreenProps} from '../../core/BaseScreen';
import {Loadable} from '../../core/Loadable';
import type {CardItem} from '../../domain/accounts/CardItem';
import {migrateCif, readProfiles, titleOf, type OtpProfile, type OtpType} from '../../domain/otp/profiles';
import {getUpdateInfo} from '../../domain/update/knownUpdate';
import {i18n} from '../../i18n/i18n';
import {appIsOtp} from '../../store/build';
import {OBSERVER_TOPICS} from '../../store/topics';
import {availableTypes, type ActivationWays} from './activation/activationWays';
import {isBankLogin} from './activation/ChannelLogin';
import {OtpAuthenticationModal} from './lock/OtpAuthenticationModal';
import type {OtpListEntry} from './main/OtpList';
import {OtpMain} from './main/OtpMain';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.OtpMainScreen': undefined;
  }
}

/**
 * Makes one entry for each stored profile. The number of the reading is part of the id: a
 * CARD_FIRST_PASSWORD profile is "CARD_FIRST_PASSWORD 1" after the first reading and
 * "CARD_FIRST_PASSWORD 2" after the second, so no entry keeps its id over a reload.
 */
const listOtps = async (reading: number): Promise<OtpListEntry[]> => {
  // Has to end before the profiles are read, so that the list shows what the migration leaves
  // behind.
  await migrateCif();
  return (Object.entries(await readProfiles()) as [OtpType, OtpProfile][]).map(([otpType, profile]) => ({
    id: `${otpType} ${reading}`,
    otpType,
    otpTitle: titleOf(otpType, profile),
    otpLength: profile.otpLength,
    otpGenerationPeriod: profile.otpGenerationPeriod,
  }));
};

/** The one-time passwords of this phone. Open it only after the generator's owner has been recognised. */
export class OtpMainScreen extends BaseScreen<object, {isHidden: boolean}> {
  override state = {isHidden: false};
  private readonly profiles = new Loadable<OtpListEntry[]>();
  /** Each reading makes new entries, whose codes begin anew. */
  private readings = 0;
  private readonly updatePrompt = createRef<UpdateModal>();
  private hasOfferedUpdate = false;

  constructor(props: ScreenProps) {
    super(props);
    // The handler is a field, and fields are set as soon as super returns, so it exists by now.
    this.subscribe([OBSERVER_TOPICS.OTP_ADD_ITEM], this.reloadOtpList);
  }

  override onBackPress = () => (appIsOtp() ? this.confirmAppExit() : this.navigationPop(true));

  override componentDidMount() {
    this.reloadOtpList();
  }

  override componentWillUnmount() {
    this.profiles.forget();
  }

  override onShow() {
    // The home screen of the mobile bank tells of it there.
    const update = appIsOtp() ? getUpdateInfo() : undefined;
    // The prompt for a compulsory update opens as soon as the bank demands it.
    if (!update || update.forceUpdate || this.hasOfferedUpdate) return;
    // Set only when the prompt is really due: an update that becomes known later is still offered,
    // but coming back to this screen doesn't offer it twice.
    this.hasOfferedUpdate = true;
    void this.updatePrompt.current?.showUpdateModal(update);
  }

  override render() {
    // When the modal releases the view, the reload runs as the callback of setState, so it starts
    // after isHidden is false again.
    return (
      <>
        <OtpMain
          profiles={this.profiles}
          isHidden={this.state.isHidden}
          reload={this.reloadOtpList}
          onActivate={this.goToNextScreen}
          onCards={this.openCards}
          onSettings={() =>
            this.navigateTo('kolva-mobileApp.OtpSettingsScreen', {title: i18n('otp.settingsScreen.title')})
          }
        />
        <OtpAuthenticationModal
          hideMainViewHandler={() => this.setState({isHidden: true})}
          showMainViewHandler={() => this.setState({isHidden: false}, this.reloadOtpList)}
          onCloseButtonPress={() => this.navigationPop(true)}
          onReset={() => this.resetToOtpLoginScreen()}
        />
        <UpdateModal ref={this.updatePrompt} />
      </>
    );
  }

  private readonly reloadOtpList = () => void this.profiles.load(() => listOtps(++this.readings));

  /** A customer who is logged in to the bank doesn't log in again for an activation: it would end their login. */
  private readonly goToNextScreen = ({byLogin, byQr}: ActivationWays) => {
    const isLoggedIn = isBankLogin();
    // False for a customer who is logged in, whatever byLogin says, which closes both login
    // branches below.
    const mayLogIn = byLogin && !isLoggedIn;
    // With no types but byQr true this condition fails, and the chain falls through to the
    // scanner. With no types and byQr false the type screen opens all the same. A customer who
    // isn't logged in gets the choice of method if both ways are open, and the error if neither
    // is.
    if (isLoggedIn && (availableTypes().length > 0 || !byQr))
      this.navigateTo('kolva-mobileApp.OtpTypeScreen', {title: i18n('otp.otpTypeScreen.title')});
    else if (mayLogIn && byQr) this.navigateTo('kolva-mobileApp.OtpActivationMethodScreen');
    else if (mayLogIn) this.navigateTo('kolva-mobileApp.OtpChannelAuthenticationScreen');
    else if (byQr)
      this.navigateTo('kolva-mobileApp.OtpQrScannerScreen', {title: i18n('otp.qrScannerScreen.title')});
    else this.showError(i18n('general.error'), i18n('exceptions.general_unknown'));
  };

  /**
   * Leaves out isActivationProcess, so the card screen changes the cards of an active generator
   * and its button leads back.
   */
  private readonly openCards = (otpType: OtpType, userCards: CardItem[]) => {
    this.navigateTo('kolva-mobileApp.OtpActivationCardScreen', {passProps: {otpType, userCards}});
  };
}
