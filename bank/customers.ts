import type {CardSecrets} from '../src/server/services/cards';
import {printedExpiry} from './cardExpiry';
import type {Card, Customer} from './Customer';
import {Refusal} from './Refusal';
import {isSecret} from './secrets';
import type {Session} from './sessions';

import {createCustomers} from './data/customers';

export {demoCustomers} from './data/customers';

/** Everybody who banks here. */
export class Customers {
  readonly all: Customer[] = createCustomers();

  find(username: string): Customer | undefined {
    return this.all.find(customer => customer.username === username);
  }

  /** The customer whose user name and password these are. */
  checkPassword(username: string, password: string): Customer | undefined {
    const customer = this.find(username);
    return customer?.password && isSecret(password, customer.password) ? customer : undefined;
  }

  /** The customer who makes a call. */
  caller({session}: {session: Session}): Customer {
    const {username, applicant} = session;
    const customer = username ? this.find(username) : applicant?.customer;
    if (!customer) throw new Refusal('session_expire_error', {status: 401});
    return customer;
  }

  ownerOfDeposit(number: string): Customer | undefined {
    return this.all.find(({deposits}) => deposits.some(deposit => deposit.number === number));
  }

  ownerOfCard(pan: string): Customer | undefined {
    return this.all.find(({cards}) => cards.some(card => card.pan === pan));
  }

  /** The card that somebody shows to own by its secrets. CVV2 and expiry must be right where they are given. */
  cardBySecrets({pan, pin, cvv2, expirationDate}: CardSecrets): Card | undefined {
    const card = this.ownerOfCard(pan)?.cards.find(other => other.pan === pan);
    const isRight =
      card &&
      (cvv2 === undefined || cvv2 === card.cvv2) &&
      (expirationDate === undefined || expirationDate === printedExpiry(card.expires)) &&
      isSecret(pin, card.pin);
    return isRight ? card : undefined;
  }
}
