import {isCard, type Account} from '../../components/accounts/SearchUtils';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {DepositUtils} from '../../domain/accounts/DepositUtils';
import {fullBankName} from '../../i18n/bankName';
import {i18n} from '../../i18n/i18n';
import {replacePlaceholders} from '../../util/placeholders';

export interface AccountNumber {
  kind: 'card' | 'iban' | 'deposit';
  value: string;
}

/** The numbers under which others can send money to the account, as far as they are known. */
export const numbersOf = (account: Account): AccountNumber[] => {
  const numbers = isCard(account)
    ? {card: account.pan, iban: CardUtils.getIbanNumber(account), deposit: account.depositNumber}
    : {card: undefined, iban: account.ibanNumber, deposit: account.depositNumber};
  const kinds = ['card', 'iban', 'deposit'] as const;
  return kinds.flatMap(kind => {
    const value = numbers[kind];
    return value ? [{kind, value}] : [];
  });
};

/** The name of the bank that the number belongs to: a saved card may be from any bank. */
const bankOf = ({kind, value}: AccountNumber): string | undefined =>
  (kind === 'card' ? CardUtils.getBaseInfo(value) : DepositUtils.getBankInfo())?.title;

/** The text that is shared. */
export const toSharedText = (number: AccountNumber): string => {
  const bank = bankOf(number);
  const name = replacePlaceholders(i18n('share.number'), i18n(`transfer.${number.kind}`).trim());
  return `${bank ? `${fullBankName(bank)}\n` : ''}${name}:\n${number.value}`;
};
