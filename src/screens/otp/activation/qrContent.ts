import type {OtpType} from '../../../domain/otp/profiles';
import {count, record, text} from '../../../util/readers';

/** What begins an activation: the bank shows it as a QR code, or gives it to a customer who is logged in. */
export interface OtpQrContent {
  cif: string;
  token: string;
  /** The digits of the code that comes by SMS. */
  verificationCodeLength: number;
  serviceChannelOtpType: OtpType;
  title?: string;
}

/** Some QR codes name only the kind of password; then the customer chooses which of the card's it is. */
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

/** The same from the bank's answer, which doesn't repeat the kind. */
export const readTokenContent = record<Omit<OtpQrContent, 'serviceChannelOtpType'>>(
  {cif: text, token: text, verificationCodeLength: count},
  {title: text},
);

/** Some are a record, others the text of one. */
const parse = (code: string): unknown => {
  const value: unknown = JSON.parse(code);
  return typeof value === 'string' ? JSON.parse(value) : value;
};

type QrReading = AnyQrContent | 'unreadable' | 'ofAnotherKind';

/** What a QR code says. */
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
