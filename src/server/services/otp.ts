import type {OTP} from '../../store/constants/login';
import {change, changeWithResult, readByPost, type Operation} from '../operation';
import {getCipherMessage, getPublicKey} from './keyAgreement';

export {decryptByECDH, encryptByECDH, getCipherMessage, getPublicKey} from './keyAgreement';

/** The app for one-time passwords may have no valid session yet: then the request is sent again in a new one. */
const WITHOUT_LOGIN = {isRepeatable: true};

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
export const generateToken = readByPost<{otpTokenGenerationType: OtpType}, OtpToken>('otp/generateToken', [
  'otpTokenGenerationType',
]);

interface OtpActivation {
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

const activate = changeWithResult<
  {username: string; type: OtpType; publicKey: string; cipherMessage: string},
  ActivatedOtp
>('otp/activate', ['username', 'type', 'publicKey', 'cipherMessage'], WITHOUT_LOGIN);

/** The token and the code that the customer typed leave the device encrypted only. */
export const activateOtp: Operation<OtpActivation, ActivatedOtp> = async ({
  cif,
  type,
  token,
  verificationCode,
}) => {
  const publicKey = await getPublicKey();
  return activate({
    username: cif,
    type,
    publicKey,
    cipherMessage: await getCipherMessage(token, verificationCode),
  });
};

interface OtpPinRemoval {
  nationalCode: string;
  /** Made by `encryptByECDH`. */
  cipheredPin: string;
  publicKey: string;
  otpDataList: {type: OtpType; password: string}[];
}

export interface OtpPinRemovalResult {
  cif?: string;
  removeResults: {otpType: OtpType; removeStatus: 'SUCCESS' | 'INVALID_OTP'}[];
}

export const removeOtpPin = changeWithResult<OtpPinRemoval, OtpPinRemovalResult>(
  'otp/removeOtpPin',
  ['nationalCode', 'cipheredPin', 'publicKey', 'otpDataList'],
  WITHOUT_LOGIN,
);

interface CardOtpStatus {
  pan: string;
  cardOtpStatusType: 'ACTIVE' | 'INACTIVE';
  /** Whose codes are meant: those for its first password or, by default, for its second one. */
  otpType?: OtpType;
}

/** Switches one-time passwords on or off for a card. */
export const changeCardOtpStatus = change<CardOtpStatus>(
  ({otpType}) =>
    otpType === 'CARD_FIRST_PASSWORD' ? 'card/changeCardOtpStatus' : 'card/changeCardSecondOtpStatus',
  ['pan', 'cardOtpStatusType'],
);
