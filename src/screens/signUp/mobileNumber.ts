import {Constants} from '../../theme/Constants';
import {maskMobileNumber} from '../../util/cards';

/** As customers know it, with its middle hidden. It runs from left to right in every language. */
export const shownMobileNumber = (withCountryCode: string): string =>
  Constants.LTR_CHAR + maskMobileNumber(withCountryCode.replace(/^98/, '0'));
