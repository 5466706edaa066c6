/*
 * Draws a picker with an error, focuses it through its ref and then draws it without the error,
 * checking the visible text and the label of the focused element.
 */
import {act, render, screen} from '@testing-library/react';
import {createRef} from 'react';
import {SinglePicker} from './SinglePicker';

interface City {
  id: string;
  name: string;
}

test('a form shows what is wrong with a choice, and leads there', () => {
  const picker = createRef<SinglePicker<City, 'cities'>>();
  // The items never arrive, so no finished load can change the field during the test.
  const draw = (error?: string) => (
    <SinglePicker<City, 'cities'>
      ref={picker}
      title="City"
      getSinglePickerItems={() => new Promise(() => undefined)}
      singlePickerListName="cities"
      singlePickerNameField="name"
      singlePickerValueField="id"
      error={error}
    />
  );
  const {rerender} = render(draw('Choose a city'));
  expect(screen.queryByText('Choose a city')).toBeTruthy();
  act(() => picker.current?.focus());
  // The label joins title and error, so a screen reader can tell both on arrival.
  expect(document.activeElement?.getAttribute('aria-label')).toBe('City. Choose a city');
  rerender(draw());
  expect(screen.queryByText('Choose a city')).toBeNull();
});
