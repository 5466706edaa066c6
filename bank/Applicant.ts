import type {Customer, Login} from './Customer';
import {channels, MOBILE_BANK} from './data/channels';
import {Refusal} from './Refusal';

type Proof = 'ticket' | 'card';

/** A customer who wants a login to a channel of the bank, and has to prove who they are. */
export class Applicant {
  private readonly proofs = new Set<Proof>();

  constructor(readonly customer: Customer) {}

  prove(proof: Proof): void {
    this.proofs.add(proof);
  }

  demand(...proofs: Proof[]): void {
    if (!proofs.every(proof => this.proofs.has(proof))) throw new Refusal('illegal_request_error');
  }

  loginTo(channel: string): Login | undefined {
    if (!channels.some(({name}) => name === channel)) throw new Refusal('invalid_channels_error');
    const {username, password, otherLogins} = this.customer;
    if (channel !== MOBILE_BANK) return otherLogins?.[channel];
    return username !== undefined && password ? {username, password} : undefined;
  }

  /** Uses up the proofs: another login needs new ones. */
  takeLogin(channel: string, login: Login): void {
    this.proofs.clear();
    if (channel === MOBILE_BANK) Object.assign(this.customer, login);
    else this.customer.otherLogins = {...this.customer.otherLogins, [channel]: login};
  }
}
