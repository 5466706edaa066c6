import {Integer, Utf8String} from 'asn1js';
import {randomBytes, webcrypto} from 'node:crypto';
import {
  AttributeTypeAndValue,
  BasicConstraints,
  Certificate,
  CertificationRequest,
  ContentInfo,
  Extension,
  RelativeDistinguishedNames,
  SignedData,
  Time,
} from 'pkijs';

const OWN_NAME = 'Sandbox Signing Authority';
const LIFETIME = 365 * 24 * 3_600_000;
const COMMON_NAME = '2.5.4.3';
const BASIC_CONSTRAINTS = '2.5.29.19';

const nameOf = (text: string): RelativeDistinguishedNames =>
  new RelativeDistinguishedNames({
    typesAndValues: [new AttributeTypeAndValue({type: COMMON_NAME, value: new Utf8String({value: text})})],
  });

const commonNameOf = ({subject}: Pick<Certificate, 'subject'>): string | undefined => {
  const name = subject.typesAndValues.find(({type}) => type === COMMON_NAME)?.value;
  return name instanceof Utf8String ? name.getValue() : undefined;
};

const draftFor = (subject: string): Certificate =>
  new Certificate({
    version: 2,
    // The leading 1 keeps the number positive.
    serialNumber: new Integer({valueHex: new Uint8Array([1, ...randomBytes(15)])}),
    issuer: nameOf(OWN_NAME),
    subject: nameOf(subject),
    notBefore: new Time({value: new Date(Date.now() - 60_000)}),
    notAfter: new Time({value: new Date(Date.now() + LIFETIME)}),
  });

const createRoot = async () => {
  const keys = await webcrypto.subtle.generateKey({name: 'ECDSA', namedCurve: 'P-256'}, false, ['sign']);
  const certificate = draftFor(OWN_NAME);
  const parsedValue = new BasicConstraints({cA: true});
  const extnValue = parsedValue.toSchema().toBER();
  certificate.extensions = [
    new Extension({extnID: BASIC_CONSTRAINTS, critical: true, extnValue, parsedValue}),
  ];
  await certificate.subjectPublicKeyInfo.importKey(keys.publicKey);
  await certificate.sign(keys.privateKey, 'SHA-256');
  return {certificate, key: keys.privateKey};
};

/**
 * Issues certificates, and finds out who has signed a text. Requests (PKCS #10), certificates (X.509) and detached
 * signatures (PKCS #7) have their standard forms and travel as base64 text. The name in a certificate is its owner's
 * mobile number.
 */
export class CertificateAuthority {
  private readonly root = createRoot();
  /** The serial numbers of the certificates that are good. */
  private readonly valid = new Set<string>();

  /** Undefined when the request isn't signed with its own key. */
  async issue(request: string): Promise<string | undefined> {
    const asked = CertificationRequest.fromBER(Buffer.from(request, 'base64'));
    const name = commonNameOf(asked);
    if (!name || !(await asked.verify())) return undefined;
    const certificate = draftFor(name);
    certificate.subjectPublicKeyInfo = asked.subjectPublicKeyInfo;
    await certificate.sign((await this.root).key, 'SHA-256');
    this.valid.add(certificate.serialNumber.toString());
    return Buffer.from(certificate.toSchema().toBER()).toString('base64');
  }

  /** From now on no certificate is good that was issued before. */
  voidAll(): void {
    this.valid.clear();
  }

  /** The mobile number of who has signed the text; nothing when it isn't this text, or not with a good certificate. */
  async findSigner(signature: string, text: string): Promise<string | undefined> {
    const {certificate} = await this.root;
    try {
      const schema = ContentInfo.fromBER(Buffer.from(signature, 'base64')).content as unknown;
      const {signatureVerified, signerCertificate} = await new SignedData({schema}).verify({
        signer: 0,
        data: new TextEncoder().encode(text).buffer,
        trustedCerts: [certificate],
        checkChain: true,
        extendedMode: true,
      });
      const isGood = signatureVerified && this.valid.has(signerCertificate?.serialNumber.toString() ?? '');
      return isGood && signerCertificate ? commonNameOf(signerCertificate) : undefined;
    } catch {
      return undefined;
    }
  }
}
