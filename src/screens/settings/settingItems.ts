/*
 * Builds the list of settings from the customer's permissions, the registered screens and the
 * sensor noted in the global store. `describe` turns a name into an entry with translated texts,
 * and `getSettingItems` gives the entries their conditions and then filters them. All of this is
 * read at the time of the call, so a new locale, permission or sensor shows only in a list built
 * afterwards. `screenTitleOf` works on a finished entry and recognises the fingerprint login by
 * its translated title.
 */
import {getUpdateInfo} from '../../domain/update/knownUpdate';
import {getBiometricIconAndTitle} from '../../domain/biometrics/sensor';
import {ComponentNames, type ComponentName} from '../../domain/permissions/ComponentNames';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import {i18n} from '../../i18n/i18n';
import type {Texts} from '../../i18n/keys';
import {Navigation} from '../../platform/navigation';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import type {ScreenId} from '../../store/screens';
import {Icons} from '../../theme/Icons';

export interface SettingItem {
  /** A glyph code of `Icons`. */
  icon: string;
  /**
   * Already translated, and used for more than display: `screenTitleOf` compares it with another
   * translation, so both must come from the same locale.
   */
  title: string;
  description: string;
  screenName: ScreenId;
  /** Draws a mark that calls attention to the entry. */
  indicator: boolean;
}

/**
 * An entry is allowed and unmarked unless the last argument says otherwise. `isAllowed` is there
 * for the filter in `getSettingItems` and is not part of `SettingItem`.
 */
const describe = (
  name: keyof Texts['settingMenus'],
  icon: string,
  screenName: ScreenId,
  {isAllowed = true, indicator = false} = {},
) => ({
  icon,
  title: i18n(`settingMenus.${name}.title`),
  description: i18n(`settingMenus.${name}.description`),
  screenName,
  isAllowed,
  indicator,
});

/** The title of the screen that an entry opens. */
export const screenTitleOf = ({title}: SettingItem): string => {
  // Matches by text: an entry whose title differs from this translation lends its own title to the
  // screen.
  if (title !== i18n('login.enableFingerPrint')) return title;
  // Either key is enough: if one of them holds `Face ID`, the title for the face is used. Any
  // other value, or none at all, leads to the title for the fingerprint.
  const sensors = [GlobalStore.get(KEYS.BIOMETRICS_TYPE), GlobalStore.get(KEYS.BIOMETRICS_TYPE_ERROR)];
  return i18n(sensors.includes('Face ID') ? 'login.faceIDEnable' : 'login.fingerPrintEnable');
};

/** The settings that this customer may change on this phone. */
export const getSettingItems = (): SettingItem[] => {
  // Returns an options object instead of a bare flag, so the result can go straight into
  // `describe`.
  const may = (component: ComponentName) => ({
    isAllowed: PermissionUtils.componentCanBeDisplayed(component),
  });
  // Without a stored sensor the entry is named after the fingerprint, so it reads `Fingerprint
  // Activation` until `Face ID` is stored.
  const sensor = GlobalStore.get(KEYS.BIOMETRICS_TYPE);
  const biometricLogin = sensor === 'Face ID' ? 'enableFaceID' : 'enableFingerPrint';
  const {biometricIcon} = getBiometricIconAndTitle(sensor);
  // The entries keep this order, since the filter only removes some. One stays if it is allowed
  // and its screen is registered: a customer with the permission for the user name still does not
  // get that entry while `kolva-mobileApp.ChangeUsername` is unregistered.
  return [
    describe(
      'changePassword',
      Icons.openLock,
      'kolva-mobileApp.ChangePassword',
      may(ComponentNames.changePasswordButton),
    ),
    describe(
      'changeSecondPassword',
      Icons.openLock,
      'kolva-mobileApp.ChangeSecondPassword',
      may(ComponentNames.changeSecondPasswordButton),
    ),
    describe(biometricLogin, biometricIcon, 'kolva-mobileApp.FingerPrintEnable'),
    describe(
      'TransactionsSmsActivation',
      Icons.envelope,
      'kolva-mobileApp.TransactionsSmsActivation',
      may(ComponentNames.smsActivation),
    ),
    describe(
      'changeUsername',
      Icons.user,
      'kolva-mobileApp.ChangeUsername',
      may(ComponentNames.changeUsernameButton),
    ),
    describe('checkUpdate', Icons.refresh, 'kolva-mobileApp.UpdateInfoScreen', {
      indicator: Boolean(getUpdateInfo()?.link),
    }),
    describe('calendar', Icons.date, 'kolva-mobileApp.ChangeCalenderScreen'),
  ].filter(({isAllowed, screenName}) => isAllowed && Navigation.isRegistered(screenName));
};
