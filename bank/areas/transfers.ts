import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import type {TransferInformation} from '../../src/server/services/transferInformation';
import {cardSecrets, pan} from '../cardSecrets';
import type {Customer} from '../Customer';
import {transferReasons} from '../data/transferReasons';
import {limitsOf} from '../Payments';
import {nothing, Refusal, route, type Route} from '../route';
import {answers, signsFrom} from '../secondFactors';
import {transferKinds, type TransferKind} from '../transfers/kinds';
import {doTransfer, previewTransfer, type TransferFields} from '../transfers/transfers';
import {spoken} from '../words';

const text = z.string();
const amount = z.union([z.number(), text]);

const sources = {CARD: {pan}, DEPOSIT: {depositNumber: text}};
const destinations = {
  CARD: {destinationPan: pan},
  DEPOSIT: {destinationDepositNumber: text},
  IBAN: {destinationIbanNumber: text},
};
const confirmation = {payId: text.optional(), constraints: answers.optional()};
const comments = {sourceComment: text.optional(), destinationComment: text.optional()};
const reason = z.strictObject({code: text.optional(), description: text}).optional();

/** What each kind sends beside its two ends and the amount. */
const furtherFields = ({source, destination, service}: TransferKind): z.ZodRawShape => {
  if (source === 'CARD') return {...cardSecrets, ...confirmation, twoPhaseReferenceCode: text};
  if (destination === 'CARD') return {...comments, ...confirmation, twoPhaseReferenceCode: text};
  if (destination === 'DEPOSIT') return {...comments, ...confirmation, reason};
  const receiver: z.ZodRawShape = service === 'RTGS' ? {firstName: text, lastName: text} : {fullName: text};
  return {...receiver, ...confirmation, sourceComment: text.optional(), reason};
};

const fieldsOf = (kind: TransferKind, further: z.ZodRawShape = {}) =>
  z.strictObject({
    amount,
    ...sources[kind.source],
    ...destinations[kind.destination],
    ...further,
  }) as unknown as z.ZodType<TransferFields>;

const kinds = Object.values(transferKinds);

const routesOf = (kind: TransferKind): Route[] => {
  // A payment by card needs no login: the card's secrets prove it.
  const access = kind.source === 'CARD' ? 'session' : 'customer';
  const [toPreview, toCarryOut] = [fieldsOf(kind), fieldsOf(kind, furtherFields(kind))];
  return [
    route(access, 'post', `${kind.path}/preview`, toPreview, call =>
      previewTransfer(call, kind, call.fields),
    ),
    route(access, 'post', `${kind.path}/doTransfer`, toCarryOut, call => doTransfer(call, kind, call.fields)),
  ];
};

const describeLimits = ({source, least, most}: TransferKind, customer: Customer): TransferInformation => {
  const {day, month} = limitsOf(customer);
  return {
    currency: 'IRR',
    minTransferAmount: least,
    minSignatureAmount: source === 'DEPOSIT' ? Math.max(signsFrom(customer), least) : undefined,
    toOwn: {maxTransferAmount: most},
    toOther: {maxTransferAmount: most, maxDailyAmount: day, maxMonthlyAmount: month},
  };
};

const serviceName = z.enum(kinds.map(({service}) => service));

const reasons = (rail: 'ach' | 'rtgs') =>
  route(
    'customer',
    'get',
    `transfers/depositToIban/${rail}/reasons`,
    nothing,
    ({request}): AnswerOf<'transferReasons'> => ({
      reasons: transferReasons.map(({code, title}) => ({code, description: spoken(title, request)})),
    }),
  );

export const transferRoutes = [
  ...kinds.flatMap(routesOf),
  reasons('ach'),
  reasons('rtgs'),
  route(
    'customer',
    'get',
    'transfers/commissionResult',
    z.strictObject({serviceName}),
    ({fields}): AnswerOf<'commissionResult'> => ({
      result: kinds.some(({service, fee}) => service === fields.serviceName && fee !== undefined),
    }),
  ),
  route(
    'customer',
    'post',
    'transfers/information',
    z.strictObject({serviceNames: z.array(serviceName)}),
    (call): AnswerOf<'transferInformation'> => {
      const {customer} = call;
      const asked = kinds.filter(({service}) => call.fields.serviceNames.includes(service));
      return Object.fromEntries(asked.map(kind => [kind.service, describeLimits(kind, customer)]));
    },
  ),
  route('customer', 'post', 'transfers/ach/cancel', z.strictObject({referenceId: text}), call => {
    const {payments} = call.bank;
    const payment = payments.all.find(({reference}) => reference === call.fields.referenceId);
    const isOwn = payment?.from.holder?.customer === call.customer;
    if (!isOwn || payment.service !== transferKinds.depositToIbanAch.service)
      throw new Refusal('entity_not_found_error');
    payments.callOff(payment);
  }),
];
