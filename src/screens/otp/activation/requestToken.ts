import type {OtpType} from '../../../domain/otp/profiles';
import {Services} from '../../../server/Services';
import type {OtpQrContent} from './qrContent';

/** Gives a customer who is logged in what a QR code would say, and has the code sent to them. */
export const requestToken = async (type: OtpType): Promise<OtpQrContent> => {
  const {data} = await Services.generateToken({otpTokenGenerationType: type});
  const {otpTokenGenerationType: serviceChannelOtpType, ...token} = data;
  return {...token, serviceChannelOtpType};
};
