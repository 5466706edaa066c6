/*
 * Checks the order of the texts in `SheetPage` as the keyboard opens and closes: the warning moves
 * from the foot into the scrolled fields and back.
 */
import {act, render, screen} from '@testing-library/react';
import {Keyboard, Text} from 'react-native';
import {SheetPage} from './SheetPage';

test('a warning leaves the keyboard and the fields their room', () => {
  // The handlers by event name, so that the test can play the keyboard itself.
  const phone: Record<string, () => void> = {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, tell) => {
    phone[event] = tell as () => void;
    return {remove: () => undefined} as ReturnType<typeof Keyboard.addListener>;
  });
  render(
    <SheetPage subject="Top-up" warning="Paid already?" button={{title: 'Pay', onPress: () => undefined}}>
      <Text>Password</Text>
    </SheetPage>,
  );
  // `getAllByText` answers in document order, so comparing the lists compares positions.
  const shown = () => screen.getAllByText(/Password|Top-up|Paid already|Pay$/).map(text => text.textContent);
  const atRest = ['Password', 'Top-up', 'Paid already?', 'Pay'];
  expect(shown()).toEqual(atRest);
  act(() => phone.keyboardDidShow!());
  expect(shown()).toEqual(['Password', 'Paid already?', 'Top-up', 'Pay']);
  act(() => phone.keyboardDidHide!());
  expect(shown()).toEqual(atRest);
});
