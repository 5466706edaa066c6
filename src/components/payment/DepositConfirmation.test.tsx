import {act, fireEvent, render, screen} from '@testing-library/react';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {DepositConfirmation} from './DepositConfirmation';

test('where the bank demands nothing, the second of two quick taps on "Continue" does not pay', async () => {
  jest.useFakeTimers();
  const pay = jest.fn(() => new Promise<void>(() => undefined));
  const sheet = {showLoading: jest.fn()} as unknown as OpenModal;
  render(<DepositConfirmation depositNumber="1" payment={{amount: 5}} pay={pay} sheet={sheet} />);
  const tap = () =>
    act(() => {
      fireEvent.click(screen.getAllByRole('button').at(-1)!);
      return Promise.resolve();
    });
  await tap();
  expect(pay).not.toHaveBeenCalled();
  act(() => void jest.advanceTimersByTime(1000));
  await tap();
  expect(pay).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
