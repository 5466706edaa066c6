import {act, cleanup, fireEvent, render, screen} from '@testing-library/react';
import {createRef} from 'react';
import {AppState, Text} from 'react-native';
import {BaseScreen} from '../../core/BaseScreen';
import {carryOut} from '../../core/carryOut';
import type {ModalOptions, OpenModal} from '../../core/overlays/modalOptions';
import {showAlert, showError, showModal} from '../../core/overlays/show';
import exceptions from '../../i18n/en_us/exceptions';
import messages from '../../i18n/en_us/messages';
import {addBackHandler, pressBack} from '../../platform/backButton';
import {Navigation, NavigationRoot} from '../../platform/navigation';
import {sendChange} from '../../server/changesUnderWay';
import {passwordAsked, passwordGiven} from '../../server/afterPassword';
import {outcomeUnknownError, refusalError} from '../../server/errors';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {clearUserDataFromGlobalStore} from '../../store/customerData';
import {closeModal, closeOverlays, eventEmitter} from '../../store/eventEmitter';
import {GlobalStore} from '../../store/GlobalStore';
import {CustomButton} from '../basics/CustomButton';
import {Alert} from './Alert';
import {askBefore} from './askBefore';
import {InAppNotification} from './InAppNotification';
import {Modal} from './Modal';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const back = () => act(() => expect(pressBack()).toBe(true));
const openOverlays = () => GlobalStore.get(KEYS.OVERLAY_COUNT);

const sessionEnded = () =>
  refusalError({status: 401, headers: {}, data: {error: {key: 'session_expire_error'}}});

const openSheet = async (options: ModalOptions = {}) => {
  const sheet = createRef<OpenModal>();
  const innerView = (open: OpenModal) => {
    sheet.current = open;
    return <Text>content</Text>;
  };
  act(() => showModal({innerView, ...options}));
  await pass(1000);
  return sheet.current as OpenModal;
};

beforeEach(() => {
  jest.useFakeTimers();
  GlobalStore.reset();
  GlobalStore.set({key: KEYS.CURRENT_LOCALE, value: 'en_us'});
  Navigation.registerScreen('kolva-mobileApp.Modal', () => Promise.resolve(Modal));
  Navigation.registerScreen('kolva-mobileApp.Alert', () => Promise.resolve(Alert));
  Navigation.registerScreen('kolva-mobileApp.InAppNotification', () => Promise.resolve(InAppNotification));
  render(<NavigationRoot backgroundColor="white" />);
});

afterEach(() => {
  cleanup();
  jest.useRealTimers();
});

describe('a sheet', () => {
  it('that can’t be loaded says so, and may be opened again', async () => {
    Navigation.registerScreen('kolva-mobileApp.Modal', () => Promise.reject(new Error('offline')));
    const onClose = jest.fn();
    await openSheet({onClose});
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(screen.getByText(/internet connection/)).toBeTruthy();
  });

  it('that is still loading when the session ends never opens, nor does an alert', async () => {
    const onClose = jest.fn();
    act(() => {
      showModal({innerView: () => <Text>content</Text>, onClose});
      showAlert({message: 'content'});
    });
    await act(async () => {
      for (let step = 0; step < 50; step++) await Promise.resolve();
      closeOverlays();
    });
    await pass(1000);
    expect(screen.queryByText('content')).toBeNull();
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  it('that is still loading keeps the back button from closing the screen below', async () => {
    const onBack = jest.fn(() => true);
    const below = addBackHandler(onBack);
    act(() => {
      showModal({innerView: () => <Text>content</Text>});
      pressBack();
    });
    await pass(1000);
    back();
    await pass(1000);
    expect(onBack).not.toHaveBeenCalled();
    back();
    expect(onBack).toHaveBeenCalledTimes(1);
    below.remove();
  });

  it('closes once, and then tells everybody who waits for it once', async () => {
    const calls: string[] = [];
    const sheet = await openSheet({onClose: () => calls.push('onClose')});
    act(() => {
      sheet.close(() => calls.push('first'));
      sheet.close(() => calls.push('second'));
      closeModal();
    });
    expect(calls).toEqual([]);
    await pass(1000);
    expect(calls).toEqual(['onClose', 'first', 'second']);
    expect(screen.queryByText('content')).toBeNull();
  });

  it('closes together with every other one', async () => {
    const callback = jest.fn();
    await openSheet();
    await openSheet();
    expect(openOverlays()).toBe(2);
    act(() => closeModal(callback));
    await pass(1000);
    expect(callback).toHaveBeenCalledTimes(2);
    expect(openOverlays()).toBe(0);
  });

  it('lets a refusal stand that a message of the bank has covered, until it could be read', async () => {
    const sheet = await openSheet();
    act(() => sheet.tell({message: 'refused', isUnknown: false}));
    act(() => showAlert({message: 'news'}));
    await pass(10_000);
    act(() => eventEmitter.emit('dismiss-alert'));
    await pass(3000);
    expect(screen.getByText('refused')).toBeTruthy();
    await pass(2000);
    expect(screen.queryByText('refused')).toBeNull();
  });

  it('that waits stays while something is being changed, and can be left while it only reads', async () => {
    const sheet = await openSheet();
    const closeButton = () => screen.queryByRole('button', {name: 'Close'});
    let answer = () => {};
    const payment = sendChange(() => new Promise<void>(resolve => (answer = resolve)));
    act(() => sheet.showLoading());
    back();
    await pass(1000);
    expect([screen.queryByText('content') !== null, closeButton()]).toEqual([true, null]);

    await act(() => {
      answer();
      return payment;
    });
    await pass(1000);
    fireEvent.click(closeButton()!);
    await pass(1000);
    expect(screen.queryByText('content')).toBeNull();
  });

  it('that pays when all are to close does so once the payment has ended', async () => {
    const sheet = await openSheet();
    let answer = () => {};
    const payment = sendChange(() => new Promise<void>(resolve => (answer = resolve)));
    act(() => sheet.showLoading());
    act(() => closeModal());
    expect(sheet.isClosing()).toBe(false);
    await act(() => {
      answer();
      return payment;
    });
    act(() => sheet.hideLoading());
    expect(sheet.isClosing()).toBe(true);
    await pass(1000);
  });

  it('takes no press while it is busy or leaving, from whatever presses', async () => {
    const onPress = jest.fn();
    const sheet = await openSheet({buttons: () => <CustomButton title="No" onPress={onPress} />});
    const no = screen.getByRole('button', {name: 'No'});
    act(() => sheet.showLoading());
    fireEvent.click(no);
    expect([onPress.mock.calls.length, screen.queryByRole('button', {name: 'No'})]).toEqual([0, null]);

    act(() => sheet.hideLoading());
    fireEvent.click(no);
    act(() => sheet.close());
    fireEvent.click(no);
    await pass(1000);
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  it('says no longer what was wrong when the customer tries again', async () => {
    const sheet = await openSheet();
    act(() => sheet.tell({message: 'Wrong password', isUnknown: false}));
    act(() => eventEmitter.emit('dismiss-notice'));
    await pass(300);
    expect(screen.queryByText('Wrong password')).toBeNull();
    act(() => sheet.close());
    await pass(1000);
  });

  it('takes no impatient press for a second attempt, and a refusal of that doesn’t hide that the first may have happened', async () => {
    const sheet = await openSheet();
    const send = jest
      .fn()
      .mockRejectedValueOnce(outcomeUnknownError())
      .mockRejectedValue(
        refusalError({data: {error: {key: 'second_password_error'}}, headers: {}, status: 400}),
      );
    const press = () => {
      act(() => void carryOut(send, {place: sheet}));
      return pass(0);
    };
    await press();
    await press();
    expect(send).toHaveBeenCalledTimes(1);
    await pass(2000);
    await press();
    expect(send).toHaveBeenCalledTimes(2);
    await pass(10_000);
    for (const text of [exceptions.second_password_error, exceptions.outcomeUnknown])
      expect(screen.getByRole('status').textContent).toContain(text);
    // What the customer has yet to type has nothing to do with it.
    act(() => sheet.tell({message: 'Enter the password', isUnknown: false}));
    expect(screen.getByRole('alert').textContent).toBe('Enter the password');
    act(() => sheet.close());
    await pass(1000);
  });

  it('that is closed before anybody could read that something may have happened leaves the words behind', async () => {
    const sheet = await openSheet();
    act(() => void carryOut(() => Promise.reject(outcomeUnknownError()), {place: sheet}));
    await pass(100);
    back();
    await pass(1000);
    expect(screen.queryByRole('dialog')).toBeNull();
    expect(screen.getByText(exceptions.outcomeUnknown)).toBeTruthy();
  });

  it('whose question is answered once more takes those words away when it has been done', async () => {
    const remove = jest.fn().mockRejectedValueOnce(outcomeUnknownError()).mockResolvedValue('done');
    for (const words of [1, 0]) {
      act(() => askBefore({question: 'Remove it?', act: remove, unanswered: 'asksAgain'}));
      await pass(1000);
      fireEvent.click(screen.getByText('Yes'));
      await pass(100);
      if (words) back();
      await pass(1000);
      expect(screen.queryAllByText(exceptions.outcomeUnknown)).toHaveLength(words);
    }
  });

  it('closes its search first on the back button', async () => {
    const sheet = await openSheet({hasSearchView: true, searchList: [{name: 'one'}]});
    act(() => sheet.showSearchView());
    await pass(1000);
    back();
    await pass(1000);
    expect([sheet.isSearchViewOpen(), screen.queryByText('content') !== null]).toEqual([false, true]);
    back();
    await pass(1000);
    expect(screen.queryByText('content')).toBeNull();
  });
});

describe('a sheet that comes back, and whose action was under way when the session ended,', () => {
  it.each([
    ['is gone when the bank has done it', true],
    ['opens again after the password, below the message that it was not done', false],
  ])('%s', async (_name, isDone) => {
    GlobalStore.set({key: KEYS.LOGIN_PARAMS, value: {username: 'sara'}});
    const place = await openSheet({comesBack: true});
    let answer = () => {};
    const request = new Promise<void>((resolve, reject) => {
      answer = () => (isDone ? resolve() : reject(sessionEnded()));
    });
    act(() => void carryOut(() => sendChange(() => request), {place, done: () => place.close()}));
    act(() => {
      passwordAsked();
      closeOverlays();
      answer();
    });
    await pass(1000);
    expect(screen.queryByText('content')).toBeNull();
    expect(screen.queryByRole('alertdialog')).toBeNull();

    act(passwordGiven);
    await pass(1000);
    expect(screen.queryAllByText('content')).toHaveLength(isDone ? 0 : 1);
    expect(screen.queryAllByRole('alertdialog')).toHaveLength(isDone ? 0 : 1);
  });
});

it('names all that the end of the session has prevented, and warns of what may have been done before it', async () => {
  GlobalStore.set({key: KEYS.LOGIN_PARAMS, value: {username: 'sara'}});
  const ended = () => sendChange(() => Promise.reject(sessionEnded()));
  const place = {showLoading: () => undefined, hideLoading: () => undefined};
  void carryOut(() => Promise.reject(outcomeUnknownError()), {place});
  await pass(2500);
  act(passwordAsked);
  for (const name of ['Transfer', 'Signature']) void carryOut(ended, {name});
  void carryOut(ended, {place});
  await pass(1000);
  expect(screen.getByText(`${messages.notDoneNow} ${exceptions.outcomeUnknown}`)).toBeTruthy();
  act(passwordGiven);
  await pass(1000);
  expect(screen.getByRole('alertdialog').textContent).toContain('Transfer\nSignature\n');
});

describe('an alert', () => {
  it('takes one answer, at once', async () => {
    const [yes, no] = [jest.fn(), jest.fn()];
    act(() =>
      showAlert({
        message: 'Pay?',
        buttons: [
          {text: 'Yes', onPress: yes},
          {text: 'No', onPress: no},
        ],
      }),
    );
    await pass(1000);
    expect(openOverlays()).toBe(1);
    const buttons = ['Yes', 'Yes', 'No'].map(name => screen.getByRole('button', {name}));
    buttons.forEach(button => fireEvent.click(button));
    expect([yes, no].map(({mock}) => mock.calls.length)).toEqual([1, 0]);
    await pass(1000);
    expect(screen.queryByText('Pay?')).toBeNull();
    expect(openOverlays()).toBe(0);
  });

  it('leaves on the back button only when it may', async () => {
    act(() => showAlert({message: 'stays', cancelable: false}));
    act(() => showAlert({message: 'goes', cancelable: true}));
    await pass(1000);
    back();
    await pass(1000);
    back();
    await pass(1000);
    expect([screen.queryByText('stays') !== null, screen.queryByText('goes')]).toEqual([true, null]);
    act(() => eventEmitter.emit('dismiss-alert'));
    await pass(1000);
  });
});

it('what comes while the customer is asked for the password waits for that, and goes with a logout', async () => {
  for (const [end, isShown] of [
    [() => undefined, true],
    [clearUserDataFromGlobalStore, false],
  ] as const) {
    passwordAsked();
    act(() => showAlert({message: 'Pay?', cancelable: true}));
    await pass(1000);
    expect(screen.queryByText('Pay?')).toBeNull();
    end();
    act(passwordGiven);
    await pass(1000);
    expect(screen.queryByText('Pay?') !== null).toBe(isShown);
    act(() => eventEmitter.emit('dismiss-alert'));
    await pass(1000);
  }
});

it('what must be read comes at once, and stays through the end of a session until it is answered', async () => {
  passwordAsked();
  act(() => showAlert({message: 'Paid?', mustBeRead: true, buttons: [{text: 'Close'}]}));
  await pass(1000);
  act(() => eventEmitter.emit('dismiss-alert'));
  await pass(1000);
  fireEvent.click(screen.getByRole('button', {name: 'Close'}));
  await pass(1000);
  expect(screen.queryByText('Paid?')).toBeNull();
  act(passwordGiven);
});

it('a sheet that opens by itself lies below a message that must be read, also for the back button', async () => {
  act(() => showAlert({message: 'Paid?', mustBeRead: true, buttons: [{text: 'Close'}]}));
  await pass(1000);
  const sheet = await openSheet();
  back();
  expect(sheet.isClosing()).toBe(false);
  fireEvent.click(screen.getByRole('button', {name: 'Close'}));
  await pass(1000);
  expect([screen.queryByText('Paid?'), screen.queryByText('content') !== null]).toEqual([null, true]);
  back();
  expect(sheet.isClosing()).toBe(true);
  await pass(1000);
});

it('the back button reaches what lies on top, not a screen that has opened under it', async () => {
  const onBackPress = jest.fn();
  class Screen extends BaseScreen {
    override onBackPress = onBackPress;
    override render = () => null;
  }
  Navigation.registerScreen('kolva-mobileApp.Screen', () => Promise.resolve(Screen));
  act(() => showAlert({message: 'Pay?', cancelable: true}));
  await pass(1000);
  void Navigation.setRoot({screen: {name: 'kolva-mobileApp.Screen'}});
  await pass(1000);
  back();
  await pass(1000);
  expect([screen.queryByText('Pay?'), onBackPress.mock.calls.length]).toEqual([null, 0]);
  back();
  expect(onBackPress).toHaveBeenCalledTimes(1);
});

it('a notice goes by itself, when it is pressed, or when another one comes, and says so once', async () => {
  const onHide = jest.fn();
  const show = (text: string) => showError('', text, {timeout: 1500, onHide});
  const shown = () => screen.queryAllByRole('alert').map(({textContent}) => textContent);
  show('first');
  await pass(1000);
  show('second');
  await pass(1000);
  expect(shown()).toEqual([expect.stringContaining('second')]);
  await pass(1000);
  expect(shown()).toEqual([]);
  expect(onHide).toHaveBeenCalledTimes(2);
  show('third');
  await pass(300);
  fireEvent.click(screen.getByText('third'));
  await pass(300);
  expect(shown()).toEqual([]);
  expect(onHide).toHaveBeenCalledTimes(3);
});

it('a notice waits for whoever has left the app or reads something else', async () => {
  showError('', 'refused');
  await pass(1000);
  const appState = jest.spyOn(AppState, 'currentState', 'get').mockReturnValue('background');
  await pass(10_000);
  appState.mockRestore();
  await pass(1000);
  act(() => showAlert({message: 'news'}));
  await pass(10_000);
  act(() => eventEmitter.emit('dismiss-alert'));
  await pass(2000);
  expect(screen.getByText('refused')).toBeTruthy();
  await pass(2500);
  expect(screen.queryByText('refused')).toBeNull();
});

it('the words that something may have been done go with a tap, but not with one that comes before they could be read', async () => {
  void carryOut(() => Promise.reject(outcomeUnknownError()));
  for (const isGone of [false, true]) {
    await pass(1500);
    fireEvent.click(screen.getByText(exceptions.outcomeUnknown));
    await pass(300);
    expect(screen.queryByText(exceptions.outcomeUnknown) === null).toBe(isGone);
  }
});

it('the words about an act whose result isn’t known stay until that act has been done', async () => {
  const send = jest.fn().mockRejectedValueOnce(outcomeUnknownError()).mockResolvedValue('done');
  const order = () => carryOut(send, {about: 'order'});
  void order();
  await pass(3000);
  eventEmitter.emit('dismiss-notice');
  await act(() => carryOut(() => Promise.resolve(), {about: 'another'}));
  await pass(1000);
  expect(screen.getByText(exceptions.outcomeUnknown)).toBeTruthy();
  await act(order);
  await pass(1000);
  expect(screen.queryByText(exceptions.outcomeUnknown)).toBeNull();
});
