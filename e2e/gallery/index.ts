/*
 * Starts the gallery as an Expo app. It registers the app's screens together with its own, mounts
 * the navigation root and runs `start`, which loads the configuration, applies the language from
 * the address and opens the page named there. A page that is not among `SCREENS` opens the gallery
 * screen, which is told the name through its props.
 */
import {registerRootComponent} from 'expo';
import {createElement} from 'react';
import {registerScreens} from '../../src/app/registerScreens';
import {registry} from '../../src/app/registry';
import {AppConfiguration} from '../../src/core/AppConfiguration';
import {loadTexts} from '../../src/i18n/i18n';
import {forceRtl} from '../../src/platform/layoutDirection';
import {Navigation, NavigationRoot, type ScreenComponent} from '../../src/platform/navigation';
import {GLOBAL_STORE_KEYS as KEYS} from '../../src/store/constants/globalStoreKeys';
import {GlobalStore} from '../../src/store/GlobalStore';
import {BranchesScreen} from './BranchesScreen';
import {FrameScreen} from './FrameScreen';
import {Gallery} from './Gallery';
import {PaymentScreen} from './PaymentScreen';
import {ReceiptScreen} from './ReceiptScreen';
import {UnreachedScreen} from './UnreachedScreen';

/** Pages that fill the screen; the others are pages of the gallery. */
const SCREENS: Record<string, ScreenComponent> = {
  gallery: Gallery,
  frame: FrameScreen,
  payment: PaymentScreen,
  receipt: ReceiptScreen,
  branches: BranchesScreen,
  unreached: UnreachedScreen,
};

/** Draws the controls in their states. The address says how: "#en/fields", "#fa/buttons". */
const start = async () => {
  // An empty hash gives an empty language and no page; the language settings then stay as the
  // preferences have them.
  const [language, page] = window.location.hash.slice(1).split('/');
  await AppConfiguration.initClientConfigs();
  await AppConfiguration.preferencesReady();
  if (language) {
    // Every language other than `fa` is treated as English.
    const isPersian = language === 'fa';
    const locale = isPersian ? 'fa_ir' : 'en_us';
    // Awaited before the root is set, so that the first screen finds its texts. The store and the
    // layout direction are set before it for the same reason.
    await loadTexts(locale);
    GlobalStore.set({key: KEYS.CURRENT_LOCALE, value: locale});
    GlobalStore.set({key: KEYS.IS_RTL, value: isPersian});
    forceRtl(isPersian);
  }
  const name = page && page in SCREENS ? page : 'gallery';
  await Navigation.setRoot({screen: {name: `kolva-mobileApp.${name}`, passProps: {page}}});
};

// The gallery's screens are spread last, so they win if a name occurs twice. They are wrapped as
// functions that return a promise, and must be registered before `start` opens one by name.
registerScreens({
  ...registry,
  ...Object.fromEntries(
    Object.entries(SCREENS).map(([name, Screen]) => [
      `kolva-mobileApp.${name}`,
      () => Promise.resolve(Screen),
    ]),
  ),
});
registerRootComponent(() => createElement(NavigationRoot, {backgroundColor: '#ffffff'}));
void start();
