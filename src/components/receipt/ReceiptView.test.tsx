import {act, fireEvent, render, screen} from '@testing-library/react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {addBackHandler, pressBack} from '../../platform/backButton';
import {GlobalStore} from '../../store/GlobalStore';
import {ReceiptView} from './ReceiptView';

test('who is still tapping where the payment was confirmed does not close its receipt unseen', () => {
  jest.useFakeTimers();
  GlobalStore.set({key: 'currentLocale', value: 'en_us'});
  const onClose = jest.fn();
  const leave = jest.fn(() => true);
  addBackHandler(leave);
  render(
    <SafeAreaInsetsContext value={{top: 0, bottom: 0, left: 0, right: 0}}>
      <ReceiptView
        receipt={{status: 'submitted', outcome: 'Paid', title: 'Receipt', date: 0, textHead: [], lines: []}}
        onClose={onClose}
      />
    </SafeAreaInsetsContext>,
  );
  const tap = () => {
    const button = screen.getByRole('button', {name: 'Close', hidden: true});
    fireEvent.mouseDown(button);
    fireEvent.mouseUp(button);
    fireEvent.click(button);
  };
  const wait = (time: number) => act(() => void jest.advanceTimersByTime(time));
  for (const press of [tap, tap, () => act(pressBack), tap]) {
    press();
    wait(700);
  }
  expect([onClose, leave].map(({mock}) => mock.calls.length)).toEqual([0, 0]);
  wait(300);
  tap();
  pressBack();
  expect([onClose, leave].map(({mock}) => mock.calls.length)).toEqual([1, 1]);
  jest.useRealTimers();
});
