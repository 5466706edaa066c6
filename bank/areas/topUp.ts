import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import type {TopUpPreview, TopUpReceiptInfo} from '../../src/server/services/topUp';
import {operators} from '../data/operators';
import {toUnits} from '../money';
import {byCard, describeDemandsOn, fromDeposit, inRials, previewName, purchase} from '../purchases/purchases';
import {nothing, Refusal, route, type Call} from '../route';
import {join, spoken, words} from '../words';

interface Wanted {
  mobileNumber: string;
  amount: string | number;
}

const title = words('خرید شارژ', 'Top-up');
/** Value added tax in percent. */
const TAX = 10;

const findOperator = (mobileNumber: string) => {
  const [, subscriber] = /^(?:0|(?:\+|00)980?)(9\d{9})$/.exec(mobileNumber) ?? [];
  const operator = operators.find(({prefixes}) =>
    prefixes.some(prefix => `0${subscriber}`.startsWith(prefix)),
  );
  if (!operator) throw new Refusal('operatorError');
  return operator;
};

const describe = ({mobileNumber, amount}: Wanted, {request}: Call<unknown>) => {
  const {id, name, charges} = findOperator(mobileNumber);
  const charge = toUnits(amount, 'IRR');
  if (!charges.includes(charge)) throw new Refusal('amount_not_permitted_error');
  return {
    ...inRials(charge),
    appliedAmount: charge + (charge * TAX) / 100,
    operator: {id, title: spoken(name, request)},
  };
};

const pay = (call: Call<Wanted>, means: Parameters<typeof purchase>[2]): Promise<TopUpReceiptInfo> => {
  const {bank, fields} = call;
  const {mobileNumber, amount} = fields;
  return bank.previews.carryOut(
    previewName(call, 'topUp', mobileNumber, amount),
    undefined,
    fields,
    async () => {
      const described = describe(fields, call);
      const {appliedAmount: units} = described;
      const order = {
        service: 'TOP_UP',
        destination: mobileNumber,
        to: bank.ledger.own.outside.IRR,
        units,
        text: {title, description: join(mobileNumber)},
        purpose: {type: 'DEPOSIT_TOPUP_PAYMENT', destination: mobileNumber, amount: units},
      };
      const {date, reference} = await purchase(call, order, means);
      return {...described, payDate: date, referenceNumber: reference};
    },
  );
};

const wanted = {mobileNumber: z.string(), amount: z.union([z.string(), z.number()])};

export const topUpRoutes = [
  route('session', 'get', 'payments/topup/list', nothing, ({request}): AnswerOf<'getTopUpList'> => ({
    chargeList: operators.map(({operator, name, prefixes, charges}) => ({
      operator,
      title: spoken(name, request),
      prefixes,
      charges,
    })),
    currency: 'IRR',
  })),
  route('session', 'get', 'payments/topup/preview', z.strictObject(wanted), (call): TopUpPreview => {
    const {mobileNumber, amount} = call.fields;
    const described = describe(call.fields, call);
    call.bank.previews.remember(previewName(call, 'topUp', mobileNumber, amount));
    return {mobileNumber, ...described, ...describeDemandsOn(call, described.appliedAmount)};
  }),
  route('session', 'post', 'payments/topup/card/pay', z.strictObject({...wanted, ...byCard}), call =>
    pay(call, call.fields),
  ),
  route('customer', 'post', 'payments/topup/deposit/pay', z.strictObject({...wanted, ...fromDeposit}), call =>
    pay(call, call.fields),
  ),
];
