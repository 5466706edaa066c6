import {Utf8String} from 'asn1js';
import {
  AttributeTypeAndValue,
  Certificate,
  CertificationRequest,
  ContentInfo,
  EncapsulatedContentInfo,
  IssuerAndSerialNumber,
  SignedData,
  SignerInfo,
} from 'pkijs';

/*
 * What the browser's form of the component exchanges with the bank, each as base64 text: a request for a certificate
 * (PKCS #10) that names the customer's mobile number, the certificate (X.509), and signatures (PKCS #7) that hold the
 * certificate but not the text, which the bank has.
 */

const COMMON_NAME = '2.5.4.3';

const readCertificate = (text: string): Certificate =>
  Certificate.fromBER(Uint8Array.from(atob(text), character => character.charCodeAt(0)));

export const createRequest = async (
  name: string,
  {publicKey, privateKey}: CryptoKeyPair,
): Promise<string> => {
  const request = new CertificationRequest();
  request.subject.typesAndValues = [
    new AttributeTypeAndValue({type: COMMON_NAME, value: new Utf8String({value: name})}),
  ];
  await request.subjectPublicKeyInfo.importKey(publicKey);
  await request.sign(privateKey, 'SHA-256');
  return request.toString('base64');
};

export const createSignature = async (
  text: string,
  certificateText: string,
  privateKey: CryptoKey,
): Promise<string> => {
  const certificate = readCertificate(certificateText);
  const {issuer, serialNumber} = certificate;
  const signed = new SignedData({
    version: 1,
    encapContentInfo: new EncapsulatedContentInfo({eContentType: ContentInfo.DATA}),
    signerInfos: [new SignerInfo({version: 1, sid: new IssuerAndSerialNumber({issuer, serialNumber})})],
    certificates: [certificate],
  });
  await signed.sign(privateKey, 0, 'SHA-256', new TextEncoder().encode(text));
  const content = signed.toSchema(true) as unknown;
  return new ContentInfo({contentType: ContentInfo.SIGNED_DATA, content}).toString('base64');
};

export const readPublicKey = (certificate: string): string =>
  readCertificate(certificate).subjectPublicKeyInfo.toString('base64');
