import {act, fireEvent, render, screen} from '@testing-library/react';
import {Text} from 'react-native';
import {OnceSeen} from './OnceSeen';

const takesPresses = () => screen.getByText('Pay').closest('[aria-disabled="true"]') === null;
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <OnceSeen>
      <Text>Pay</Text>
    </OnceSeen>,
  );
});
afterEach(() => jest.useRealTimers());

test('a button takes presses after a second', () => {
  wait(900);
  expect(takesPresses()).toBe(false);
  wait(100);
  expect(takesPresses()).toBe(true);
});

test('whoever goes on tapping presses nothing before they pause', () => {
  // What can't be pressed lets the touch through to what is around it.
  const around = screen.getByRole('group').parentElement!;
  for (let taps = 0; taps < 10; taps++) {
    fireEvent.mouseDown(around, {button: 0, buttons: 1});
    fireEvent.mouseUp(around, {button: 0});
    wait(400);
    expect(takesPresses()).toBe(false);
  }
  wait(100);
  expect(takesPresses()).toBe(true);
});
