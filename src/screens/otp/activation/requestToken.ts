import type {OtpType} from '../../../domain/otp/profiles';
import {requireAnswer} from '../../../server/errors';
import {Services} from '../../../server/Services';
import {proveOwner} from '../proveOwner';
import {readTokenContent, type OtpQrContent} from './qrContent';

/** For a customer who is logged in: the bank answers what a QR code would hold, and sends the code by SMS. */
export const requestToken = async (type: OtpType): Promise<OtpQrContent> => {
  const {data} = await Services.generateToken({otpTokenGenerationType: type});
  const {otpTokenGenerationType = type, ...content} = requireAnswer(readTokenContent(data));
  return {...content, serviceChannelOtpType: otpTokenGenerationType};
};

/** The first request of an activation. Later ones come from whoever reads the customer's SMS. */
export const beginActivation = async (type: OtpType): Promise<OtpQrContent> => {
  await proveOwner();
  return requestToken(type);
};
