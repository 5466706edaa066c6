import {fireEvent, render, screen} from '@testing-library/react';
import {useForm} from '../../core/Form';
import {GlobalStore} from '../../store/GlobalStore';
import {MobileNumberField} from './MobileNumberField';

const done = jest.fn();

const NumberForm = () => {
  const form = useForm({first: {mobile: ''}, done});
  return (
    <>
      <MobileNumberField {...form.field('mobile')} placeholder="Mobile" maxLength={11} />
      <button onClick={form.send}>Send</button>
    </>
  );
};

test.each([
  ['9123456789', '09123456789'],
  // The digit in the place of the 0 is wrong, and none is missing.
  ['91223456789', '91223456789'],
])('%s stays as it is while it is typed, and is sent as %s', (typed, sent) => {
  GlobalStore.set({key: 'countryCode', value: '+98'});
  render(<NumberForm />);
  const field = screen.getByLabelText<HTMLInputElement>('Mobile');
  for (const digit of typed) fireEvent.input(field, {target: {value: field.value + digit}});
  expect(field.value).toBe(typed);
  // A phone's button leaves the cursor where it is.
  fireEvent.click(screen.getByText('Send'));
  expect(done).toHaveBeenLastCalledWith({mobile: sent});
  fireEvent.blur(field);
  expect(field.value).toBe(sent);
});
