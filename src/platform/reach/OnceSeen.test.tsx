import {act, fireEvent, render, screen} from '@testing-library/react';
import {Text} from 'react-native';
import {noteTouch} from '../presence';
import {OnceSeen} from './OnceSeen';

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const group = () => screen.getByRole('group');
const takesPresses = () => group().getAttribute('aria-disabled') === null;
const isFaded = () => getComputedStyle(group()).opacity === '0.4';
const tap = () => {
  // What can't be pressed lets the touch through to what is around it.
  const around = group().parentElement!;
  noteTouch();
  fireEvent.mouseDown(around, {button: 0, buttons: 1});
  fireEvent.mouseUp(around, {button: 0});
};

beforeEach(() => {
  jest.useFakeTimers();
  // The touches of the test before lie far back.
  noteTouch();
  jest.advanceTimersByTime(60_000);
});
afterEach(() => jest.useRealTimers());

test.each([
  ['pays', false, 1000],
  ['only leads on', true, 500],
])(
  'a button that %s can be pressed in time, and fades only for whoever was too early',
  (_, leadsOn, time) => {
    const draw = (title: string) => (
      <OnceSeen leadsOn={leadsOn} step={title}>
        <Text>{title}</Text>
      </OnceSeen>
    );
    const {rerender} = render(draw('Continue'));
    wait(time - 100);
    expect([takesPresses(), isFaded()]).toEqual([false, false]);
    wait(100);
    expect([takesPresses(), isFaded()]).toEqual([true, false]);
    rerender(draw('Confirm'));
    // Whoever goes on tapping never gets there.
    for (let taps = 0; taps < 10; taps++) {
      tap();
      wait(time - 100);
      expect([takesPresses(), isFaded()]).toEqual([false, true]);
    }
    wait(100);
    expect([takesPresses(), isFaded()]).toEqual([true, false]);
  },
);

test.each([
  ['so soon that nobody had seen the button', [400], 1000],
  ['so soon, and again', [400, 200], 800],
  ['by somebody who had seen it', [600], 500],
])('after a touch beside it, %s, a button that pays rests for its time', (_, touches, rest) => {
  render(<OnceSeen>Pay</OnceSeen>);
  for (const pause of touches) {
    wait(pause);
    noteTouch();
  }
  wait(rest - 1);
  expect(takesPresses()).toBe(false);
  wait(1);
  expect(takesPresses()).toBe(true);
});
