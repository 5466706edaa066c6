import {convertNumbersToEnglish} from '../../../util/digits';

/** The 16 digits by which the whole country knows a cheque. */
export const isSayadId = (text: string): boolean => /^\d{16}$/.test(convertNumbersToEnglish(text));

/** The QR code of a cheque holds several lines, of which one is nothing but its number. */
export const findSayadId = (qrText: string): string | undefined =>
  qrText
    .replaceAll('\r', '')
    .split('\n')
    .find(line => /^[0-9]{16}$/.test(line));
