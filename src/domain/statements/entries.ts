import {bankHeading} from '../../i18n/bankName';
import {i18n} from '../../i18n/i18n';
import type {StatementEntry} from '../../server/services/statements';
import {formatAmountWithCurrency, writeAmount} from '../../util/amounts';
import {dateOf, Formats} from '../../util/dateFormats';
import {localizeNumbers} from '../../util/digits';
import {asSent, listOf, number, record, text, withDefault} from '../../util/readers';
import {requireAnswer} from '../../server/errors';

const readEntry = record<StatementEntry>(
  {
    id: withDefault(asSent(text), ''),
    date: withDefault(asSent(text), ''),
    description: withDefault(text, ''),
  },
  {amount: asSent(number), currency: text, transactionDescription: text, payId: text, note: text},
);

export const readEntries = (lines: unknown): StatementEntry[] => requireAnswer(listOf(readEntry)(lines));

type Moved = Pick<StatementEntry, 'amount' | 'currency'>;

/**
 * Identifies a line, whatever its note is. The id isn't enough: the bank may give the same one to two lines of a
 * payment. Undefined without an id: equal lines are then several payments.
 */
export const keyOfEntry = ({id, date, amount, description}: StatementEntry): string | undefined =>
  id === '' ? undefined : [id, date, amount, description].join(' ');

/** Money has left the account. */
export const isWithdrawal = ({amount}: Pick<Moved, 'amount'>): boolean => Number(amount) < 0;

/** "Debit" or "credit" in the customer's language; empty if the bank sent no amount. */
export const kindOf = (entry: Moved): string => {
  if (entry.amount === undefined) return '';
  return i18n(
    isWithdrawal(entry) ? 'accountInfoScreen.debitTransaction' : 'accountInfoScreen.creditTransaction',
  );
};

export const titleOf = (entry: StatementEntry): string => {
  if (entry.transactionDescription) return entry.transactionDescription;
  if (entry.amount === undefined) return entry.description;
  return i18n(isWithdrawal(entry) ? 'accountInfoScreen.withdrawal' : 'accountInfoScreen.settlement');
};

const write = (amount: Moved['amount'], currency?: string): string => {
  if (amount === undefined) return '-';
  return currency ? formatAmountWithCurrency(amount, currency) : writeAmount(amount);
};

/** The amount without its sign: an arrow or a word next to it shows the direction. */
export const amountOf = ({amount, currency}: Moved): string =>
  write(amount === undefined ? amount : String(amount).replace(/^-/, ''), currency);

/** The text for sharing one line with somebody else. `source` names the account. */
export const toSharedText = (entry: StatementEntry, source: string): string =>
  localizeNumbers(
    [
      bankHeading(),
      i18n('share.shareFromTransactions'),
      '',
      source,
      kindOf(entry),
      entry.transactionDescription ?? '',
      write(entry.amount, entry.currency),
      dateOf(entry.date, Formats.fullDate),
      entry.description,
    ].join('\n'),
  );
