import type {OtpType} from '../../../domain/otp/profiles';
import {code, count, record, text} from '../../../util/readers';

/** Starts an activation. It comes from a QR code or, for a customer who is logged in, from the bank's answer. */
export interface OtpQrContent {
  cif: string;
  token: string;
  /** Number of digits of the code that comes by SMS. */
  verificationCodeLength: number;
  serviceChannelOtpType: OtpType;
  title?: string;
}

/** Some QR codes don't say which of a card's passwords they are for; the customer chooses it then. */
export type AnyQrContent = Omit<OtpQrContent, 'serviceChannelOtpType'> &
  Partial<Pick<OtpQrContent, 'serviceChannelOtpType'>>;

interface Written extends Omit<AnyQrContent, 'serviceChannelOtpType'> {
  serviceChannelOtpType?: string;
  channelNameInAAServer?: string;
}

const readWritten = record<Written>(
  {cif: text, token: text, verificationCodeLength: count},
  {serviceChannelOtpType: text, channelNameInAAServer: text, title: text},
);

/** Reads the same content from the bank's answer, in which the type has another name. */
export const readTokenContent = record<
  Omit<OtpQrContent, 'serviceChannelOtpType'> & {otpTokenGenerationType?: OtpType}
>(
  {cif: text, token: text, verificationCodeLength: count},
  {otpTokenGenerationType: code<OtpType>(), title: text},
);

/** Some codes hold an object as JSON, others a JSON string that contains it. */
const parse = (code: string): unknown => {
  const value: unknown = JSON.parse(code);
  return typeof value === 'string' ? JSON.parse(value) : value;
};

type QrReading = AnyQrContent | 'unreadable' | 'ofAnotherKind';

export const readQrContent = (code: string): QrReading => {
  let value: unknown;
  try {
    value = parse(code);
  } catch {
    return 'unreadable';
  }
  if (value === null) return 'unreadable';
  const written = readWritten(value);
  if (!written) return 'ofAnotherKind';
  const {serviceChannelOtpType, channelNameInAAServer, ...content} = written;
  if (serviceChannelOtpType) return {...content, serviceChannelOtpType: serviceChannelOtpType as OtpType};
  if (!channelNameInAAServer) return 'ofAnotherKind';
  return channelNameInAAServer === 'MODERN'
    ? {...content, serviceChannelOtpType: 'MODERN_FIRST_PASSWORD'}
    : content;
};
