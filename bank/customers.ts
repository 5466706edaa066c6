import type {Card, Customer, Deposit} from './Customer';
import {createCustomers} from './data/customers';
import type {BankCodes} from './data/ownBanks';
import {Refusal} from './Refusal';
import {isSecret} from './secrets';
import type {Session} from './sessions';

export {demoCustomers} from './data/customers';

/** Everybody who banks here. */
export class Customers {
  readonly all: Customer[];

  constructor(codes: BankCodes) {
    this.all = createCustomers(codes);
  }

  find(username: string): Customer | undefined {
    return this.all.find(customer => customer.username === username);
  }

  /** The name under which `Lockout` counts wrong passwords. A new user name doesn't change it. */
  passwordOf(username: string): string {
    return `password of ${this.find(username)?.cif ?? `nobody, ${username}`}`;
  }

  /** The customer whose user name and password these are. */
  checkPassword(username: string, password: string): Customer | undefined {
    const customer = this.find(username);
    return customer?.password && isSecret(password, customer.password) ? customer : undefined;
  }

  /** The customer who makes a call in the session. */
  caller({username, applicant}: Session): Customer {
    const customer = username ? this.find(username) : applicant?.customer;
    if (!customer) throw new Refusal('session_expire_error', {status: 401});
    return customer;
  }

  ownerOfCard(pan: string): Customer | undefined {
    return this.all.find(({cards}) => cards.some(card => card.pan === pan));
  }

  findDeposit(isWanted: (deposit: Deposit) => boolean): Deposit | undefined {
    return this.all.flatMap(({deposits}) => deposits).find(isWanted);
  }

  findCard(pan: string): Card | undefined {
    return this.ownerOfCard(pan)?.cards.find(card => card.pan === pan);
  }
}
