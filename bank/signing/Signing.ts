import {randomUUID} from 'node:crypto';
import type {Customer} from '../Customer';
import {Refusal} from '../Refusal';
import type {Session} from '../sessions';
import {CertificateAuthority} from './CertificateAuthority';

interface Operation {
  /** "LOGIN", or what else the customer wants. */
  serviceName: string;
  serviceInfo?: object;
}

export interface SigningRequest {
  transactionId: string;
  rawData: string;
  /** The number of the customer who has to sign. */
  mobileNumber: string;
  status: 'PENDING' | 'ACCEPTED' | 'REJECTED';
}

/** What customers have to sign before the bank carries it out. */
export class Signing {
  readonly authority = new CertificateAuthority();
  /** Requests that were sent to a phone to be signed there. */
  readonly requests: SigningRequest[] = [];
  private readonly operations = new Map<string, Operation & {rawData: string}>();

  /** Returns the text to sign. It can be used once, in this session; a new one replaces it. */
  prepare({id}: Session, operation: Operation): string {
    const rawData = JSON.stringify({...operation, id: randomUUID(), time: new Date().toISOString()});
    this.operations.set(id, {...operation, rawData});
    return rawData;
  }

  /**
   * Checks the customer's signature under the text last prepared in this session, and returns the operation's details.
   */
  async use(
    {id}: Session,
    {mobileNumber}: Customer,
    serviceName: string,
    signature = '',
  ): Promise<object | undefined> {
    const operation = this.operations.get(id);
    this.operations.delete(id);
    if (operation?.serviceName !== serviceName) throw new Refusal('digital_signature_error');
    await this.check(signature, operation.rawData, mobileNumber);
    return operation.serviceInfo;
  }

  async check(signature: string, text: string, mobileNumber: string): Promise<void> {
    if ((await this.authority.findSigner(signature, text)) !== mobileNumber)
      throw new Refusal('digital_signature_error');
  }
}
