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
  /** What the customer asks an SMS code for. The code is valid for this and the order's amount only. */
  purpose: Omit<Purpose, 'source'>;
}

type Payer = Pick<PaymentOrder, 'from' | 'source'>;

/** What a payment by card sends. */
export const byCard = cardSecrets;
/** What a payment from a deposit sends. */
export const fromDeposit = {depositNumber: z.string(), constraints: answers.optional()};

type Means = z.output<z.ZodObject<typeof byCard>> | z.output<z.ZodObject<typeof fromDeposit>>;

/** The account that pays. Refuses unless the card's secrets are right, or the deposit's owner has confirmed it. */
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
  // Checked before `confirm`, which uses up the customer's SMS code.
  bank.payments.check({...order, ...payer});
  const asked = {units: order.units, isToOwn: false, purpose: {...purpose, source}};
  await confirm(call, asked, means.constraints);
  return payer;
};

export const purchase = async (call: Call<unknown>, wanted: Purchase, means: Means): Promise<Payment> =>
  call.bank.payments.pay({...wanted, ...(await findPayer(call, wanted, means))});

/** What the customer has to prove. Nothing more before login, where only cards pay. Only transfers are signed. */
export const describeDemandsOn = (call: Call<unknown>, units: number): PreviewConstraints => {
  if (!call.session.username) return {constraints: []};
  const demands = describeDemands(call, call.customer, units);
  return {...demands, constraints: demands.constraints?.filter(name => name !== 'digitalSignature')};
};

/** The name under which `Previews` remembers a payment: who pays (before login, the phone), and what for. */
export const previewName = ({session, request}: Call<unknown>, ...what: (string | number)[]): string =>
  [session.username ?? request.header('Device-Dna'), ...what].join(' ');

export const inRials = (units: number) => ({amount: toAmount(units, 'IRR'), currency: 'IRR'}) as const;
