import type {TransferPreview} from '../../src/server/services/transferPreviews';
import type {ConstraintsValues} from '../../src/server/services/secondFactors';
import type {TransferReason} from '../../src/server/services/transferInformation';
import type {TransferResult} from '../../src/server/services/transfers';
import type {Amount} from '../../src/server/values';
import {pinFor, proveCard} from '../cardSecrets';
import type {Owner, PlasticCard} from '../Customer';
import {transferReasons} from '../data/transferReasons';
import {toAmount, toUnits} from '../money';
import {isToOwn, type PaymentOrder} from '../Payments';
import {Refusal} from '../Refusal';
import type {Call} from '../route';
import {confirm, describeDemands} from '../secondFactors';
import {join, words, type Words} from '../words';
import {feeOf, type TransferKind} from './kinds';
import {findDestination, findSource, namesOf, type Party} from './parties';

type Text =
  | 'pan'
  | 'pin'
  | 'cvv2'
  | 'expirationDate'
  | 'depositNumber'
  | 'destinationPan'
  | 'destinationDepositNumber'
  | 'destinationIbanNumber'
  | 'twoPhaseReferenceCode'
  | 'sourceComment'
  | 'destinationComment'
  | 'payId'
  | 'fullName'
  | 'firstName'
  | 'lastName';

/** What the app sends. The kind of the transfer decides which texts there are. */
export interface TransferFields extends Partial<Record<Text, string>> {
  amount: Amount;
  constraints?: ConstraintsValues;
  reason?: TransferReason;
}

/** The names of these fields depend on the kind of source and destination. */
const SOURCE_FIELDS = {CARD: 'pan', DEPOSIT: 'depositNumber'} as const;
const DESTINATION_FIELDS = {
  CARD: 'destinationPan',
  DEPOSIT: 'destinationDepositNumber',
  IBAN: 'destinationIbanNumber',
} as const;

const FROM = words('از', 'From');
const TO = words('به', 'To');

const endsOf = (kind: TransferKind, request: TransferFields) => ({
  source: request[SOURCE_FIELDS[kind.source]] ?? '',
  destination: request[DESTINATION_FIELDS[kind.destination]] ?? '',
});

/** The name under which `Previews` remembers a transfer: a repeated preview replaces the earlier one. */
const nameOf = (kind: TransferKind, request: TransferFields): string =>
  [kind.service, ...Object.values(endsOf(kind, request)), Number(request.amount)].join(' ');

const describe = (preposition: Words, {owner}: Party, number: string, comment = ''): Words =>
  join(preposition, owner ? join(owner.firstName, owner.lastName) : number, comment);

/** Another bank may not tell whose account it is: then it is the name that the customer has typed. */
const receiverOf = ({owner}: Party, {firstName, lastName, fullName}: TransferFields): Owner | undefined => {
  const typed = firstName ?? fullName;
  return (
    owner ?? (typed === undefined ? undefined : {firstName: join(typed), lastName: join(lastName ?? '')})
  );
};

const checkAmount = ({least, most = Infinity}: TransferKind, units: number): void => {
  if (units < least) throw new Refusal('transfer_min_amount_error');
  if (units > most) throw new Refusal('transfer_max_amount_error');
};

/** Finds out whose money goes where; refuses what never could. */
const prepare = (call: Call<unknown>, kind: TransferKind, request: TransferFields) => {
  const {source, destination} = endsOf(kind, request);
  const from = findSource(call, kind, source);
  const to = findDestination(call.bank, kind.destination, destination);
  const ends = {from: from.account, to: to.account};
  const {currency} = from.account;
  const units = toUnits(request.amount, currency);
  const isInRials = currency === 'IRR';
  if (isInRials) checkAmount(kind, units);
  const {payId, sourceComment, destinationComment} = request;
  const order: PaymentOrder = {
    ...ends,
    service: kind.service,
    source,
    destination,
    units,
    fee: isInRials && !isToOwn(ends) ? feeOf(kind, units) : 0,
    receiver: receiverOf(to, request),
    text: {title: kind.title, payId, description: describe(TO, to, destination, sourceComment)},
    textForReceiver: {
      title: kind.title,
      payId,
      description: describe(FROM, from, source, destinationComment),
    },
  };
  return {order, from, to, toMoney: (part: number) => ({amount: toAmount(part, currency), currency})};
};

export const previewTransfer = (
  call: Call<unknown>,
  kind: TransferKind,
  request: TransferFields,
): TransferPreview => {
  const {order, to, toMoney} = prepare(call, kind, request);
  // A card's balance isn't checked yet: that would reveal it to somebody who doesn't know the card's secrets.
  if (kind.source === 'DEPOSIT') call.bank.payments.check(order);
  return {
    ...(kind.source === 'DEPOSIT' && describeDemands(call, call.customer, order.units)),
    twoPhaseReferenceCode: call.bank.previews.remember(nameOf(kind, request)),
    payIdStatus: to.payIdStatus,
    commissionInfo: toMoney(order.fee ?? 0),
    currency: order.from.currency,
    destination: to.owner && namesOf(to.owner, call),
  };
};

const checkPayId = ({payIdStatus}: Party, payId: string | undefined): void => {
  if (payIdStatus === 'REQUIRED' && !payId) throw new Refusal('payment_id_is_required_error');
  if (payId && !/^\d{1,20}$/.test(payId)) throw new Refusal('invalid_payment_id_error');
};

/** A transfer from a deposit to an IBAN needs a reason from the banks' common list. */
const checkReason = ({source, destination}: TransferKind, reason: TransferFields['reason']): void => {
  const isAsked = source === 'DEPOSIT' && destination === 'IBAN';
  if (isAsked && !transferReasons.some(({code}) => code === reason?.code))
    throw new Refusal('invalid_transaction_reason_code_error');
};

/** The request as the customer signed it, when it had no signature yet. */
const withoutSignature = (request: TransferFields): object => {
  const others = {...request.constraints, digitalSignature: undefined};
  return {...request, constraints: Object.values(others).some(Boolean) ? others : undefined};
};

/** Refuses unless the card's secrets are right, or the deposit's owner has confirmed the transfer. */
const prove = async (
  call: Call<unknown>,
  {confirmation}: TransferKind,
  {source, destination, units, ...ends}: PaymentOrder,
  card: PlasticCard | undefined,
  request: TransferFields,
): Promise<void> => {
  const {amount, constraints} = request;
  if (confirmation) {
    const purpose = {type: confirmation, source, destination, amount};
    const asked = {units, isToOwn: isToOwn(ends), purpose, request: withoutSignature(request)};
    await confirm(call, asked, constraints);
  } else proveCard(call.bank, card, {...request, pan: source}, {purpose: pinFor({destination, amount})});
};

const carryOut = async (
  call: Call<unknown>,
  kind: TransferKind,
  request: TransferFields,
): Promise<TransferResult> => {
  const {payments} = call.bank;
  const {order, from, to, toMoney} = prepare(call, kind, request);
  const {payId, depositNumber} = request;
  checkPayId(to, payId);
  checkReason(kind, request.reason);
  // Checked before `prove`, which uses up the customer's SMS code.
  if (kind.source === 'DEPOSIT') payments.check(order);
  await prove(call, kind, order, from.card, request);
  const {reference} = kind.waitsForCycle ? payments.promise(order) : payments.pay(order);
  return {
    ...toMoney(order.units),
    referenceNumber: reference,
    commissionInfo: toMoney(order.fee ?? 0),
    ...(kind.destination === 'IBAN' && {
      depositNumber,
      destination: {
        fullName: to.owner && namesOf(to.owner, call).fullName,
        ibanNumber: order.destination,
        payId,
      },
    }),
  };
};

/** Carries out a previewed transfer, once. */
export const doTransfer = (
  call: Call<unknown>,
  kind: TransferKind,
  request: TransferFields,
): Promise<TransferResult> =>
  call.bank.previews.carryOut(nameOf(kind, request), request.twoPhaseReferenceCode, request, () =>
    carryOut(call, kind, request),
  );
