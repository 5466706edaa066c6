import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import {Refusal, route} from '../route';

const operation = z.strictObject({
  serviceName: z.string(),
  serviceInfo: z.record(z.string(), z.unknown()).optional(),
});

const answer = z.strictObject({
  transactionId: z.string(),
  signature: z.string(),
  status: z.enum(['ACCEPTED', 'REJECTED']),
});

export const digitalSignatureRoutes = [
  // Called by the phone's signing component, not by the app. It has no session and has checked its user by itself.
  route(
    'open',
    'post',
    'signingAuthority/certificates',
    z.strictObject({request: z.string()}),
    async ({bank, fields}): Promise<{certificate: string}> => {
      const certificate = await bank.signing.authority.issue(fields.request);
      if (!certificate) throw new Refusal('illegal_request_error');
      return {certificate};
    },
  ),
  route(
    'session',
    'post',
    'digitalSignature/generateRawData',
    operation,
    ({bank, session, fields}): AnswerOf<'generateDigitalSignatureRawData'> => {
      // Refuses a session without a customer. A login that still has to be signed counts as one with a customer.
      bank.customers.caller(session);
      return {digitalSignatureInfo: {rawData: bank.signing.prepare(session, fields)}};
    },
  ),
  route('session', 'post', 'digitalSignature/confirm', answer, async ({bank, fields}): Promise<void> => {
    const {transactionId, signature, status} = fields;
    const asked = bank.signing.requests.find(request => request.transactionId === transactionId);
    if (asked?.status !== 'PENDING') throw new Refusal('entity_not_found_error');
    await bank.signing.check(signature, asked.rawData, asked.mobileNumber);
    asked.status = status;
  }),
];
