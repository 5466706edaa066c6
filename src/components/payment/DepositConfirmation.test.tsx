/*
 * Presses the last button of the sheet at chosen moments on fake timers, and covers and uncovers
 * the sheet in between, to count the presses that reach pay.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {useState} from 'react';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {Coverable} from '../../platform/reach';
import {DepositConfirmation} from './DepositConfirmation';

test('"Pay" takes no press until it has been in view for a second, nor after something lay upon it', () => {
  jest.useFakeTimers();
  // Never settles, so the press that gets through stays under way and no result has to be handled.
  const pay = jest.fn(() => new Promise<void>(() => undefined));
  const sheet = {showLoading: jest.fn()} as unknown as OpenModal;
  let cover: (isCovered: boolean) => void = () => {};
  const Sheet = () => {
    const [isCovered, setCovered] = useState(false);
    cover = setCovered;
    return (
      <Coverable covered={isCovered}>
        <DepositConfirmation
          depositNumber="1"
          payment={{amount: 5, transactionType: undefined, paymentDraft: {}}}
          pay={pay}
          sheet={sheet}
        />
      </Coverable>
    );
  };
  render(<Sheet />);
  const tapAfter = (time: number) => {
    act(() => void jest.advanceTimersByTime(time));
    act(() => void fireEvent.click(screen.getAllByRole('button', {hidden: true}).at(-1)!));
    return pay.mock.calls.length;
  };
  expect([tapAfter(0), tapAfter(900)]).toEqual([0, 0]);
  act(() => cover(true));
  expect(tapAfter(2000)).toBe(0);
  act(() => cover(false));
  // Uncovering starts the second anew: the presses at 0 and 900 ms are refused, and the one at
  // 1000 ms is the first that counts.
  expect([tapAfter(0), tapAfter(900), tapAfter(100)]).toEqual([0, 0, 1]);
  jest.useRealTimers();
});
