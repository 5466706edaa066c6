/*
 * Gives the bank's note to a customer and looks up who or what stands behind an account number.
 * The two lookups need a session but no customer, and search the whole bank instead of the
 * caller's own deposits. Names are passed through spoken with the request before they go out.
 */
import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import {nothing, Refusal, route} from '../route';
import {findDestination, namesOf} from '../transfers/parties';
import {spoken} from '../words';

const number = z.string().optional();

export const customerRoutes = [
  route('customer', 'get', 'customers/note', nothing, ({bank, request}): AnswerOf<'getBankNote'> => ({
    note: bank.note && spoken(bank.note, request),
  })),
  route(
    'session',
    'post',
    'customers/information',
    z.strictObject({pan: number, depositNumber: number, ibanNumber: number, sourcePan: number}),
    (call): AnswerOf<'getCustomerInfo'> => {
      const {pan, depositNumber, ibanNumber} = call.fields;
      // If several numbers are sent, the card comes first, then the deposit, then the IBAN.
      const type = pan ? 'CARD' : depositNumber ? 'DEPOSIT' : 'IBAN';
      const {owner, bank} = findDestination(call.bank, type, pan ?? depositNumber ?? ibanNumber ?? '');
      // The same refusal serves all three kinds of number, not just IBANs.
      if (!owner) throw new Refusal('iban_info_not_available_error');
      return {...namesOf(owner, call), bankName: bank && spoken(bank, call.request)};
    },
  ),
  route(
    'session',
    'post',
    'customers/convertToIban',
    z.strictObject({depositNumber: z.string()}),
    ({bank, fields: {depositNumber}}): AnswerOf<'convertTraditionalNumberToIban'> => {
      const deposit = bank.customers.findDeposit(({number}) => number === depositNumber);
      // Deposits of this bank alone can be converted, since the IBAN is read from the deposit and
      // not calculated.
      if (!deposit) throw new Refusal('invalid_traditional_number_error');
      return {ibanNumber: deposit.iban};
    },
  ),
];
