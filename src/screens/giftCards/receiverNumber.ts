/*
 * Gives the translated fault for a number that isMobileNumber rejects, and undefined for a good
 * one.
 */
import {isMobileNumber} from '../../domain/contacts/phoneNumbers';
import {i18n} from '../../i18n/i18n';

export const findNumberFault = (mobileNumber: string): string | undefined =>
  isMobileNumber(mobileNumber) ? undefined : i18n('giftCard.mobileNumberInvalid');
