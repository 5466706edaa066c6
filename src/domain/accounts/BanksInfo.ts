import type {ImageRequireSource} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {bankColors} from '../../theme/bankColors';
import {bankLogos} from '../../theme/bankLogos';

/** The code of a bank that has a name and a logo in the app. */
export type BankId = keyof typeof bankLogos.withText;
export type BankCode = 'DEFAULT' | Uppercase<BankId>;

export interface BankInfo {
  /** The bank's code; empty for a bank that isn't known. */
  bankName: Uppercase<BankId> | '';
  title: string;
  color: string;
  logo: ImageRequireSource;
  logoBig: ImageRequireSource;
  logoWithText: ImageRequireSource;
}

const bankIds = Object.keys(bankLogos.withText) as BankId[];
const codeOf = (id: BankId) => id.toUpperCase() as Uppercase<BankId>;

const BANKS = Object.fromEntries(['DEFAULT', ...bankIds.map(codeOf)].map(code => [code, code])) as {
  readonly [Code in BankCode]: Code;
};

const UNKNOWN_BANK: BankInfo = {
  bankName: '',
  title: '',
  color: '#b5b5b5',
  logo: bankLogos.defaultBankLogo,
  logoBig: bankLogos.defaultBankLogo,
  logoWithText: bankLogos.defaultBankLogo,
};

/** The bank with its name in the current language. */
const describe = (id: BankId): BankInfo => ({
  bankName: codeOf(id),
  title: i18n(`banks.${id}`),
  color: bankColors[id],
  logo: bankLogos.withoutText.small[id],
  logoBig: bankLogos.withoutText.big[id],
  logoWithText: bankLogos.withText[id],
});

function getInfo(code: BankCode): BankInfo;
function getInfo(code: string): BankInfo | undefined;
function getInfo(code: string): BankInfo | undefined {
  if (code === BANKS.DEFAULT) return UNKNOWN_BANK;
  const id = bankIds.find(bank => codeOf(bank) === code);
  return id && describe(id);
}

/** The banks as screens draw them. */
export const BanksInfo = {BANKS, getInfo};
