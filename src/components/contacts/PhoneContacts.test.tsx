/*
 * Checks that the list appears by itself once access, refused for good at first, has been allowed
 * outside the app.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {addressBook} from '../../platform/addressBook';
import {PhoneContacts} from './PhoneContacts';

const KINDS = ['mobile'];

test('whoever allows the contacts in the settings of the phone comes back to them', async () => {
  const read = jest.spyOn(addressBook, 'read').mockResolvedValue('neverAskAgain');
  render(
    <SafeAreaInsetsContext value={{top: 0, bottom: 0, left: 0, right: 0}}>
      <PhoneContacts kinds={KINDS} onChosen={jest.fn()} onBack={jest.fn()} />
    </SafeAreaInsetsContext>,
  );
  // Lets the first read settle, so that the refusal has been rendered and the listener for the
  // app's return is in place before the event below is sent.
  await act(() => Promise.resolve());
  expect(screen.queryByText('Ali')).toBeNull();
  read.mockResolvedValue([{givenName: 'Ali', phones: [{label: 'mobile', number: '0912'}]}]);
  fireEvent(document, new Event('visibilitychange'));
  expect(await screen.findByText('Ali')).toBeTruthy();
});
