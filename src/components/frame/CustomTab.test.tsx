/*
 * Checks that typed text and the page in view survive when a page is added before them, and that a
 * neighbour comes into view when the current page goes.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {createRef} from 'react';
import {TextInput, type TextInputProps} from 'react-native';
import {CustomTab} from './CustomTab';

const Page = ({title, ...input}: TextInputProps & {title?: string}) => (
  <TextInput {...input} aria-label={title} />
);

test('a page that appears or goes leaves the others as they are', async () => {
  const tab = createRef<CustomTab>();
  const pages = (first: boolean, last = true) => (
    <CustomTab ref={tab}>
      {first && <Page title="Cards" />}
      <Page title="Deposits" />
      <Page title={last ? 'Loans' : ''} />
    </CustomTab>
  );
  const {rerender} = render(pages(false));
  // Only Deposits and Loans are there yet, so index 1 is Loans. Once Cards appears, the same page
  // is at index 2.
  act(() => tab.current?.goToPage(1));
  fireEvent.change(await screen.findByLabelText('Loans'), {target: {value: 'typed'}});
  const inView = () => screen.getByRole('tab', {selected: true}).textContent;

  rerender(pages(true));
  expect(screen.getByLabelText<HTMLInputElement>('Loans').value).toBe('typed');
  expect(inView()).toBe('Loans');
  rerender(pages(true, false));
  expect(inView()).toBe('Deposits');
});
