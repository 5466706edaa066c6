import type {KartablServices} from '../../src/server/services/kartablServices';
import type {Bank} from '../Bank';
import type {Customer} from '../Customer';
import {branches} from '../data/branches';
import {STANDING_ORDER} from '../data/history';
import {newDeposit} from '../newDeposit';
import {isToOwn, type Payment, type PaymentOrder} from '../Payments';
import {payOff} from '../purchases/creditBills';
import {payBack} from '../purchases/instalments';
import {Refusal} from '../Refusal';
import {amountOf, type Approval, type Service, type Share} from './Approval';

/** The names under which reports and receipts list these operations. They don't list any other. */
const PAID_AS: Partial<Record<Service, string>> = {
  NORMAL_TRANSFER: 'DEPOSIT_TO_DEPOSIT',
  BATCH_TRANSFER: 'DEPOSIT_TO_DEPOSIT',
  AUTO_TRANSFER: STANDING_ORDER,
  ACH_NORMAL_TRANSFER: 'ACH',
  ACH_BATCH_TRANSFER: 'ACH',
  ACH_AUTO_TRANSFER: 'ACH',
  RTGS_TRANSFER: 'RTGS',
  INSTANT_INTERBANK_TRANSFER: 'POL',
  INAUGURATE_DEPOSIT: 'OPEN_DEPOSIT',
  INSTITUTIONAL_TRANSFER: 'THIRD_PARTY',
  PAY_LOAN: 'LOAN',
  CREDIT_CARD_PAY_BILL: 'CREDIT_BILL',
  DEPOSIT_BILL_PAYMENT: 'BILL',
  DEPOSIT_BATCH_BILL_PAYMENT: 'BILL',
};

const orderFor = (
  {id, service, source, description}: Approval,
  {ledger}: Bank,
  {destination, through, units, receiver, payId}: Share,
): PaymentOrder => ({
  service: PAID_AS[service] ?? service,
  source,
  destination,
  receiver,
  from: ledger.get(source),
  to: through ? ledger.own[through].IRR : ledger.get(destination),
  units,
  text: {title: description, description, payId},
  serial: service === 'AUTO_TRANSFER' ? String(id) : undefined,
});

const sumOf = (orders: readonly PaymentOrder[]): number => orders.reduce((sum, {units}) => sum + units, 0);

/** Makes all of the payments, or none. */
const pay = (approval: Approval, bank: Bank, shares: readonly Share[]): Payment[] => {
  const {ledger, payments} = bank;
  const orders = shares.map(share => orderFor(approval, bank, share));
  ledger.check(...orders);
  const toOthers = orders.filter(order => !isToOwn(order));
  if (toOthers[0]) payments.check({...toOthers[0], units: sumOf(toOthers)});
  // ACH transfers wait until the banks next exchange them.
  return orders.map(order => (order.service === 'ACH' ? payments.promise(order) : payments.pay(order)));
};

interface Deal {
  bank: Bank;
  approval: Approval;
  /** Whose money it is. */
  customer: Customer;
  /** Makes the payments that have no later day. `destination` replaces theirs: a deposit that was only now opened. */
  payNow: (destination?: string) => Payment[];
}

/** The details that `DEEDS` reads. */
type Details = KartablServices['PAY_LOAN'] &
  KartablServices['CREDIT_CARD_PAY_BILL'] &
  KartablServices['ISSUE_SAYAD_CHEQUE'];

/** What an operation does beside paying. One that is missing here only pays. */
const DEEDS: Partial<Record<Service, (detail: Details, deal: Deal) => Payment[]>> = {
  INAUGURATE_DEPOSIT: (_detail, {bank, customer, payNow}) => {
    const deposit = newDeposit(bank, customer, 'SHORT_ACCOUNT', branches[0]!);
    bank.ledger.open(customer, deposit);
    const payments = payNow(deposit.number);
    customer.deposits.push(deposit);
    return payments;
  },
  PAY_LOAN: ({loanNumber}, {customer, payNow}) => {
    const loan = customer.loans?.find(({number}) => number === loanNumber);
    if (!loan) throw new Refusal('invalid_loan_number_error');
    const payments = payNow();
    payments.forEach(({units}) => payBack(loan, units));
    return payments;
  },
  CREDIT_CARD_PAY_BILL: ({dossierNumber}, {customer, payNow}) => {
    const dossier = customer.creditDossiers?.find(({number}) => number === dossierNumber);
    if (!dossier) throw new Refusal('entity_not_found_error');
    const payments = payNow();
    payments.forEach(payment => payOff(dossier, payment));
    return payments;
  },
  ISSUE_SAYAD_CHEQUE: ({sayadId = '', dueDate, description = '', receivers = []}, deal) => {
    const {bank, approval, customer} = deal;
    const cheque = {sayadId, description, amount: amountOf(approval), reasonCode: 'RNPA'};
    bank.chequeRegister.issue(
      customer,
      {...cheque, dueDate: new Date(dueDate ?? approval.expires).toISOString()},
      receivers.map(({nationalId}) => ({personalityType: 'ACTUAL', nationalId})),
    );
    return [];
  },
};

/** Returns the number under which the customer finds the operation again. */
export const carryOut = (approval: Approval, bank: Bank): string => {
  const {id, service, source, shares} = approval;
  const customer = bank.ledger.get(source).holder!.customer;
  const payNow = (destination?: string) =>
    pay(
      approval,
      bank,
      shares
        .filter(({due}) => due === undefined)
        .map(share => ({...share, destination: destination ?? share.destination})),
    );
  const detail = approval.detail(({fa_ir}) => fa_ir) as Details;
  const payments = DEEDS[service]?.(detail, {bank, approval, customer, payNow}) ?? payNow();
  return payments[0]?.reference ?? String(id);
};

/** Makes the approved payments whose day has come. Each is tried once: if the money is missing, it isn't made. */
export const payWhatIsDue = (bank: Bank, now = Date.now()): void => {
  const isDue = ({due, isSettled}: Share) => due !== undefined && due <= now && !isSettled;
  for (const approval of bank.approvals.filter(({status}) => status === 'SUCCESSFUL'))
    for (const share of approval.shares.filter(isDue)) {
      share.isSettled = true;
      try {
        pay(approval, bank, [share]);
      } catch (refusal) {
        if (!(refusal instanceof Refusal)) throw refusal;
      }
    }
};
