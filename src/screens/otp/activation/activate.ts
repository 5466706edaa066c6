import {createOtpGenerator} from '../../../domain/otp/generator';
import {addNewOtp} from '../../../domain/otp/profiles';
import {i18n} from '../../../i18n/i18n';
import {outcomeUnknownError, requireResult} from '../../../server/errors';
import {ExceptionMessageResolver} from '../../../server/ExceptionMessageResolver';
import {errorRecordOf, ServiceError} from '../../../server/ServiceError';
import {Services} from '../../../server/Services';
import type {OtpQrContent} from './qrContent';
import {number, record, text} from '../../../util/readers';
import {type ActivatedOtp} from '../../../server/services/otp';

const readActivated = record<ActivatedOtp>(
  {secretKey: text, otpLength: number, otpGenerationPeriod: number},
  {},
);

/** Resolves once the phone makes codes of this type. A secret that can't make any isn't stored. */
export const activate = async (content: OtpQrContent, verificationCode: string): Promise<void> => {
  const {cif, token, serviceChannelOtpType: otpType, title: otpTitle} = content;
  const {data} = await Services.activateOtp({cif, token, type: otpType, verificationCode});
  const {secretKey: encrypted, ...config} = requireResult(readActivated(data));
  try {
    const secretKey = await Services.decryptByECDH(encrypted);
    createOtpGenerator(secretKey, config);
    await addNewOtp({...config, cif, otpType, otpTitle, secretKey});
  } catch {
    // The bank has made the activation, but this phone has no use of it.
    throw outcomeUnknownError();
  }
};

/** How the customer gets another code depends on how the activation began: by a login or by a QR code. */
export const describeFailure = (error: unknown, selfActivation: boolean): string => {
  const way = selfActivation ? 'selfActivation' : 'qrActivation';
  const {key} = errorRecordOf(error);
  if (key === 'invalid_credential_error') return i18n(`otp.exceptions.invalid_credential_error.${way}`);
  // Of a code, "blocked" means that too many wrong ones were typed.
  if (key === 'block_user_error') return i18n(`otp.exceptions.tooManyWrongCodes.${way}`);
  // The secret was in the lost answer. Whatever the bank has done, only another activation helps.
  if (error instanceof ServiceError && error.isOutcomeUnknown)
    return i18n(`otp.exceptions.activationUnanswered.${way}`);
  return ExceptionMessageResolver.getMessage(error, 'otp.exceptions');
};
