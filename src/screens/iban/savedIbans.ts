import {storage} from '../../platform/storage';
import {ASYNC_STORAGE_KEYS} from '../../store/constants/asyncStorageKeys';
import {inTurn} from '../../util/inTurn';
import {filled, listOf, record, text, withDefault} from '../../util/readers';
import {decodeJsonString} from '../../util/texts';

/** The IBAN of a deposit, as the bank has told it. */
export interface DepositIban {
  ibanNumber: string;
  depositNumber: string;
}

/** One that the customer has saved, perhaps with a name. */
export interface SavedIbanInquiry extends DepositIban {
  ibanNickname: string;
}

const KEY = ASYNC_STORAGE_KEYS.FAVORITE_IBAN;

const readSavedIbans = listOf(
  record<SavedIbanInquiry>(
    {ibanNickname: withDefault(text, ''), ibanNumber: filled, depositNumber: filled},
    {},
  ),
);

const changes = inTurn();

/** Kept on this device alone. A stored text that can't be read counts as an empty list. */
export const loadSavedIbans = async (): Promise<SavedIbanInquiry[]> =>
  readSavedIbans(decodeJsonString(await storage.getItem(KEY))) ?? [];

export const isSavedIban = (saved: readonly DepositIban[], depositNumber: string): boolean =>
  saved.some(other => other.depositNumber === depositNumber);

/** Gives the list as it is from now on. */
const rewrite = (change: (saved: SavedIbanInquiry[]) => SavedIbanInquiry[]): Promise<SavedIbanInquiry[]> =>
  changes(async () => {
    const saved = change(await loadSavedIbans());
    await storage.setItem(KEY, JSON.stringify(saved));
    return saved;
  });

/** Each deposit is saved once. */
export const saveIban = (inquiry: SavedIbanInquiry): Promise<SavedIbanInquiry[]> =>
  rewrite(saved => (isSavedIban(saved, inquiry.depositNumber) ? saved : [...saved, inquiry]));

export const removeSavedIban = (depositNumber: string): Promise<SavedIbanInquiry[]> =>
  rewrite(saved => saved.filter(other => other.depositNumber !== depositNumber));
