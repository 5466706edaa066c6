import {Contact, ContactField, ContactsSortOrder, requestPermissionsAsync} from 'expo-contacts';
import {Linking, Platform} from 'react-native';
import {inPhoneWindow} from '../presence';
import type {AddressBook} from './types';

export type {Person, Refusal} from './types';

const {GIVEN_NAME, FAMILY_NAME, PHONES, THUMBNAIL} = ContactField;

export const addressBook: AddressBook = {
  read: async () => {
    const {granted, canAskAgain} = await inPhoneWindow(requestPermissionsAsync);
    if (!granted) return canAskAgain ? 'denied' : 'neverAskAgain';
    const people = await Contact.getAllDetails([GIVEN_NAME, FAMILY_NAME, PHONES, THUMBNAIL] as const, {
      sortOrder: ContactsSortOrder.GivenName,
    });
    return people.map(({givenName, familyName, phones, thumbnail}) => ({
      givenName: givenName ?? undefined,
      familyName: familyName ?? undefined,
      phones: phones ?? [],
      thumbnail: thumbnail ?? undefined,
    }));
  },
  openSettings: Platform.OS === 'ios' ? () => Linking.openSettings() : undefined,
};
