import * as amounts from './amounts';
import * as amountInWords from './amountInWords';
import * as cards from './cards';
import * as digits from './digits';
import {isIbanNumberFormat} from './iban';
import {format} from './masks';
import {replaceNamedPlaceholders, replacePlaceholders} from './placeholders';
import {checkSecureCharacters} from './secureCharacters';
import * as texts from './texts';

/** Agreed names for `core/utilities`. The app itself imports from the files above. */
export const StringUtils = {
  ...digits,
  ...amounts,
  ...amountInWords,
  ...cards,
  ...texts,
  isIbanNumberFormat,
  format,
  replacePlaceholders,
  replaceNamedPlaceholders,
  checkSecureCharacters,
};
