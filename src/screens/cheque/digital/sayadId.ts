import {convertNumbersToEnglish} from '../../../util/digits';
import {withoutUnseen} from '../../../util/texts';

/** The 16 digits by which the whole country knows a cheque. */
export const isSayadId = (text: string): boolean => /^\d{16}$/.test(convertNumbersToEnglish(text));

/** The number in a text that was copied with dashes between its groups; undefined if it is anything else. */
export const readGroups = (copied: string): string | undefined => {
  const id = withoutUnseen(convertNumbersToEnglish(copied));
  return /^(\d{4}-){3}\d{4}$/.test(id) ? id.replaceAll('-', '') : undefined;
};

/** The QR code of a cheque holds several lines, of which one is nothing but its number. */
export const findSayadId = (qrText: string): string | undefined =>
  qrText
    .replaceAll('\r', '')
    .split('\n')
    .find(line => /^[0-9]{16}$/.test(line));
