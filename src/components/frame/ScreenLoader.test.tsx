/*
 * Runs `ScreenLoader` inside screens of the app's own navigation, and checks what can be reached
 * beneath it, what the back button does and which colour its layer takes. The registered screens
 * and the stack belong to `Navigation` and not to the rendered tree, so each test sets its own
 * root before it looks at anything.
 */
import {act, cleanup, render, screen} from '@testing-library/react';
import {CustomButton} from '../basics/CustomButton';
import {BaseScreen} from '../../core/BaseScreen';
import {pressBack} from '../../platform/backButton';
import {Navigation, NavigationRoot} from '../../platform/navigation';
import {sendChange} from '../../server/changesUnderWay';
import {ScreenLoader} from './ScreenLoader';

class First extends BaseScreen {
  override render = () => null;
}

class Waiting extends BaseScreen {
  override render() {
    return (
      <>
        <CustomButton title="Pay" />
        <ScreenLoader loading />
      </>
    );
  }
}

const FIRST = 'kolva-mobileApp.First';
const WAITING = 'kolva-mobileApp.Waiting';
const names = () => Navigation.stack().map(({name}) => name);

afterEach(cleanup);

test('nothing under the loader can be pressed, and only a change at the bank keeps the customer there', async () => {
  Navigation.registerScreen(FIRST, () => Promise.resolve(First));
  Navigation.registerScreen(WAITING, () => Promise.resolve(Waiting));
  render(<NavigationRoot backgroundColor="white" />);
  await act(() => Navigation.setRoot({screen: {name: FIRST}}));
  await act(() => Navigation.push({name: WAITING}));
  expect(screen.getByRole('progressbar')).toBeTruthy();
  expect(screen.queryByRole('button', {name: 'Pay'})).toBeNull();

  // Replaced once the change starts: calling it is the bank's answer, so the test decides how long
  // the change stays under way.
  let answer = () => {};
  let payment = Promise.resolve();
  // Not awaited here, since the press below has to come while the change is still pending.
  act(() => void (payment = sendChange(() => new Promise<void>(resolve => (answer = resolve)))));
  act(() => void pressBack());
  expect(names()).toEqual([FIRST, WAITING]);
  await act(() => {
    answer();
    return payment;
  });
  // The loader has no `onCancel`, so its handler now returns false and the press goes on to close
  // the screen.
  await act(() => Promise.resolve(pressBack()));
  expect(names()).toEqual([FIRST]);
});

test('where back would leave the app, it ends the waiting', async () => {
  const [cancel, leave] = [jest.fn(), jest.fn()];
  class Start extends BaseScreen {
    /**
     * Must not run: with `onCancel` given, the loader's handler returns true, which ends the press
     * there.
     */
    override onBackPress = leave;
    override render = () => <ScreenLoader loading onCancel={cancel} />;
  }
  Navigation.registerScreen('kolva-mobileApp.Start', () => Promise.resolve(Start));
  render(<NavigationRoot backgroundColor="white" />);
  await act(() => Navigation.setRoot({screen: {name: 'kolva-mobileApp.Start'}}));
  act(() => void pressBack());
  expect([cancel.mock.calls.length, leave.mock.calls.length]).toEqual([1, 0]);
});

test('it has the colours of its screen, so that the clock above can still be read', async () => {
  Navigation.registerScreen(WAITING, () => Promise.resolve(Waiting));
  render(<NavigationRoot backgroundColor="white" />);
  // Gives the first number of the layer's computed background, its red part: 255 under dark status
  // bar text, 0 under light.
  const brightnessUnder = async (style: 'dark' | 'light') => {
    await act(() => Navigation.setRoot({screen: {name: WAITING, passProps: {statusBar: {style}}}}));
    const layer = screen.getByRole('progressbar').parentElement!;
    return Number(/\d+/.exec(getComputedStyle(layer).backgroundColor)?.[0]);
  };
  expect([await brightnessUnder('dark'), await brightnessUnder('light')]).toEqual([255, 0]);
});
