/*
 * Checks that a record among the children of a text is dropped, both alone and beside a string, so
 * that React never has to draw it.
 */
import {render, screen} from '@testing-library/react';
import {CustomText} from './CustomText';

test('what the bank sends in the place of a text is left out, and the app goes on', () => {
  const record = {en_us: 'Rial'} as never;
  render(
    <>
      <CustomText role="heading">{record}</CustomText>
      <CustomText role="note">Balance {record}</CustomText>
    </>,
  );
  expect([screen.getByRole('heading'), screen.getByRole('note')].map(({textContent}) => textContent)).toEqual(
    ['', 'Balance '],
  );
});
