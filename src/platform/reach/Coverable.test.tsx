import {act, render, screen} from '@testing-library/react';
import {TextInput, type HostInstance} from 'react-native';
import {Coverable} from './Coverable';
import {moveFocusTo} from './focus';

it('a covered field can’t be typed into at once, and gets the focus back only when nothing covers it any more', async () => {
  const view = (screenCovered: boolean, formCovered: boolean) => (
    <Coverable covered={screenCovered}>
      <Coverable covered={formCovered}>
        <TextInput aria-label="Amount" />
      </Coverable>
    </Coverable>
  );
  const {rerender} = render(view(false, false));
  const field = screen.getByLabelText('Amount');
  act(() => field.focus());
  const hasFocus: boolean[] = [];
  for (const [screenCovered, formCovered] of [
    [false, true],
    [true, false],
    [false, false],
  ] as const) {
    await act(() => Promise.resolve(rerender(view(screenCovered, formCovered))));
    hasFocus.push(document.activeElement === field);
  }
  expect(hasFocus).toEqual([false, false, true]);
});

it('a question that opens below a sheet gets the focus when that has gone; what it covers gets it after the answer', async () => {
  const view = (hasSheet: boolean, asks: boolean) => (
    <Coverable covered={hasSheet}>
      <Coverable covered={asks}>
        <button>Pay</button>
      </Coverable>
      {asks && <h1 tabIndex={-1}>Password?</h1>}
    </Coverable>
  );
  const {rerender} = render(view(false, false));
  const draw = async (hasSheet: boolean, asks: boolean) => {
    await act(() => Promise.resolve(rerender(view(hasSheet, asks))));
    return document.activeElement?.textContent;
  };
  act(() => screen.getByText('Pay').focus());
  await draw(true, false);
  await draw(true, true);
  moveFocusTo(screen.getByText('Password?') as unknown as HostInstance);
  expect(await draw(false, true)).toBe('Password?');
  expect(await draw(false, false)).toBe('Pay');
});
