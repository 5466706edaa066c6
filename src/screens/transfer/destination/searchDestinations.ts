import type {TransferDestinationItem} from '../../../domain/contacts/sortedDestinations';
import {cleanupSearchText, contains} from '../../../util/texts';

const MARKS: Partial<Record<TransferDestinationItem['type'], RegExp>> = {CARD: /-/g, IBAN: /ir/g};

/** Those whose number or name holds the text. Dashes of a card number and the country of an IBAN don't count. */
export const searchDestinations = (
  items: readonly TransferDestinationItem[],
  text: string,
): readonly TransferDestinationItem[] => {
  if (text === '') return items;
  return items.filter(({type, value, fullName}) => {
    const clean = (part: string) => cleanupSearchText(part).replace(MARKS[type] ?? '', '');
    const wanted = clean(text);
    return wanted === '' || contains(clean(value), wanted) || contains(clean(fullName), wanted);
  });
};
