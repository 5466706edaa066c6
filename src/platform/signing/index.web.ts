import {browserDatabase, settled} from '../browserDatabase';
import {throughHost} from '../http/throughHost';
import {askForOwner} from './enrollmentPanel';
import {SigningSdkError, type SigningSdk} from './types';

/** The private key can be used but not exported. */
interface Certificate {
  phoneNumber: string;
  text: string;
  privateKey: CryptoKey;
}

const NAME = 'certificate';
const table = browserDatabase('signing', ['certificates']);

/** Loaded only when needed: few customers sign. */
const standardForms = () => import('./standardForms');

const getCertificate = async (): Promise<Certificate> => {
  const certificates = await table('certificates', 'readonly');
  const certificate = await settled<Certificate | undefined>(certificates.get(NAME));
  if (!certificate) throw new SigningSdkError('noCertificate');
  return certificate;
};

const requestCertificate = async (request: string): Promise<string> => {
  const answer = await fetch(throughHost('/signingAuthority/certificates'), {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify({request}),
  });
  if (!answer.ok) throw new SigningSdkError('serverError');
  return ((await answer.json()) as {certificate: string}).certificate;
};

const createCertificate = async (phoneNumber: string): Promise<void> => {
  const keys = await crypto.subtle.generateKey({name: 'ECDSA', namedCurve: 'P-256'}, false, ['sign']);
  const {createRequest} = await standardForms();
  const text = await requestCertificate(await createRequest(phoneNumber, keys));
  const certificate: Certificate = {phoneNumber, text, privateKey: keys.privateKey};
  await settled((await table('certificates', 'readwrite')).put(certificate, NAME));
};

const sign = async (text: string): Promise<string> => {
  const {text: certificate, privateKey} = await getCertificate();
  return (await standardForms()).createSignature(text, certificate, privateKey);
};

export const signingSdk: SigningSdk = {
  certificateIsExist: getCertificate,
  enroll: async () => {
    const owner = await askForOwner();
    if (typeof owner === 'string') return owner;
    await createCertificate(owner.phoneNumber);
    return 'enrolled';
  },
  getUser: getCertificate,
  sign,
  signPKCS7: sign,
  getPublicKey: async () => {
    const {text} = await getCertificate();
    return (await standardForms()).readPublicKey(text);
  },
  logOut: async () => {
    await settled((await table('certificates', 'readwrite')).delete(NAME));
  },
};
