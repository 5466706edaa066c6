import configuration from 'build/configuration';
import {readServerConfig} from '../../../core/configuration/readConfiguration';
import type {OtpType} from '../../../domain/otp/profiles';
import type {LoginParams} from '../../../server/LoginParams';
import {requireAnswer} from '../../../server/errors';
import {Services} from '../../../server/Services';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {oneOf} from '../../../util/readers';

/** A channel of the bank with whose user name and password a customer can activate a generator. */
export type Channel = NonNullable<LoginParams['channelKey']>;

export interface ActivationWays {
  /** The customer logs in to a channel. */
  byLogin: boolean;
  /** The customer scans a QR code from the bank. */
  byQr: boolean;
}

declare module '../../../store/GlobalStore' {
  interface GlobalState {
    otpAvailableChannels: Channel[];
    otpAvailableOtpTypes: OtpType[];
  }
}

/** What a customer who is logged in can activate a generator for, as the bank said last. */
export const availableTypes = (): OtpType[] => GlobalStore.get(KEYS.OTP_AVAILABLE_OTP_TYPES) ?? [];

const readChannel = oneOf<Channel>('mobile', 'internetBank');

/** Asks the bank how a generator can be activated now, and stores the settings that the next steps need. */
export const loadActivationWays = async (): Promise<ActivationWays> => {
  const {data} = await Services.getConfigList(configuration.APP_TYPE);
  const {selfActivation, qrActivation, ticketLength, ticketMethod, otpSmsPatterns} = requireAnswer(
    readServerConfig(data).otp,
  );
  const channels = selfActivation?.availableChannels.map(readChannel) ?? [];
  GlobalStore.multiSet([
    {key: KEYS.OTP_AVAILABLE_CHANNELS, value: channels.filter(channel => channel !== undefined)},
    {key: KEYS.OTP_AVAILABLE_OTP_TYPES, value: selfActivation?.availableOtpTypes as OtpType[] | undefined},
    {key: KEYS.OTP_ACTIVATION_CODES, value: {ticketLength, ticketMethod, otpSmsPatterns}},
  ]);
  return {byLogin: selfActivation?.enable === true, byQr: qrActivation?.enable === true};
};
