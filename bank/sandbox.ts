import express, {type Router} from 'express';
import {z} from 'zod';
import {beginActivation, otpType} from './areas/otp';
import type {Bank, PlannedCall} from './Bank';
import {pushMessages} from './data/pushMessages';
import {toAmount} from './money';
import type {ChequeRegister, Person, RegisteredCheque} from './ChequeRegister';
import type {Payment} from './Payments';
import {runAchCycles} from './transfers/achCycles';
import {spoken} from './words';

const plannedCall: z.ZodType<PlannedCall> = z.strictObject({
  call: z.string(),
  outcome: z.union([
    z.enum(['answerLost', 'sessionExpired']),
    z.strictObject({
      key: z.string(),
      reason: z.string().optional(),
      status: z.number().optional(),
      isDone: z.boolean().optional(),
    }),
  ]),
});

export type SandboxOrders = z.input<typeof orders>;

const orders = z.strictObject({
  trouble: z.enum(['none', 'nonsense', 'silence']).optional(),
  /** Milliseconds that each answer waits. */
  delay: z.number().optional(),
  sendsPlainTexts: z.boolean().optional(),
  agreement: z.string().optional(),
  ticketMethod: z.enum(['INPUT', 'LINK']).optional(),
  /** Replace those of the configuration; null leaves one out, as other banks do. */
  settings: z.record(z.string(), z.unknown()).optional(),
  /** Permissions that nobody has. */
  withheld: z.array(z.string()).optional(),
  /** The update information that comes with each new session; null ends it. */
  update: z.looseObject({forceUpdate: z.boolean()}).nullable().optional(),
  /** Told to every customer; null takes it back. */
  note: z.strictObject({fa_ir: z.string(), en_us: z.string()}).nullable().optional(),
  packageSigner: z.string().optional(),
  /** The outcome of one coming request. */
  next: plannedCall.optional(),
  /** Texts that replace the app's own, by locale and full key. */
  wordings: z.record(z.string(), z.record(z.string(), z.string())).optional(),
});

const notification = z.strictObject({
  title: z.string(),
  body: z.string(),
  android: z.strictObject({channelId: z.string()}).optional(),
});

const sampleName = z.enum(Object.keys(pushMessages) as (keyof typeof pushMessages)[]);

const pushMessage = z.strictObject({
  messageId: z.string().optional(),
  notification: notification.optional(),
  data: z.record(z.string(), z.string()).optional(),
});

/** An operation that waits until a customer has signed it on the phone. */
const signingRequest = z.strictObject({
  mobileNumber: z.string(),
  notification,
  content: z.looseObject({transactionId: z.string(), rawData: z.string()}),
});

/** What the bank has carried out, or will. */
export type PaymentReport = ReturnType<typeof describePayment>;

const describePayment = (payment: Payment) => {
  const {reference, service, source, destination, date, state, units, fee = 0, from} = payment;
  const [amount, commission] = [units, fee].map(part => toAmount(part, from.currency));
  return {reference, service, source, destination, amount, commission, currency: from.currency, date, state};
};

export type ChequeReport = ReturnType<typeof describeCheque>;

const describeCheque = (register: ChequeRegister, cheque: RegisteredCheque) => {
  const {sayadId, status, amount, issuer, holders, receivers} = cheque;
  const namesOf = (people: readonly Person[]) => people.map(person => register.nameOf(person)?.en_us);
  return {
    sayadId,
    status,
    amount,
    issuer: issuer.username,
    holders: namesOf(holders),
    receivers: namesOf(receivers),
  };
};

/** Requests to /sandbox, for developers and tests: they look into the bank, or make something happen there. */
export const sandboxRouter = (bank: Bank): Router => {
  const router = express.Router();
  router.get('/messages', (_request, response) => void response.json(bank.sentMessages));
  router.get('/requests', (_request, response) => void response.json(bank.requests));
  router.get('/payments', (_request, response) => void response.json(bank.payments.all.map(describePayment)));
  router.get('/digitalCheques', (_request, response) => {
    const {chequeRegister} = bank;
    response.json(chequeRegister.all.map(cheque => describeCheque(chequeRegister, cheque)));
  });
  // By the number of the deposit; "clearing" is the money of other banks.
  router.get('/balances', (_request, response) => {
    const balances = bank.ledger.accounts.map(({name, total, currency}) => [name, toAmount(total, currency)]);
    response.json(Object.fromEntries(balances));
  });
  // Carries out all waiting ACH transfers at once.
  router.post('/achCycle', (_request, response) => {
    runAchCycles(bank.payments, Infinity);
    response.json({});
  });
  // What the device of a customer shows: its next code, or the answer to what the bank has asked.
  router.get('/otpToken/:username', ({params}, response) => {
    response.json(bank.customers.find(params.username)?.token?.showNext());
  });
  router.get('/otpToken/:username/:challenge', ({params}, response) => {
    response.json(bank.customers.find(params.username)?.token?.answer(params.challenge));
  });
  // What a branch or a cash machine shows as a QR code, to activate the generator on the customer's phone.
  router.get('/otpActivation/:username/:type', (request, response) => {
    const {username, type} = request.params;
    const customer = bank.customers.find(username);
    if (!customer) return void response.json(null);
    const {otpTokenGenerationType, ...content} = beginActivation(
      {bank, request},
      customer,
      otpType.parse(type),
    );
    response.json({...content, serviceChannelOtpType: otpTokenGenerationType});
  });
  router.get('/crashReports', (_request, response) => void response.json(bank.crashReports));
  router.get('/pushes', (_request, response) => bank.pushes.connect(response));
  router.post('/push', (request, response) => {
    bank.pushes.send(pushMessage.parse(request.body));
    response.json({});
  });
  router.post('/push/:name', (request, response) => {
    const {title, body} = pushMessages[sampleName.parse(request.params.name)];
    bank.pushes.send({notification: {title: spoken(title, request), body: spoken(body, request)}});
    response.json({});
  });
  router.get('/pushTokens', (_request, response) => void response.json(Object.fromEntries(bank.pushTokens)));
  router.post('/replacePushTokens', (_request, response) => {
    bank.pushes.replaceTokens();
    response.json({});
  });
  router.get('/signingRequests', (_request, response) => void response.json(bank.signing.requests));
  router.post('/signingRequests', (request, response) => {
    const {mobileNumber, notification, content} = signingRequest.parse(request.body);
    const {transactionId, rawData} = content;
    bank.signing.requests.push({transactionId, rawData, mobileNumber, status: 'PENDING'});
    const data = {eventType: 'MODERN_AASERVER_REQUESTSIGN', content: JSON.stringify(content)};
    bank.pushes.send({messageId: transactionId, notification, data});
    response.json({});
  });
  router.post('/expireSessions', (_request, response) => {
    bank.sessions.closeAll();
    response.json({});
  });
  // As if the certificates on all phones had expired.
  router.post('/voidCertificates', (_request, response) => {
    bank.signing.authority.voidAll();
    response.json({});
  });
  router.post('/expireTickets', (_request, response) => {
    bank.tickets.expireAll();
    response.json({});
  });
  router.post('/lockOut/:username', ({params}, response) => {
    bank.lockout.lock(bank.customers.passwordOf(params.username));
    response.json({});
  });
  router.post('/orders', (request, response) => {
    for (const [name, value] of Object.entries(orders.parse(request.body)))
      Object.assign(bank, {[name]: value ?? undefined});
    response.json({});
  });
  return router;
};
