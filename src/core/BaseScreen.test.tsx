import {act, cleanup, render, screen} from '@testing-library/react';
import {Text} from 'react-native';
import {exitApp} from '../platform/appExit';
import {pressBack} from '../platform/backButton';
import {Navigation, NavigationRoot} from '../platform/navigation';
import {pause} from '../platform/pause';
import {isAwaitingPassword, passwordAsked} from '../server/afterPassword';
import {Services} from '../server/Services';
import {GlobalStore} from '../store/GlobalStore';
import {getCurrentScreen} from '../store/screenInView';
import {AppConfiguration} from './AppConfiguration';
import {BaseScreen} from './BaseScreen';
import type {NoticeProps} from './overlays/noticeOptions';
import type {ScreenId, NavigateOptions} from '../store/screens';

jest.mock('../platform/appExit');
jest.mock('build/configuration', () => ({
  ...jest.requireActual<object>('build/configuration'),
  APP_THEME: 'pro',
}));

const id = (name: string) => `kolva-mobileApp.${name}` as ScreenId;
const events: string[] = [];

class PlainScreen extends BaseScreen {
  override onShow() {
    events.push(`show ${this.name}`);
  }
  override onReturn() {
    events.push(`return to ${this.name}`);
  }
  override onBack() {
    events.push(`back from ${this.name}`);
  }
  override render() {
    return <Text role="heading">{this.name}</Text>;
  }
  protected get name() {
    return this.props.screenName?.replace('kolva-mobileApp.', '');
  }
}

/** A screen that tells which tab it is, as those of the tabs and the login screen do. */
const screenOfTab = (tab: string) =>
  class extends PlainScreen {
    override onShow() {
      super.onShow();
      GlobalStore.set({key: 'currentTabId', value: tab});
    }
  };

const notices: NoticeProps[] = [];
const Notice = (props: NoticeProps) => {
  notices.push(props);
  return null;
};

const SCREENS = {
  Home: screenOfTab('home'),
  Dashboard: screenOfTab('dashboard'),
  SettingsAndConfigurations: screenOfTab('profile'),
  LoginScreen: screenOfTab('login'),
  InAppNotification: Notice,
  ...Object.fromEntries(['LoginModal', 'A', 'B', 'C', 'D'].map(name => [name, PlainScreen])),
};

const current = () => getCurrentScreen() as PlainScreen;
const names = () => Navigation.stack().map(({name}) => name.replace('kolva-mobileApp.', ''));
/** Does it and waits until everything has moved. */
const run = (action: () => void) =>
  act(async () => {
    action();
    await Navigation.atRest();
    await pause();
  });
const open = (name: string, options?: NavigateOptions) =>
  run(() => current().navigateToMenuScreen(id(name), options));
const back = () => run(() => expect(pressBack()).toBe(true));

beforeEach(async () => {
  GlobalStore.reset();
  for (const [name, Screen] of Object.entries(SCREENS))
    Navigation.registerScreen(id(name), () => Promise.resolve(Screen));
  jest.spyOn(Services, 'logout').mockRejectedValue(new Error('offline'));
  jest.spyOn(AppConfiguration, 'getCardSession').mockRejectedValue(new Error('offline'));
  render(<NavigationRoot backgroundColor="white" />);
  await act(() => Navigation.setRoot({screen: {name: id('A'), passProps: {screenName: id('A')}}}));
  events.length = 0;
  notices.length = 0;
});

afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
  jest.mocked(exitApp).mockClear();
});

test('two quick taps open one screen, and the next tap works as soon as it is open', async () => {
  const callback = jest.fn();
  await run(() => {
    const tapped = current();
    tapped.navigateToMenuScreen(id('B'), {callback});
    tapped.navigateToMenuScreen(id('C'), {callback});
    expect(callback).not.toHaveBeenCalled();
  });
  expect(callback).toHaveBeenCalledTimes(1);
  await open('unknown');
  await open('C');
  expect(names()).toEqual(['A', 'B', 'C']);
});

test('after a while away each screen is shown anew: the one in view at once, the others when they appear', async () => {
  await open('B');
  events.length = 0;
  await run(() => {
    for (const visibility of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', {value: visibility, configurable: true});
      document.dispatchEvent(new Event('visibilitychange'));
      jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
    }
  });
  expect(events).toEqual(['return to B']);
  await back();
  await open('C');
  await back();
  expect(events).toEqual(['return to B', 'return to A', 'back from B', 'show C', 'show A', 'back from C']);
});

describe('a customer whose session has ended', () => {
  beforeEach(() => GlobalStore.set({key: 'loginParams', value: {username: 'sara'}}));

  test('is asked for the password whatever else is opening, and nothing leads past that', async () => {
    await open('B');
    const covered = current();
    await run(() => {
      covered.navigateToMenuScreen(id('C'));
      covered.navigateToMenuScreen(id('LoginModal'));
      passwordAsked();
    });
    for (const escape of [
      () => covered.navigationPop(),
      () => covered.navigationPop(true, true),
      () => covered.resetToHomeScreen(),
      () => current().navigateToMenuScreen(id('D')),
    ]) {
      await run(escape);
      expect(screen.getByRole('heading').textContent).toBe('LoginModal');
      expect(isAwaitingPassword()).toBe(true);
    }
    await run(() => covered.logoutAndResetToLoginScreen());
    expect(isAwaitingPassword()).toBe(false);
    expect(screen.getByRole('heading').textContent).toBe('LoginScreen');
  });

  test('finds what has opened meanwhile, such as a receipt, behind the password', async () => {
    await open('B');
    const covered = current();
    await run(() => {
      covered.navigateToMenuScreen(id('LoginModal'));
      covered.navigateToMenuScreen(id('C'));
    });
    expect(names()).toEqual(['A', 'B', 'C']);
    expect(screen.getByRole('heading').textContent).toBe('LoginModal');
  });

  test('is asked by the next call when the screen for it could not be loaded', async () => {
    Navigation.registerScreen(id('LoginModal'), () => Promise.reject(new Error('offline')));
    passwordAsked();
    await open('LoginModal');
    expect(isAwaitingPassword()).toBe(false);
  });
});

test('"back" pops one screen, or the whole flow from its last screen, and tells each screen once', async () => {
  await open('B');
  await open('C');
  await back();
  expect(names()).toEqual(['A', 'B']);
  await open('C');
  await open('D', {isLastScreen: true});
  events.length = 0;
  await back();
  expect(names()).toEqual(['A']);
  expect([...events].sort()).toEqual(['back from B', 'back from C', 'back from D', 'show A']);
});

test('what a screen opens does not make it the end of a flow itself', async () => {
  await open('B');
  await open('C');
  await open('D', {isLastScreen: true});
  await run(() => current().navigationPop());
  await back();
  expect(names()).toEqual(['A', 'B']);
});

test('a screen may put its own action in the place of "back"', async () => {
  const customBackButtonBehavior = jest.fn();
  await open('B', {passProps: {customBackButtonBehavior}});
  await back();
  expect(customBackButtonBehavior).toHaveBeenCalledTimes(1);
  expect(names()).toEqual(['A', 'B']);
});

test('going back to a named screen passes over those between; to one that is not open moves nothing', async () => {
  for (const name of ['B', 'C', 'D']) await open(name);
  await run(() => current().navigationPopTo(id('unknown')));
  expect(names()).toEqual(['A', 'B', 'C', 'D']);
  const callback = jest.fn();
  await run(() => current().navigationPopTo(id('B'), {callback}));
  expect(names()).toEqual(['A', 'B']);
  expect(callback).toHaveBeenCalledTimes(1);
});

test('the home screen opens for a customer only: whoever leaves a page before the login is on the login page', async () => {
  await run(() => current().resetToHomeScreen());
  expect(names()).toEqual(['LoginScreen']);
});

test('with bottom tabs "back" leads to the home tab first, and only twice from there out of the app', async () => {
  GlobalStore.set({key: 'loginParams', value: {username: 'sara'}});
  await run(() => current().resetToHomeScreen());
  expect(names()).toEqual(['AppBottomTabs']);
  await run(() => Navigation.selectTab('profile'));
  await back();
  expect(screen.getByRole('heading').textContent).toBe('Home');
  expect(notices).toEqual([]);

  await back();
  expect(notices).toMatchObject([{type: 'info', position: 'bottom', timeout: 1500}]);
  notices[0]?.onHide?.();
  await back();
  expect(exitApp).not.toHaveBeenCalled();
  await back();
  expect(exitApp).toHaveBeenCalledTimes(1);
});

test('logout forgets the customer and ends on the login screen, even while another screen opens', async () => {
  GlobalStore.multiSet([
    {key: 'loginParams', value: {username: 'sara'}},
    {key: 'loanList', value: [{loanNumber: '1'}]},
    {key: 'isTemporarySession', value: true},
  ]);
  await open('B');
  events.length = 0;
  await run(() => {
    current().navigateToMenuScreen(id('C'));
    current().logoutAndResetToLoginScreen();
  });
  expect(names()).toEqual(['LoginScreen']);
  expect(events).toEqual(['show LoginScreen']);
  expect([GlobalStore.get('loginParams'), GlobalStore.get('loanList')]).toEqual([null, null]);
  expect(GlobalStore.get('isTemporarySession')).toBe(false);
  await back();
  expect(exitApp).toHaveBeenCalledTimes(1);
});
