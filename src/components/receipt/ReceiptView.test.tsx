import {act, fireEvent, render, screen} from '@testing-library/react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {GlobalStore} from '../../store/GlobalStore';
import {ReceiptView} from './ReceiptView';

test('who is still tapping where the payment was confirmed does not close its receipt unseen', () => {
  jest.useFakeTimers();
  GlobalStore.set({key: 'currentLocale', value: 'en_us'});
  const onClose = jest.fn();
  render(
    <SafeAreaInsetsContext value={{top: 0, bottom: 0, left: 0, right: 0}}>
      <ReceiptView
        receipt={{status: 'submitted', outcome: 'Paid', title: 'Receipt', date: 0, textHead: [], lines: []}}
        onClose={onClose}
      />
    </SafeAreaInsetsContext>,
  );
  const tap = () => fireEvent.click(screen.getByRole('button', {name: 'Close'}));
  tap();
  expect(onClose).not.toHaveBeenCalled();
  act(() => void jest.advanceTimersByTime(1000));
  tap();
  expect(onClose).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
