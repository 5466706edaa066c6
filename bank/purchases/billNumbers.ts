import type {BillType} from '../../src/server/services/bills';
import {Refusal} from '../Refusal';

/** The kind of a bill, by the last digit but one of its id. */
const TYPES: Record<string, BillType> = {
  1: 'WATER',
  2: 'ELECTRICITY',
  3: 'GAS',
  4: 'IMMOBILE_PHONE',
  5: 'MOBILE_PHONE',
  6: 'MUNICIPALITY_DUE',
  7: 'MUNICIPALITY_7',
  8: 'TAX',
  9: 'POLICE',
};

const WEIGHTS = [2, 3, 4, 5, 6, 7];
/** A bill's amount is a multiple of this. */
const STEP = 1_000;

/** Calculated as on every bill in the country. */
const checkDigit = (digits: string): string => {
  const sum = [...digits]
    .reverse()
    .reduce((total, digit, position) => total + Number(digit) * WEIGHTS[position % WEIGHTS.length]!, 0);
  const rest = sum % 11;
  return String(rest < 2 ? 0 : 11 - rest);
};

/** The two numbers printed on a bill; the amount is in rials. */
export const billNumbers = (file: number, company: number, type: keyof typeof TYPES, amount: number) => {
  const id = `${file}${String(company).padStart(3, '0')}${type}`;
  const billId = id + checkDigit(id);
  const payment = `${amount / STEP}501`;
  const first = payment + checkDigit(payment);
  return {billId, payId: first + checkDigit(billId + first)};
};

const endsRight = (digits: string, checked = digits): boolean =>
  digits.length > 1 && digits.endsWith(checkDigit(checked.slice(0, -1)));

export const billTypeOf = (billId: string): BillType | undefined => TYPES[billId.at(-2) ?? ''];

/** What the two numbers say. */
export const readBill = (billId: string, payId: string): {type: BillType; amount: number} => {
  if (!/^\d{6,13}$/.test(billId) || !endsRight(billId)) throw new Refusal('IllegalBillIdException');
  const isRight =
    /^\d{6,13}$/.test(payId) && endsRight(payId.slice(0, -1)) && endsRight(payId, billId + payId);
  if (!isRight) throw new Refusal('IllegalPayIdException');
  const type = billTypeOf(billId);
  if (!type) throw new Refusal('BillTypeSupportException');
  const amount = Number(payId.slice(0, -5)) * STEP;
  if (amount === 0) throw new Refusal('AmountConstrainViolationException');
  return {type, amount};
};
