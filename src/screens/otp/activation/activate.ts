import {createOtpGenerator} from '../../../domain/otp/generator';
import {addNewOtp} from '../../../domain/otp/profiles';
import {i18n} from '../../../i18n/i18n';
import {requireResult, unknownError} from '../../../server/errors';
import {ExceptionMessageResolver} from '../../../server/ExceptionMessageResolver';
import {errorRecordOf} from '../../../server/ServiceError';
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
  const {secretKey: encrypted, ...config} = await requireResult(readActivated(data));
  const secretKey = await Services.decryptByECDH(encrypted);
  try {
    createOtpGenerator(secretKey, config);
    await addNewOtp({...config, cif, otpType, otpTitle, secretKey});
  } catch {
    throw unknownError();
  }
};

/** The text about a wrong code depends on how the activation began: by a login or by a QR code. */
export const describeFailure = (error: unknown, selfActivation: boolean): string =>
  errorRecordOf(error).key === 'invalid_credential_error'
    ? i18n(`otp.exceptions.invalid_credential_error.${selfActivation ? 'selfActivation' : 'qrActivation'}`)
    : ExceptionMessageResolver.getMessage(error, 'otp.exceptions');
