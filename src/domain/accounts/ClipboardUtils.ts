import {clipboard} from '../../platform/clipboard';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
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

const MAX_LENGTH = 13;

/** The number after `label` and before `nextLabel`, unless it is too long for a bill. */
const numberAfter = (text: string, label: string, nextLabel: string): string | undefined => {
  const digits = text.split(label)[1]?.split(nextLabel)[0]?.match(/\d+/)?.[0] ?? '';
  return digits.length > MAX_LENGTH ? undefined : digits.replace(/^0+/, '') || undefined;
};

/**
 * Finds numbers in the text that the customer has copied. Undefined if there is none, or if the app may not read the
 * clipboard.
 */
export const ClipboardUtils = {
  getCardFromClipboard: (): Promise<string | undefined> =>
    findInClipboard(/[\d -]+/g, number => isPanNumberFormat(number) && bankOfCard(number)?.bankName),

  /** Returns the 24 digits without "IR". */
  getIbanFromClipboard: (): Promise<string | undefined> =>
    findInClipboard(/\d+/g, number => number.length === 24 && bankOfIban(number)?.bankName),

  /** Finds the two numbers of a bill by the labels that the bank's messages put before them. */
  getBillInfoFromClipboard: async (): Promise<{billId?: string; payId?: string}> => {
    const text = convertNumbersToEnglish(await clipboard.read().catch(() => ''));
    const labels = GlobalStore.get(KEYS.BILL_PATTERNS_LIST)?.findLast(
      ({billId, payId}) => text.includes(billId) && text.includes(payId),
    );
    if (!labels) return {};
    const {billId, payId} = labels;
    return {billId: numberAfter(text, billId, payId), payId: numberAfter(text, payId, billId)};
  },
};
