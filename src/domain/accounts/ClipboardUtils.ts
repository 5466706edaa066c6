import {clipboard} from '../../platform/clipboard';
import {isPanNumberFormat, removeDashAndSpaceFromPan} from '../../util/cards';
import {convertNumbersToEnglish} from '../../util/digits';
import {bankOfCard, bankOfIban} from './bankOfNumber';

const findInClipboard = async (
  run: RegExp,
  isWanted: (number: string) => unknown,
): Promise<string | undefined> => {
  const text = convertNumbersToEnglish(await clipboard.read().catch(() => ''));
  return (text.match(run) ?? []).map(removeDashAndSpaceFromPan).find(isWanted);
};

/** Numbers that the customer has copied, from a message perhaps. Without one, or without leave to look, nothing. */
export const ClipboardUtils = {
  getCardFromClipboard: (): Promise<string | undefined> =>
    findInClipboard(/[\d -]+/g, number => isPanNumberFormat(number) && bankOfCard(number)?.bankName),

  /** The 24 digits. */
  getIbanFromClipboard: (): Promise<string | undefined> =>
    findInClipboard(/\d+/g, number => number.length === 24 && bankOfIban(number)?.bankName),
};
