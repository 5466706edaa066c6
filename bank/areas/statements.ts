import {z} from 'zod';
import type {Statement, StatementSummary} from '../../src/server/services/statements';
import {cardOf, depositOf} from '../Customer';
import {toAmount} from '../money';
import {Refusal, route, type Call} from '../route';
import {filterMovements, toEntry} from '../statement';
import {statementPdf} from '../statementPdf';

const summary = z.strictObject({
  depositNumber: z.string(),
  action: z.enum(['DEBIT', 'CREDIT']).optional(),
  fromDate: z.number().optional(),
  toDate: z.number().optional(),
  order: z.enum(['ASC', 'DESC']).optional(),
});
const statement = summary.extend({
  length: z.int().positive(),
  offset: z.int().nonnegative().default(0),
  fromAmount: z.string().optional(),
  toAmount: z.string().optional(),
  description: z.string().optional(),
  payId: z.string().optional(),
});
const pdf = statement.extend({
  depositNumber: z.string().optional(),
  pan: z.string().optional(),
  calendar: z.enum(['jalali', 'gregorian']).default('jalali'),
  currency: z.string().optional(),
});
const note = z.strictObject({depositNumber: z.string(), id: z.number(), note: z.string()});

/** The account behind one of the caller's own deposits. */
const accountOf = (call: Call<{depositNumber: string}>) =>
  call.bank.ledger.get(depositOf(call.customer, call.fields.depositNumber).number);

export const statementRoutes = [
  route('customer', 'post', 'deposit/transactions', statement, (call): Statement => {
    const {offset, length} = call.fields;
    const account = accountOf(call);
    const found = filterMovements(account, call.fields);
    return {
      billStatements: found
        .slice(offset, offset + length)
        .map(movement => toEntry(movement, account.currency, call.request)),
      currency: account.currency,
      hasMoreItem: found.length > offset + length,
    };
  }),
  route('customer', 'post', 'deposit/transactions/summary', summary, (call): StatementSummary => {
    const account = accountOf(call);
    const units = filterMovements(account, call.fields).map(movement => movement.units);
    const sum = (part: number[]) =>
      toAmount(Math.abs(part.reduce((total, each) => total + each, 0)), account.currency);
    return {
      depositStatements: [
        {
          totalCreditAmount: sum(units.filter(each => each > 0)),
          totalDebitAmount: sum(units.filter(each => each < 0)),
        },
      ],
    };
  }),
  route('customer', 'post', 'deposit/transactions/pdf', pdf, (call): string => {
    const {pan = '', calendar, offset, length} = call.fields;
    // To know the number of a card isn't enough: it has to be one of the caller's own.
    const {depositNumber = cardOf(call.customer, pan).depositNumber} = call.fields;
    const account = accountOf({...call, fields: {depositNumber}});
    const movements = filterMovements(account, call.fields).slice(offset, offset + length);
    return statementPdf({depositNumber, movements, currency: account.currency, calendar}).toString('base64');
  }),
  route('customer', 'post', 'deposit/transactions/note', note, call => {
    const movement = accountOf(call).movements.find(({id}) => id === call.fields.id);
    if (!movement) throw new Refusal('validation_error');
    movement.note = call.fields.note || undefined;
  }),
];
