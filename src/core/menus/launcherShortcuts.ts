import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import {Navigation} from '../../platform/navigation';
import {shortcuts, type Shortcut} from '../../platform/shortcuts';
import {afterPassword} from '../../server/afterPassword';
import {appIsOtp} from '../../store/build';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {getCurrentScreen} from '../../store/screenInView';
import {isNavigationLocked} from '../navigation/navigationLock';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import type {MenuScreenId} from '../../store/screens';

const {menuCanBeDisplayed} = PermissionUtils;

interface Offer {
  screen: string;
  titleKey: TextKey;
  icon: string;
  isAllowed: () => boolean;
}

const OFFERS: readonly Offer[] = [
  {
    screen: 'TopUpInputScreen',
    titleKey: 'homeScreen.topUp',
    icon: 'topup',
    isAllowed: () => menuCanBeDisplayed('TopUpInputScreen'),
  },
  {
    screen: 'BillPaymentScreen',
    titleKey: 'homeScreen.billPayment',
    icon: 'bill',
    isAllowed: () => menuCanBeDisplayed('BillPaymentScreen'),
  },
  {
    screen: 'OtpLoginScreen',
    titleKey: 'paymentScreen.otp',
    icon: 'otp',
    isAllowed: () => GlobalStore.get(KEYS.INTERNAL_OTP_ENABLED) === true,
  },
];

const toId = (screen: string): MenuScreenId => `kolva-mobileApp.${screen}`;

/** Offers the shortcuts that the customer may use, or none when the bank has switched them off. */
export const setQuickActionMenus = async (): Promise<void> => {
  if (appIsOtp()) return;
  const offered = GlobalStore.get(KEYS.QUICK_ACTIONS) ? OFFERS : [];
  const items = offered
    .filter(({screen, isAllowed}) => Navigation.isRegistered(toId(screen)) && isAllowed())
    .map(({screen, titleKey, icon}) => ({
      type: screen,
      title: i18n(titleKey),
      icon,
      userInfo: {url: toId(screen)},
    }));
  // The app goes on without them.
  if (await shortcuts.isSupported().catch(() => false)) await shortcuts.set(items).catch(() => undefined);
};

/** Returns whether its screen opens now. */
const follow = async (shortcut?: Shortcut): Promise<boolean> => {
  const launched = await shortcuts.takeLaunched().catch(() => undefined);
  const {userInfo} = shortcut ?? launched ?? {};
  const offer = OFFERS.find(({screen}) => toId(screen) === userInfo?.url);
  let isOpening = false;
  if (offer)
    afterPassword(() => {
      const current = getCurrentScreen();
      if (!current || (GlobalStore.get(KEYS.OVERLAY_COUNT) ?? 0) > 0) return;
      const screenId = toId(offer.screen);
      if (current.props.screenName !== screenId)
        isOpening = current.navigateToMenuScreen(screenId, {title: i18n(offer.titleKey)});
    });
  return isOpening;
};

let following = Promise.resolve(false);

/**
 * Opens the screen of the given shortcut, or of the one that launched the app. Any app on the phone can send a
 * shortcut, so only the screens in `OFFERS` are opened. A shortcut is ignored while a sheet is open, and waits while
 * the customer is being asked for the password.
 */
export const popInitialQuickActionMenu = async (shortcut?: Shortcut): Promise<void> => {
  following = follow(shortcut);
  await following;
};

/**
 * Whether the screen of a shortcut is opening. Find out before you ask for a finger because the customer has come back
 * to the app: the phone's question would cover that screen.
 */
export const isShortcutOpening = async (): Promise<boolean> => (await following) && isNavigationLocked();
