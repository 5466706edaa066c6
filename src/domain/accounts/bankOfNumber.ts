import {BanksInfo, type BankCode, type BankId, type BankInfo} from './BanksInfo';
import {bankByCardPrefix, codeByCardPrefix} from './cardPrefixes';
import {bankByIbanCode} from './ibanBankCodes';

/** Some banks have only a code, without a name or logo. The code of an unknown bank is empty. */
export type BankOfCard = {bankName: string} & Partial<Omit<BankInfo, 'bankName'>>;

const infoOf = (bank: BankId | undefined): BankInfo =>
  BanksInfo.getInfo((bank?.toUpperCase() ?? 'DEFAULT') as BankCode);

/** The bank that issued a card; undefined while the number is too short to tell. */
export const bankOfCard = (pan: string | null | undefined): BankOfCard | undefined => {
  if (!pan || pan.length < 6) return undefined;
  const prefix = pan.slice(0, 6);
  const bankName = codeByCardPrefix.get(prefix);
  return bankName ? {bankName} : infoOf(bankByCardPrefix.get(prefix));
};

/** The bank of an IBAN, with or without "IR" in front; undefined while it is too short to tell. */
export const bankOfIban = (iban: string | null | undefined): BankInfo | undefined => {
  if (!iban || iban.length < 5) return undefined;
  const code = /^(?:IR)?\d{2}(\d{3})/.exec(iban)?.[1];
  return infoOf(code ? bankByIbanCode[code] : undefined);
};
