/*
 * Serves a customer's cheque books: lists books and sheets, answers which sizes can be ordered,
 * checks orders, and moves sheets between statuses. Every route starts from the books of one
 * deposit, which also refuses deposits that cheques can't draw on. Changes to a sheet go through
 * one function that compares its present status with those allowed, then writes to the stored
 * sheet. The status USED marks a sheet not yet filled in: registering an amount turns it into
 * REGISTER, and removing the amount turns it back.
 */
import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import type {ChequeSheetStatus} from '../../src/server/services/cheques';
import {depositOf, type ChequeBook, type ChequeSheet} from '../Customer';
import {branches} from '../data/branches';
import {dayStart, isWithinDays} from '../days';
import {isBetween} from '../isBetween';
import {toUnits} from '../money';
import {Refusal, route, wordOf, type Call} from '../route';

const text = z.string();
const day = z.iso.date();
const depositNumber = text;
const sheet = {depositNumber, sheetSerialNumber: text};

/** The numbers of sheets that a new book may have. */
const SIZES = [25, 10, 50];
/**
 * Shared by the list's blockable flag and the route that blocks, so the two agree.
 */
const BLOCKABLE: readonly ChequeSheetStatus[] = ['USED', 'REGISTER'];

/**
 * Some callers drop the result and want just the refusal. A customer without books gets an empty
 * list, which is no error.
 */
const booksOf = (call: Call<{depositNumber: string}>): ChequeBook[] => {
  const {customer} = call;
  const {number, withdrawalMethods} = depositOf(customer, call.fields.depositNumber);
  if (!withdrawalMethods.includes('CHEQUE')) throw new Refusal('deposit_type_error', {reason: 'source'});
  return (customer.chequeBooks ?? []).filter(book => book.depositNumber === number);
};

/**
 * Searches all books of the deposit, so callers need no book number. It returns the stored sheet,
 * not a copy, and change relies on that.
 */
const findSheet = (call: Call<{depositNumber: string}>, serialNumber: string): ChequeSheet => {
  const found = booksOf(call)
    .flatMap(({sheets}) => sheets)
    .find(other => other.serialNumber === serialNumber);
  if (!found) throw new Refusal('invalid_cheque_number_error');
  return found;
};

/**
 * Checks before it writes, so a refused sheet stays as it was. A key given as undefined is copied
 * too and clears the old value. The time of change is stamped last.
 */
const change = (found: ChequeSheet, allowed: readonly ChequeSheetStatus[], changes: Partial<ChequeSheet>) => {
  if (!allowed.includes(found.status)) throw new Refusal('invalid_cheque_status_error');
  Object.assign(found, changes, {changed: Date.now()});
};

const describe = ({serialNumber, issued, sheets}: ChequeBook) => {
  // REGISTER has no count of its own below, so with 2 such sheets in a book of 25 the counts add
  // up to 23 at most.
  const count = (status: ChequeSheetStatus) => sheets.filter(other => other.status === status).length;
  return {
    serialNumber,
    sheetsCount: sheets.length,
    issueDate: issued,
    unUsedSheets: count('USED'),
    passedSheets: count('CASH'),
    partialCashedSheets: count('PAY'),
    rejectedSheets: count('REJECT'),
    expiredSheets: count('INVALID'),
    permanentBlockedSheets: count('HOLD'),
    temporaryBlockedSheets: count('INTERBANK_BLOCK'),
  };
};

export const chequeRoutes = [
  route(
    'customer',
    'get',
    'cheque/list',
    z.strictObject({depositNumber, length: text}),
    (call): AnswerOf<'getChequeBookList'> => ({books: booksOf(call).map(describe)}),
  ),
  route(
    'customer',
    'get',
    'cheque/sheets/list',
    z.strictObject({
      depositNumber,
      serialNumber: text,
      length: text,
      fromDate: day.optional(),
      toDate: day.optional(),
      sheetSerialNumber: text.default(''),
      statuses: wordOf<ChequeSheetStatus>().optional(),
      fromAmount: text.optional(),
      toAmount: text.optional(),
      description: text.default(''),
    }),
    (call): AnswerOf<'getChequeBookSheets'> => {
      // The serial number here is the book's; the sheet's has its own field. Amounts and
      // description stay in wanted, because the filter below uses the bare names for those of the
      // sheet.
      const {serialNumber, fromDate, toDate, sheetSerialNumber, statuses, ...wanted} = call.fields;
      const book = booksOf(call).find(other => other.serialNumber === serialNumber);
      if (!book) throw new Refusal('invalid_cheque_number_error');
      // A sheet without an amount counts as -1: it passes when no bounds are given and drops out
      // once a lower bound of 0 or more is set. Empty search texts match any sheet.
      const found = book.sheets.filter(
        ({status, changed, amount = -1, description = '', ...other}) =>
          other.serialNumber.includes(sheetSerialNumber) &&
          (!statuses || statuses === status) &&
          isWithinDays(changed, fromDate, toDate) &&
          isBetween(amount, wanted.fromAmount, wanted.toAmount) &&
          description.includes(wanted.description),
      );
      // The -1 is also what the answer shows for a sheet without an amount.
      return {
        sheetDetails: found.map(({written, amount = -1, ...other}) => ({
          ...other,
          amount,
          currency: 'IRR',
          blockable: BLOCKABLE.includes(other.status),
          registeredCheckDate: written,
        })),
      };
    },
  ),
  route(
    'customer',
    'get',
    'cheque/sheets/availableCount',
    z.strictObject({depositNumber}),
    (call): AnswerOf<'getAvailableChequeBookSheets'> => {
      // Called for its refusal; the sizes themselves don't depend on the deposit.
      booksOf(call);
      return {availableCount: SIZES};
    },
  ),
  route(
    'customer',
    'post',
    'cheque/register',
    z.strictObject({depositNumber, sheetsCount: z.coerce.number(), branchCode: text}),
    call => {
      const {sheetsCount, branchCode} = call.fields;
      booksOf(call);
      // The count was coerced to a number by the schema, since includes would not find the text
      // '25' among the sizes.
      if (!SIZES.includes(sheetsCount) || !branches.some(({code}) => code === branchCode))
        throw new Refusal('validation_error');
    },
  ),
  route(
    'customer',
    'post',
    'cheque/registerAmount',
    z.strictObject({
      ...sheet,
      amount: z.union([text, z.number()]),
      issueDate: day,
      description: text.optional(),
    }),
    call => {
      const {sheetSerialNumber, amount, issueDate, description} = call.fields;
      // REGISTER is allowed as well, so a registered cheque can be corrected. Leaving out the
      // description then clears the earlier one.
      change(findSheet(call, sheetSerialNumber), ['USED', 'REGISTER'], {
        status: 'REGISTER',
        amount: toUnits(amount, 'IRR'),
        written: dayStart(issueDate),
        description,
      });
    },
  ),
  route('customer', 'post', 'cheque/removeAmount', z.strictObject(sheet), call =>
    change(findSheet(call, call.fields.sheetSerialNumber), ['REGISTER'], {
      status: 'USED',
      amount: undefined,
      written: undefined,
      description: undefined,
    }),
  ),
  route(
    'customer',
    'post',
    'cheque/sheets/block',
    z.strictObject({
      depositNumber,
      sheetSerialNumbers: z.array(text).min(1),
      blockedReason: z.enum(['FORGE', 'ROBBERY', 'FRAUD', 'LOSS', 'BARRATRY']),
    }),
    call => {
      // Sheets are blocked in the order given. A number that is listed twice is refused at its
      // second turn, as INTERBANK_BLOCK is not a blockable status.
      for (const number of call.fields.sheetSerialNumbers)
        change(findSheet(call, number), BLOCKABLE, {status: 'INTERBANK_BLOCK'});
    },
  ),
];
