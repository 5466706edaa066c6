import {z} from 'zod';
import type {PreviewConstraints} from '../../src/server/services/secondFactors';
import {cardSecrets, pinFor, proveCard} from '../cardSecrets';
import {toAmount} from '../money';
import type {Payment, PaymentOrder} from '../Payments';
import type {Call} from '../route';
import {answers, confirm, describeDemands} from '../secondFactors';
import type {Purpose} from '../Tickets';
import {findOwnDeposit, findPayingCard} from '../transfers/parties';

/** Something that customers pay for with a card or from a deposit: a bill, a loan, credit for a phone … */
export interface Purchase extends Omit<PaymentOrder, 'from' | 'source'> {
  /** Under this name, and for this amount, a code by SMS is asked for. */
  purpose: Omit<Purpose, 'source'>;
}

type Payer = Pick<PaymentOrder, 'from' | 'source'>;

/** What a payment by card sends. */
export const byCard = cardSecrets;
/** What a payment from a deposit sends. */
export const fromDeposit = {depositNumber: z.string(), constraints: answers.optional()};

type Means = z.output<z.ZodObject<typeof byCard>> | z.output<z.ZodObject<typeof fromDeposit>>;

/** Whose money pays, once it is proved: a card by who knows its secrets, a deposit by its owner. */
export const findPayer = async (
  call: Call<unknown>,
  {purpose, ...order}: Purchase,
  means: Means,
): Promise<Payer> => {
  const {bank} = call;
  if ('pan' in means) {
    const {account, card} = findPayingCard(call, means.pan);
    proveCard(bank, card, means, {purpose: pinFor({amount: order.units})});
    return {from: account, source: means.pan};
  }
  const source = means.depositNumber;
  const payer = {from: findOwnDeposit(call, source).account, source};
  // Before a code is used up.
  bank.payments.check({...order, ...payer});
  const asked = {units: order.units, isToOwn: false, purpose: {...purpose, source}};
  await confirm(call, asked, means.constraints);
  return payer;
};

export const purchase = async (call: Call<unknown>, wanted: Purchase, means: Means): Promise<Payment> =>
  call.bank.payments.pay({...wanted, ...(await findPayer(call, wanted, means))});

/** Who pays by card before login has nothing else to prove. Only transfers are signed. */
export const describeDemandsOn = (call: Call<unknown>, units: number): PreviewConstraints => {
  if (!call.session.username) return {constraints: []};
  const demands = describeDemands(call, call.customer, units);
  return {...demands, constraints: demands.constraints?.filter(name => name !== 'digitalSignature')};
};

/** What was previewed for whoever is on the phone. */
export const previewName = ({session, request}: Call<unknown>, ...what: (string | number)[]): string =>
  [session.username ?? request.header('Device-Dna'), ...what].join(' ');

export const inRials = (units: number) => ({amount: toAmount(units, 'IRR'), currency: 'IRR'}) as const;
