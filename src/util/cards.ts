import {localizeNumbers} from './digits';
import {format} from './masks';

type OptionalText = string | null | undefined;

/** The first six and the last four digits of a card number. */
export const maskPan = <Pan extends OptionalText>(pan: Pan): Pan | string =>
  pan ? `${pan.slice(0, 6)}******${pan.slice(12)}` : pan;

export const maskMobileNumber = <Mobile extends OptionalText>(mobile: Mobile): Mobile | string =>
  mobile ? `${mobile.slice(0, 4)}*****${mobile.slice(9)}` : mobile;

export const formatCardNumber = (pan: OptionalText, masked = false): string =>
  format(localizeNumbers(masked ? maskPan(pan) : pan), '####   ####   ####   ####');

/** What a card number field shows while it is typed; fewer than four digits stay as they are. */
export const separateCardNumberWithSpace = (typed: string): string => {
  const digits = typed.replace(/\D/g, '').slice(0, 16);
  return digits.length < 4 ? typed : (digits.match(/.{1,4}/g) ?? []).join('  ');
};

export const removeDashAndSpaceFromPan = (text: string): string => text.replace(/[\s-]/g, '');

/** Exactly 16 digits. The check digit is the bank's to test. */
export const isPanNumberFormat = (value: OptionalText): boolean => /^\d{16}$/.test(value ?? '');

/** The expiry as requests carry it: the two digits of the year, then those of the month; nothing unless both are there. */
export const joinExpiry = (year: OptionalText, month: OptionalText): string | undefined =>
  year && month ? `${year}${month}` : undefined;
