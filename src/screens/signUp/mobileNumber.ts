import {Constants} from '../../theme/Constants';
import {maskMobileNumber} from '../../util/cards';

/**
 * The number without country code, its middle hidden, or "-" if it is unknown. The mark in front keeps it left to right
 * in every language.
 */
export const shownMobileNumber = (withCountryCode: string): string =>
  Constants.LTR_CHAR + (maskMobileNumber(withCountryCode.replace(/^98/, '0')) || '-');
