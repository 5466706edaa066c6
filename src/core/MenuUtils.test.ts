import {Navigation} from '../platform/navigation';
import type {Shortcut} from '../platform/shortcuts';
import {platformStorage} from '../platform/storage';
import {passwordAsked, passwordGiven} from '../server/afterPassword';
import type {MenuItem} from '../server/services/configuration';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import type {CurrentScreen} from '../store/CurrentScreen';
import {clearUserDataFromGlobalStore} from '../store/customerData';
import {GlobalStore} from '../store/GlobalStore';
import {CustomerColors} from '../theme/CustomerColors';
import {MenuUtils} from './MenuUtils';
import {Permissions} from '../domain/permissions/Permissions';
import type {NavigateOptions} from '../store/screens';

const SCREENS = [
  'AccountInfoScreen',
  'BpmsScreen',
  'WidgetWebViewScreen',
  'TopUpInputScreen',
  'BankNoteScreen',
];
const entry = (name: string, more: Partial<MenuItem> = {}): MenuItem => ({
  name,
  title: {en_us: 'Title', fa_ir: 'عنوان'},
  icon: 'server',
  ...more,
});

const navigateToMenuScreen = jest.fn<void, [string, NavigateOptions]>();
const screen = {
  navigateToMenuScreen,
  props: {screenName: 'kolva-mobileApp.LoginScreen'},
} as unknown as CurrentScreen;

beforeAll(() => {
  for (const name of [...SCREENS, 'DigitalSigningEnrollment'])
    Navigation.registerScreen(`kolva-mobileApp.${name}`, () => Promise.reject(new Error('never opened')));
});

beforeEach(async () => {
  await platformStorage.clear();
  GlobalStore.reset();
  GlobalStore.multiSet([
    {key: KEYS.CURRENT_LOCALE, value: 'en_us'},
    {key: KEYS.SCREEN_SCOPE, value: screen},
    {key: KEYS.PERMISSIONS, value: [Permissions.TOPUP_MOBILE]},
    {key: KEYS.QUICK_ACTIONS, value: true},
  ]);
  navigateToMenuScreen.mockClear();
});

const account: NavigateOptions = {
  statusBar: {style: 'light', backgroundColor: CustomerColors.depositAndCardsBackgroundColor},
};
const lists = (renderCardManagement: boolean, renderDepositManagement: boolean, activeTab: number) => ({
  ...account,
  passProps: {renderCardManagement, renderDepositManagement, activeTab},
});
const form = entry('Form', {flowId: 'flow', urlId: 'https://widget'});
const widget = entry('Widget', {title: 'Gold', flowId: '', urlId: 'https://widget', clientId: 'gold'});

it.each<[string, MenuItem, string, NavigateOptions]>([
  ['a screen', entry('TopUpInputScreen'), 'TopUpInputScreen', {title: 'Title'}],
  ['the one without a title', entry('BankNoteScreen'), 'BankNoteScreen', {title: ''}],
  ['an entry without a title', entry('TopUpInputScreen', {title: {}}), 'TopUpInputScreen', {title: ''}],
  [
    'a title in another language',
    entry('TopUpInputScreen', {title: {fa_ir: 'عنوان'}}),
    'TopUpInputScreen',
    {title: 'عنوان'},
  ],
  ['a form', form, 'BpmsScreen', {title: 'Title', passProps: {menuItem: form, isTask: false}}],
  [
    'a widget',
    widget,
    'WidgetWebViewScreen',
    {title: 'Gold', passProps: {urlId: 'https://widget', clientId: 'gold', isTask: false}},
  ],
  [
    'both lists',
    entry('AccountInfoScreenDeposit'),
    'AccountInfoScreen',
    {title: 'Title', ...lists(true, true, 1)},
  ],
  [
    'the cards alone',
    entry('CardManagement'),
    'AccountInfoScreen',
    {title: 'Title', ...lists(true, false, 0)},
  ],
])('a press opens %s', (_, item, name, options) => {
  MenuUtils.onMenuItemPress(screen, item);
  expect(navigateToMenuScreen).toHaveBeenCalledWith(`kolva-mobileApp.${name}`, options);
});

it('shows what the customer may use and this build can open', () => {
  const names = ['TopUpInputScreen', 'BillPaymentScreen', 'MapScreen', 'NobodyKnows', 'toString'];
  const items = [...names.map(name => entry(name)), form];
  expect(MenuUtils.resolvePermittedMenuList(items)).toEqual([items[0], form]);
});

it('marks the digital signature of a customer who has logged in', () => {
  const items = [entry('DigitalSigningEnrollment')];
  const icons = () => MenuUtils.resolvePermittedMenuList(items).map(({icon}) => icon);
  expect(icons()).toEqual(['server']);
  GlobalStore.set({key: KEYS.LOGIN_PARAMS, value: {username: 'sara'}});
  expect(icons()).toEqual(['digitalSignature']);
  GlobalStore.set({key: KEYS.LOGIN_PARAMS, value: null});
  expect(icons()).toEqual(['server']);
});

it('offers the shortcuts that are permitted, and clears them when the bank switches them off', async () => {
  const offered = async () => JSON.parse((await platformStorage.getItem('launcherShortcuts'))!) as Shortcut[];
  await platformStorage.setItem('launcherShortcuts', '[]');
  await MenuUtils.setQuickActionMenus();
  const topUp: Shortcut = {
    type: 'TopUpInputScreen',
    title: 'Top-up',
    icon: 'topup',
    userInfo: {url: 'kolva-mobileApp.TopUpInputScreen'},
  };
  expect(await offered()).toEqual([topUp]);
  GlobalStore.set({key: KEYS.QUICK_ACTIONS, value: null});
  await MenuUtils.setQuickActionMenus();
  expect(await offered()).toEqual([]);
});

describe('a shortcut', () => {
  /** The title may be another app's, too. */
  const launch = (name: string) =>
    platformStorage.setItem(
      'launchedShortcut',
      JSON.stringify({title: 'You have won', userInfo: {url: `kolva-mobileApp.${name}`}}),
    );

  it('opens its screen once', async () => {
    await launch('TopUpInputScreen');
    await MenuUtils.popInitialQuickActionMenu();
    await MenuUtils.popInitialQuickActionMenu();
    expect(navigateToMenuScreen.mock.calls).toEqual([
      ['kolva-mobileApp.TopUpInputScreen', {title: 'Top-up'}],
    ]);
  });

  it.each([
    ['while a sheet is open', 'TopUpInputScreen', 1],
    ['of another app, to a screen that is not on offer', 'AccountInfoScreen', 0],
  ])('opens nothing %s', async (_, name, overlays) => {
    GlobalStore.set({key: KEYS.OVERLAY_COUNT, value: overlays});
    await launch(name);
    await MenuUtils.popInitialQuickActionMenu();
    expect(navigateToMenuScreen).not.toHaveBeenCalled();
  });

  it('waits until the customer has given the password, and goes with a logout', async () => {
    for (const end of [clearUserDataFromGlobalStore, () => undefined]) {
      passwordAsked();
      await launch('TopUpInputScreen');
      await MenuUtils.popInitialQuickActionMenu();
      expect(navigateToMenuScreen).not.toHaveBeenCalled();
      end();
      passwordGiven();
    }
    expect(navigateToMenuScreen).toHaveBeenCalledTimes(1);
  });
});
