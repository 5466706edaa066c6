import type {OtpType} from '../../../domain/otp/profiles';
import {requireAnswer} from '../../../server/errors';
import {Services} from '../../../server/Services';
import {readTokenContent, type OtpQrContent} from './qrContent';

/** Gives a customer who is logged in what a QR code would say, and has the code sent to them. */
export const requestToken = async (type: OtpType): Promise<OtpQrContent> => {
  const {data} = await Services.generateToken({otpTokenGenerationType: type});
  return {...requireAnswer(readTokenContent(data)), serviceChannelOtpType: type};
};
