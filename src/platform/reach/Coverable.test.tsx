import {act, render, screen} from '@testing-library/react';
import {TextInput} from 'react-native';
import {Coverable} from './Coverable';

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
