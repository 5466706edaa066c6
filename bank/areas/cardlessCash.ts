/*
 * Lets a customer order cash to be taken from a machine with a code instead of a card, and report,
 * cancel or resend such orders. Registering checks receiver, amount and deposit before it hands a
 * purchase to the bank's cash orders, which keep the money back and issue the code. The code goes
 * by message to another receiver, or in the answer to the customer. The later routes find the
 * order again by its reference and work on that same record.
 */
import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import type {CashOrder} from '../CashOrders';
import {cardlessCash} from '../data/cashOrders';
import {isBetween} from '../isBetween';
import {toUnits} from '../money';
import {inRials} from '../purchases/purchases';
import {Refusal, route, type Call} from '../route';
import {findOwnDeposit} from '../transfers/parties';
import {join, spoken, words} from '../words';

/**
 * Shown as the receiver of an order that has none, and compared in the report's filter, too.
 */
const FOR_THE_CUSTOMER = '0000000000';
/**
 * Amounts must be a multiple of this.
 */
const NOTE = 10_000;
/** The most that a cash machine pays out at once. */
const MOST = 20_000_000;

const passCode = words('رمز برداشت', 'Pass code');
const traceNumber = words('شماره رهگیری', 'Trace number');

const text = z.string();
const statuses = z.enum(['REGISTERED', 'SUCCESSFUL', 'CANCELED', 'EXPIRED', 'REVERSED']);
/**
 * Checked as digits before the conversion, so no NaN gets into the comparison. A bound left out
 * stays undefined and excludes nothing.
 */
const amount = text.regex(/^\d+$/).transform(Number).optional();

/** The number without its prefix, 0 or 98. */
const subscriber = (mobileNumber: string): string => mobileNumber.replace(/^(?:0|98)/, '');

const describe = ({title, payment, receiver, expires}: CashOrder) => ({
  title,
  ...inRials(payment.units),
  depositNumber: payment.source,
  referenceId: payment.reference,
  receiverMobileNumber: receiver ?? FOR_THE_CUSTOMER,
  expirationDate: expires,
});

/** Sends the withdrawal code to whoever collects the cash. */
const sendCode = ({bank, request}: Call<unknown>, to: string, {payment, code, trace}: CashOrder): void => {
  // Uses the code and trace number kept in the order, so a resent message repeats the first one
  // instead of bringing a new code.
  const told = join(payment.text.title, '-', passCode, code, '-', traceNumber, trace);
  bank.sentMessages.push({to, text: spoken(told, request)});
};

const named = z.strictObject({referenceId: text});

export const cardlessCashRoutes = [
  route(
    'customer',
    'get',
    'cardlessCash/registerCardlessCash',
    z.strictObject({
      title: text.min(1).max(20),
      depositNumber: text,
      amount: text,
      requestForOwner: z.enum(['true', 'false']),
      receiverMobileNumber: text,
    }),
    (call): AnswerOf<'registerCardlessCash'> => {
      const {title, depositNumber, requestForOwner, receiverMobileNumber} = call.fields;
      // The flag comes as the text 'true' or 'false', and the latter would be truthy if tested
      // directly. For the owner, the number sent along is dropped.
      const receiver = requestForOwner === 'true' ? undefined : receiverMobileNumber;
      // A receiver needs 09 and nine more digits. Without one, the literal takes its place and
      // passes, so the owner's order isn't refused here.
      if (!/^09\d{9}$/.test(receiver ?? '09000000000')) throw new Refusal('invalid_parameter_value_error');
      const units = toUnits(call.fields.amount, 'IRR');
      // 1,230,000 divides evenly and passes; 15,000 leaves 5,000 and is refused, as is 20,010,000
      // for being above the limit.
      if (units % NOTE !== 0 || units > MOST) throw new Refusal('amount_not_permitted_error');
      const {account: from} = findOwnDeposit(call, depositNumber);
      // Refused for a shared deposit: its other owners would have to agree.
      if (from.holder?.deposit.ownerType === 'MOSHTARAK')
        throw new Refusal('deposit_type_error', {reason: 'source'});
      // The destination falls back to the deposit itself for the owner, while the order's own
      // receiver stays undefined. The other routes tell the two kinds of order apart by that.
      const order = call.bank.cashOrders.register(
        {
          service: 'CARDLESS_CASH',
          source: depositNumber,
          destination: receiver ?? depositNumber,
          from,
          to: call.bank.ledger.own.outside.IRR,
          units,
          text: {title: cardlessCash, description: join(title)},
        },
        {title, receiver},
      );
      // Has to follow the registration, which yields the code.
      if (receiver) sendCode(call, receiver, order);
      return {...describe(order), password: order.code, traceNumber: order.trace};
    },
  ),
  route(
    'customer',
    'post',
    'cardlessCash/getCardlessCashReport',
    z.strictObject({
      depositNumber: text.optional(),
      title: text.default(''),
      status: statuses.optional(),
      receiverMobileNumber: text.optional(),
      fromAmount: amount,
      toAmount: amount,
      fromDate: z.int(),
      toDate: z.int(),
      length: z.int().positive(),
      descending: z.literal(true),
    }),
    ({bank, fields, customer}): AnswerOf<'getCardlessCashReport'> => {
      const {fromDate, toDate, fromAmount, toAmount, length} = fields;
      // A filter that is left out is replaced by the order's own value, so it compares equal and
      // lets the order through. Orders without a receiver are matched as if theirs were the zeros.
      const isWanted = ({title, status, receiver = FOR_THE_CUSTOMER, payment}: CashOrder) =>
        title.includes(fields.title) &&
        (fields.status ?? status) === status &&
        (fields.depositNumber ?? payment.source) === payment.source &&
        subscriber(fields.receiverMobileNumber ?? receiver) === subscriber(receiver) &&
        isBetween(payment.units, fromAmount, toAmount) &&
        isBetween(payment.date, fromDate, toDate);
      // The filter yields a new array, so sorting it in place leaves the source's order alone.
      const found = bank.cashOrders
        .of(customer)
        .filter(isWanted)
        .sort((one, other) => other.payment.date - one.payment.date);
      // Cut after sorting, so a length of 10 gives the ten newest matches. The withdrawal amount
      // stays undefined unless the cash was really taken.
      return {
        infos: found.slice(0, length).map(order => ({
          ...describe(order),
          status: order.status,
          registrationDate: order.payment.date,
          withdrawalAmount: order.status === 'SUCCESSFUL' ? order.payment.units : undefined,
        })),
      };
    },
  ),
  route('customer', 'get', 'cardlessCash/cancelCardlessCash', named, ({bank, fields, customer}) =>
    bank.cashOrders.cancel(customer, fields.referenceId),
  ),
  route('customer', 'get', 'cardlessCash/resendCardlessCashMessage', named, call => {
    const order = call.bank.cashOrders.standing(call.customer, call.fields.referenceId);
    // An order for the customer in person has nobody to send the code to.
    if (!order.receiver) throw new Refusal('invalid_cardless_cash_status_error');
    sendCode(call, order.receiver, order);
  }),
];
