import type {TransferDestinationItem} from '../../../domain/contacts/sortedDestinations';
import {searchFor} from '../../../util/search';

/** The destinations whose number or name contains the text. */
export const searchDestinations = (
  items: readonly TransferDestinationItem[],
  text: string,
): readonly TransferDestinationItem[] => {
  const isFound = searchFor(text);
  return text === '' ? items : items.filter(({value, fullName}) => isFound(value, fullName));
};
