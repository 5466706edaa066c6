import type {OTP} from '../../store/constants/login';
import {Networking} from '../Networking';
import {post, sessionHeaders, type Method} from '../operation';
import type {ServerAnswer} from '../ServerAnswer';
import {getCipherMessage, getPublicKey} from './keyAgreement';

export {decryptByECDH, encryptByECDH, getCipherMessage, getPublicKey} from './keyAgreement';

/** What a generator of one-time passwords makes codes for. */
export type OtpType = (typeof OTP.TYPES)[keyof typeof OTP.TYPES];

export interface OtpToken {
  cif: string;
  token: string;
  /** How long the code is that the bank has sent by SMS. */
  verificationCodeLength: number;
  otpTokenGenerationType: OtpType;
}

/** Begins an activation. */
export const generateToken = post<{otpTokenGenerationType: OtpType}, OtpToken>('otp/generateToken', [
  'otpTokenGenerationType',
]);

export interface OtpActivation {
  cif: string;
  type: OtpType;
  token: string;
  verificationCode: string;
}

export interface ActivatedOtp {
  /** Encrypted for this device. */
  secretKey: string;
  otpLength: number;
  /** In milliseconds. */
  otpGenerationPeriod: number;
}

/** The token and the code that the customer typed leave the device encrypted only. */
export const activateOtp = async <Scope, Args extends unknown[]>(
  {cif, type, token, verificationCode}: OtpActivation,
  scope?: Scope,
  method?: NoInfer<Method<ActivatedOtp, Scope, Args>>,
  ...methodParams: Args
): Promise<ServerAnswer<ActivatedOtp>> => {
  const publicKey = await getPublicKey();
  const cipherMessage = await getCipherMessage(token, verificationCode);
  const body = {username: cif, type, publicKey, cipherMessage};
  return Networking.post('otp/activate', body, sessionHeaders(), scope, method, ...methodParams);
};

export interface OtpPinRemoval {
  nationalCode: string;
  /** Made by `encryptByECDH`. */
  cipheredPin: string;
  publicKey: string;
  otpDataList: {type: OtpType; password: string}[];
}

export interface OtpPinRemovalResult {
  cif: string;
  removeResults: {otpType: OtpType; removeStatus: 'SUCCESS' | 'INVALID_OTP'}[];
}

export const removeOtpPin = post<OtpPinRemoval, OtpPinRemovalResult>('otp/removeOtpPin', [
  'nationalCode',
  'cipheredPin',
  'publicKey',
  'otpDataList',
]);

interface CardOtpStatus {
  pan: string;
  cardOtpStatusType: 'ACTIVE' | 'INACTIVE';
}

/** Switches one-time passwords on or off for a card: its first password or, by default, its second one. */
export const changeCardOtpStatus = <Scope, Args extends unknown[]>(
  {pan, cardOtpStatusType}: CardOtpStatus,
  otpType?: OtpType,
  scope?: Scope,
  method?: NoInfer<Method<unknown, Scope, Args>>,
  ...methodParams: Args
): Promise<ServerAnswer> =>
  Networking.post(
    otpType === 'CARD_FIRST_PASSWORD' ? 'card/changeCardOtpStatus' : 'card/changeCardSecondOtpStatus',
    {pan, cardOtpStatusType},
    sessionHeaders(),
    scope,
    method,
    ...methodParams,
  );
