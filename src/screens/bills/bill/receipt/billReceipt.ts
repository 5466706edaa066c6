/*
 * Turns the bank's answer about bills into receipts: a whole one for a single bill, and the date,
 * amount and lines for a batch. The batch goes through outcomesOf first, so bills that the bank
 * left out are counted too. Its sum and its number of successes are withheld where the outcome is
 * in doubt.
 */
import type {Receipt} from '../../../../components/receipt/receipt';
import {sourceLine} from '../../../../components/receipt/receiptLines';
import {i18n} from '../../../../i18n/i18n';
import type {BillPaymentResult} from '../../../../server/services/bills';
import {formatAmountWithCurrency, sumOf} from '../../../../util/amounts';
import {dateOf, Formats} from '../../../../util/dateFormats';
import {localizeNumbers} from '../../../../util/digits';
import {lookOfBill, nameOfBill} from '../billTypes';
import {isPaidBefore, outcomesOf, type PaidBills} from './paidBills';

const outcomeOf = (name: string): string => `${i18n('billPaymentScreen.successBillPrefix')}${name}`;

/** The proof that one bill was paid, to be shared. */
export const billReceipt = (bill: BillPaymentResult, batchDate?: number): Receipt => {
  // The defaults stand in for undefined, not for null. A bill without its own payDate takes the
  // date of the batch; with neither, the line for the time has no value.
  const {billId, payId = '-', type, amount, currency, referenceNumber, payDate: date = batchDate} = bill;
  const name = nameOfBill(type);
  const cost = formatAmountWithCurrency(amount, currency);
  const {simpleDateAndTime} = Formats;
  return {
    status: 'done',
    outcome: outcomeOf(name),
    title: `${i18n('billPaymentScreen.billReceiptPrefix')}${name}`,
    date,
    amount: cost,
    color: lookOfBill(type).color,
    lines: [
      {
        label: i18n('billPaymentScreen.payTime'),
        value: date === undefined ? undefined : dateOf(date, simpleDateAndTime),
        only: ['text'],
      },
      {
        label: i18n('billPaymentScreen.billId'),
        value: localizeNumbers(billId),
        logo: lookOfBill(type).picture,
      },
      {label: i18n('billPaymentScreen.payId'), value: localizeNumbers(payId)},
      {label: i18n('billPaymentScreen.amount'), value: cost, only: ['text']},
      {label: i18n('billPaymentScreen.referenceNumber'), value: referenceNumber, only: ['picture']},
    ],
    textHead: [outcomeOf(name), ''],
    textFoot: `${i18n('billPaymentScreen.referenceNumber')}: ${referenceNumber ?? '-'}`,
  };
};

/** What was paid altogether, and from where. If others than this payment have paid, there is neither. */
export const batchReceipt = (paid: PaidBills): Pick<Receipt, 'date' | 'amount' | 'lines'> => {
  const {payDate, currency, paymentSource} = paid;
  const outcomes = outcomesOf(paid);
  const successes = outcomes.filter(({success}) => success);
  const totalBills = {
    label: i18n('billPaymentScreen.totalBills'),
    value: localizeNumbers(outcomes.length),
  };
  // With no success and a bill that was paid before, a sum or a date would pass for proof of this
  // payment, so the number of bills is all that is said.
  if (successes.length === 0 && outcomes.some(isPaidBefore)) return {lines: [totalBills]};
  // One success is enough to speak of a sum. Without one, each outcome has to be told: false and
  // false is known, with 0 successes; false and undefined is not.
  const isKnown = successes.length > 0 || outcomes.every(({success}) => success !== undefined);
  const amounts = successes.map(({amount}) => amount).filter(amount => amount !== undefined);
  // A success without an amount leaves the total undefined, since the sum of the others would be
  // too low: 100 and undefined don't make 100.
  const total = amounts.length === successes.length ? sumOf(amounts) : undefined;
  return {
    date: payDate,
    amount: isKnown ? formatAmountWithCurrency(total, currency) : undefined,
    lines: [
      sourceLine(paymentSource),
      totalBills,
      isKnown && {label: i18n('billPaymentScreen.totalSuccess'), value: localizeNumbers(successes.length)},
    ],
  };
};
