/*
 * Checks how the list of accounts shows a grouped card number, and that removing one row leaves
 * the element of the next in place.
 */
import {fireEvent, render, screen} from '@testing-library/react';
import {useState} from 'react';
import type {ContactInfo} from '../../server/services/contacts';
import {BankInfoList} from './BankInfoList';

/**
 * Holds the entries in state, so that a removal really draws the list again. It passes no
 * `onEdit`, which leaves the delete action as the one labelled with the title.
 */
const List = () => {
  const [infoList, setInfoList] = useState(
    ['1', '2'].map<ContactInfo>(value => ({contactInfoType: 'LOAN', title: `Loan ${value}`, value})),
  );
  const remove = (gone: ContactInfo) => setInfoList(infoList.filter(info => info !== gone));
  return <BankInfoList infoList={infoList} onAdd={jest.fn()} onRemove={remove} />;
};

test('a card that the bank keeps in groups shows all of its number', () => {
  const card: ContactInfo = {contactInfoType: 'CARD', title: 'Rent', value: '6037 9912 3456 7893'};
  render(<BankInfoList infoList={[card]} onAdd={jest.fn()} onRemove={jest.fn()} />);
  expect(screen.getByText(/6037 - 9912 - 3456 - 7893/)).toBeTruthy();
});

// `toBe` compares the DOM element itself: with keys made from the index, the first row's element
// would be reused for "Loan 2".
test('the row that comes into the place of a removed one is another', () => {
  render(<List />);
  const second = screen.getByText('Loan 2');
  fireEvent.click(screen.getByLabelText(/Loan 1/));
  expect(screen.queryByText('Loan 1')).toBeNull();
  expect(screen.getByText('Loan 2')).toBe(second);
});
