/*
 * Lets customers look up, issue, accept, reject and pass on registered cheques. The rules about
 * who holds a cheque, and its changes, lie with the bank's cheque register; the routes here check
 * the form of a request, hand it over and translate the result. Answers to an offered cheque and
 * transfers first pass checkSigners, so that a refusal there leaves the register untouched. The
 * three inquiries share one builder and differ in who may ask.
 */
import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import type {ChequeInquiryType, DigitalCheque} from '../../src/server/services/digitalCheques';
import type {Person, RegisteredCheque} from '../ChequeRegister';
import type {Customer} from '../Customer';
import {transferReasons} from '../data/transferReasons';
import {Refusal, route, type Call} from '../route';
import {spoken} from '../words';

const text = z.string();
/**
 * Exactly sixteen digits, kept as text so that leading zeros survive.
 */
const sayadId = text.regex(/^\d{16}$/);
const person = z.strictObject({
  personalityType: z.enum(['ACTUAL', 'LEGAL', 'SPECIAL']),
  nationalId: text.regex(/^\d+$/).optional(),
  pervasiveId: text.regex(/^\d+$/).optional(),
});
/**
 * Receivers carry a name besides their ids, and a cheque can't be issued or passed on without at
 * least one.
 */
const receivers = z.array(person.extend({name: text.min(1)})).min(1);
const signers = z.array(text.regex(/^\d+$/)).optional();
/**
 * The codes come from the table of reasons, so a reason added there is accepted here without a
 * change.
 */
const reasonCode = z.enum(transferReasons.map(({code}) => code));

const NATIONAL_CODE_LENGTH = 10;

/** A company's cheque needs a natural person among its signers. */
const checkSigners = ({gender}: Customer, ids: readonly string[] = []): void => {
  // The length alone tells a person's id from others: a company that sends just '12345678901' is
  // refused, and adding '1234567890' lets it pass. No ids at all count as an empty list, which a
  // company can't pass. Other customers need no signers.
  if (gender === 'LEGAL' && !ids.some(({length}) => length === NATIONAL_CODE_LENGTH))
    throw new Refusal('invalid_cheque_user_type_error');
};

/**
 * Shapes a cheque for the customer who asks: the same cheque allows different actions to its
 * holder, to somebody it is offered to and to anybody else.
 */
const describe = (call: Call<unknown>, cheque: RegisteredCheque): DigitalCheque => {
  const {customer} = call;
  const {chequeRegister} = call.bank;
  const isOffered = chequeRegister.isOfferedTo(cheque, customer);
  // Holding the cheque isn't enough: it must also have the status ISSUED. Being offered the cheque
  // takes precedence over this below.
  const mayTransfer = cheque.status === 'ISSUED' && chequeRegister.isHeldBy(cheque, customer);
  // The assertion relies on the register knowing a name for each receiver of a cheque it holds.
  const nameOf = (known: Person): string => spoken(chequeRegister.nameOf(known)!, call.request);
  const {serialNumber, sourceIban, status, amount, dueDate, description} = cheque;
  // The series is the first four characters of the serial number: '1234567890' gives '1234'. For
  // each receiver, answer and answered are taken out and sent under the names the app reads, so
  // that they don't appear twice.
  return {
    sayadId: cheque.sayadId,
    chequeStatus: status,
    amount,
    currency: 'IRR',
    dueDate,
    sourceIban,
    serialNumber,
    seriesNumber: serialNumber.slice(0, 4),
    description,
    reasonCode: cheque.reasonCode,
    receivers: cheque.receivers.map(({answer, answered, ...receiver}) => ({
      ...receiver,
      name: nameOf(receiver),
      acceptanceStatus: answer,
      lastActionDate: answered,
    })),
    allowedTransferActionType: isOffered ? 'TRANSFER_OR_REJECT' : mayTransfer ? 'TRANSFER' : 'NO_ACTION',
    allowedAcceptActionType: isOffered ? 'ACCEPT_OR_REJECT' : 'NO_ACTION',
  };
};

/** Refuses a cheque that the customer may not see exactly as one that doesn't exist. */
const inquiry = (
  type: ChequeInquiryType,
  mayAsk: (cheque: RegisteredCheque, customer: Customer, call: Call<unknown>) => boolean,
) =>
  route(
    'customer',
    'post',
    `digitalCheque/${type}`,
    z.strictObject({sayadId}),
    (call): AnswerOf<'getChequeInquiry'> => {
      const cheque = call.bank.chequeRegister.find(call.fields.sayadId);
      // The check needs the cheque itself, so it comes after the search. The refusal gives away
      // nothing about the cheque.
      if (!mayAsk(cheque, call.customer, call)) throw new Refusal('invalid_sayad_code_error');
      return {data: describe(call, cheque)};
    },
  );

/**
 * Whoever was offered the cheque has to see it before answering, though somebody else may still
 * hold it.
 */
const isHolderOrReceiver = (
  cheque: RegisteredCheque,
  customer: Customer,
  {bank: {chequeRegister}}: Call<unknown>,
): boolean => chequeRegister.isHeldBy(cheque, customer) || chequeRegister.isOfferedTo(cheque, customer);

/**
 * An issuer is recognised by being the same customer object, not by comparing ids.
 */
export const digitalChequeRoutes = [
  inquiry('inquiryChequeByIssuer', ({issuer}, customer) => issuer === customer),
  inquiry('inquiryChequeByHolder', isHolderOrReceiver),
  inquiry('inquiryChequeTransfer', isHolderOrReceiver),
  route(
    'customer',
    'post',
    'digitalCheque/inquiryChequeReceiversName',
    person.extend({sayadId}),
    ({bank, fields, request}): AnswerOf<'inquiryChequeReceiverName'> => {
      // An unknown receiver is an ordinary answer with its own result, not a refusal, so the app
      // can show it in the form.
      const name = bank.chequeRegister.nameOf(fields);
      return name
        ? {name: spoken(name, request), inquiryResult: 'INQUIRY_SUCCESS'}
        : {inquiryResult: 'INVALID_RECEIVER'};
    },
  ),
  route(
    'customer',
    'post',
    'digitalCheque/issueCheque',
    z.strictObject({
      sayadId,
      amount: z.int().positive(),
      dueDate: z.iso.datetime(),
      description: text.min(1),
      reasonCode,
      receivers,
    }),
    (call): AnswerOf<'issueChequeRequest'> => {
      // The issuer is taken from the session and never from the request, so nobody can issue in
      // another customer's name. The receivers go to the register apart from the cheque's own
      // data.
      const {receivers: people, ...cheque} = call.fields;
      const issuer = call.customer;
      return {chequeTransferResult: call.bank.chequeRegister.issue(issuer, cheque, people)};
    },
  ),
  route(
    'customer',
    'post',
    'digitalCheque/acceptOrRejectCheque',
    z.strictObject({
      sayadId,
      accept: z.boolean(),
      description: text.optional(),
      acceptorAgentNationalCode: text.regex(/^\d+$/).optional(),
    }),
    (call): AnswerOf<'approveOrDenyCheque'> => {
      const {acceptorAgentNationalCode: agent, accept} = call.fields;
      const {customer} = call;
      // There is one agent at most here, so it is wrapped into a list for the check. A company
      // that names none is refused, whether it accepts or rejects.
      checkSigners(customer, agent ? [agent] : []);
      return {chequeTransferResult: call.bank.chequeRegister.answer(customer, call.fields.sayadId, accept)};
    },
  ),
  route(
    'customer',
    'post',
    'digitalCheque/transferCheque',
    z.strictObject({sayadId, description: text.min(1), reasonCode, receivers, signers}),
    (call): AnswerOf<'transferChequeRequest'> => {
      const {customer} = call;
      // Has to come before the transfer, which changes the register.
      checkSigners(customer, call.fields.signers);
      const {sayadId: id, receivers: people} = call.fields;
      return {chequeTransferResult: call.bank.chequeRegister.transfer(customer, id, people)};
    },
  ),
  route(
    'customer',
    'post',
    'digitalCheque/rejectChequeTransfer',
    z.strictObject({sayadId, description: text.min(1), signers}),
    (call): AnswerOf<'rejectCheque'> => {
      const {customer} = call;
      checkSigners(customer, call.fields.signers);
      // The same step as acceptOrRejectCheque with accept set to false; only the way the signers
      // are sent differs.
      return {chequeTransferResult: call.bank.chequeRegister.answer(customer, call.fields.sayadId, false)};
    },
  ),
];
