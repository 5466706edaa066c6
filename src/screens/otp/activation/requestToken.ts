import type {OtpType} from '../../../domain/otp/profiles';
import {requireAnswer} from '../../../server/errors';
import {Services} from '../../../server/Services';
import {readTokenContent, type OtpQrContent} from './qrContent';

/**
 * Starts an activation for a customer who is logged in: the bank answers what a QR code would hold, and sends the code.
 */
export const requestToken = async (type: OtpType): Promise<OtpQrContent> => {
  const {data} = await Services.generateToken({otpTokenGenerationType: type});
  return {...requireAnswer(readTokenContent(data)), serviceChannelOtpType: type};
};
