import type {ChequeTransferResult, DigitalChequeStatus} from '../src/server/services/digitalCheques';
import type {ChequeSheetStatus} from '../src/server/services/cheques';
import type {Customer} from './Customer';
import type {Customers} from './customers';
import {foreigners} from './data/foreigners';
import {Refusal} from './Refusal';
import {join, type Words} from './words';

/** Somebody as a cheque names them: by one of the two numbers. */
export interface Person {
  personalityType: 'ACTUAL' | 'LEGAL' | 'SPECIAL';
  nationalId?: string;
  /** A foreigner's number, in place of `nationalId`. */
  pervasiveId?: string;
}

/** To whom a cheque is offered: it is theirs when all have accepted it. */
export interface Receiver extends Person {
  answer: 'NO_ACTION' | 'ACCEPTED' | 'REJECTED';
  answered?: number;
}

export interface RegisteredCheque {
  /** The 16 digits by which the whole country knows it. */
  sayadId: string;
  serialNumber: string;
  sourceIban: string;
  issuer: Customer;
  status: DigitalChequeStatus;
  /** In rials. */
  amount: number;
  dueDate: string;
  description: string;
  reasonCode: string;
  /** Whose it is: nobody's until the first receivers have accepted it. */
  holders: Person[];
  receivers: Receiver[];
}

type Issue = Pick<RegisteredCheque, 'sayadId' | 'amount' | 'dueDate' | 'description' | 'reasonCode'>;
type Outcome = Required<ChequeTransferResult>['chequeTransferResult'];

const ISSUABLE: readonly ChequeSheetStatus[] = ['USED', 'REGISTER'];

const isCustomer =
  ({nationalCode}: Customer) =>
  ({nationalId}: Person): boolean =>
    nationalId === nationalCode;

/** The country's register of cheques: who has issued each, whose it is, and who is asked to take it. */
export class ChequeRegister {
  readonly all: RegisteredCheque[] = [];

  constructor(private readonly customers: Customers) {}

  /** Undefined when nobody has this number. */
  nameOf({personalityType, nationalId, pervasiveId}: Person): Words | undefined {
    if (pervasiveId) return foreigners[pervasiveId];
    const customer = this.customers.all.find(({nationalCode}) => nationalCode === nationalId);
    const isLegal = customer?.gender === 'LEGAL';
    return customer && isLegal === (personalityType === 'LEGAL')
      ? join(customer.firstName, customer.lastName)
      : undefined;
  }

  find(sayadId: string): RegisteredCheque {
    const cheque = this.all.find(other => other.sayadId === sayadId);
    if (!cheque) throw new Refusal('invalid_sayad_code_error');
    return cheque;
  }

  isOfferedTo({receivers, status}: RegisteredCheque, customer: Customer): boolean {
    const isOffered = status === 'ISSUING_IS_WAITED' || status === 'TRANSFERING_IS_WAITED';
    return (
      isOffered && receivers.some(person => isCustomer(customer)(person) && person.answer === 'NO_ACTION')
    );
  }

  isHeldBy({holders}: RegisteredCheque, customer: Customer): boolean {
    return holders.some(isCustomer(customer));
  }

  issue(issuer: Customer, cheque: Issue, receivers: readonly Person[]): Outcome {
    const {depositNumber, sheets = []} =
      issuer.chequeBooks?.find(book => book.sheets.some(({sayadId}) => sayadId === cheque.sayadId)) ?? {};
    const sheet = sheets.find(({sayadId}) => sayadId === cheque.sayadId);
    if (!sheet) throw new Refusal('invalid_sayad_code_error');
    if (this.all.some(({sayadId}) => sayadId === sheet.sayadId)) throw new Refusal('duplicate_entity_error');
    if (!ISSUABLE.includes(sheet.status)) throw new Refusal('invalid_cheque_status_error');
    this.all.push({
      ...cheque,
      serialNumber: sheet.serialNumber,
      sourceIban: issuer.deposits.find(({number}) => number === depositNumber)!.iban.slice(2),
      issuer,
      status: 'ISSUING_IS_WAITED',
      holders: [],
      receivers: this.ask(receivers),
    });
    return 'REGISTERED_AND_WAITING';
  }

  /**
   * The cheque's holder may call this, and so may a receiver who hasn't answered yet: that accepts the cheque first.
   */
  transfer(customer: Customer, sayadId: string, receivers: readonly Person[]): Outcome {
    const cheque = this.find(sayadId);
    const asked = this.ask(receivers);
    if (this.isOfferedTo(cheque, customer)) this.answer(customer, sayadId, true);
    if (cheque.status !== 'ISSUED' || !this.isHeldBy(cheque, customer))
      throw new Refusal('invalid_cheque_status_error');
    Object.assign(cheque, {status: 'TRANSFERING_IS_WAITED', receivers: asked});
    return 'REGISTERED_AND_WAITING';
  }

  /** One rejection is enough: it cancels a new cheque, and gives a transferred one back to its holder. */
  answer(customer: Customer, sayadId: string, accepts: boolean): Outcome {
    const cheque = this.find(sayadId);
    if (!this.isOfferedTo(cheque, customer)) throw new Refusal('invalid_cheque_status_error');
    for (const receiver of cheque.receivers.filter(isCustomer(customer)))
      Object.assign(receiver, {answer: accepts ? 'ACCEPTED' : 'REJECTED', answered: Date.now()});
    if (!accepts) {
      cheque.status = cheque.status === 'ISSUING_IS_WAITED' ? 'CANCELED' : 'ISSUED';
      return 'CANCELED';
    }
    if (cheque.receivers.some(({answer}) => answer !== 'ACCEPTED')) return 'CONFIRMED_AND_WAITING';
    cheque.status = 'ISSUED';
    cheque.holders = cheque.receivers;
    return 'CONFIRMED_BY_ALL';
  }

  private ask(people: readonly Person[]): Receiver[] {
    if (people.some(person => !this.nameOf(person))) throw new Refusal('invalid_identification_code_error');
    return people.map(({personalityType, nationalId, pervasiveId}) => ({
      personalityType,
      nationalId,
      pervasiveId,
      answer: 'NO_ACTION',
    }));
  }
}
