import configuration from 'build/configuration';
import {readServerConfig} from '../../../core/configuration/bankValues';
import type {OtpType} from '../../../domain/otp/profiles';
import type {LoginParams} from '../../../server/LoginParams';
import {Services} from '../../../server/Services';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {oneOf} from '../../../util/readers';

/** Another way into the bank, by whose user name and password a customer activates a generator. */
export type Channel = NonNullable<LoginParams['channelKey']>;

export interface ActivationWays {
  /** The customer logs in to a channel. */
  byLogin: boolean;
  /** The customer scans what the bank shows them. */
  byQr: boolean;
}

declare module '../../../store/GlobalStore' {
  interface GlobalState {
    otpAvailableChannels: Channel[];
    otpAvailableOtpTypes: OtpType[];
  }
}

const readChannel = oneOf<Channel>('mobile', 'internetBank');

/** How the bank lets its customers activate a generator now; what else it says of that is kept for the next steps. */
export const loadActivationWays = async (): Promise<ActivationWays> => {
  const {data} = await Services.getConfigList(configuration.APP_TYPE);
  const {selfActivation, qrActivation, ...otp} = readServerConfig(data).otp ?? {};
  const channels = selfActivation?.availableChannels.map(readChannel) ?? [];
  GlobalStore.multiSet([
    {key: KEYS.OTP_AVAILABLE_CHANNELS, value: channels.filter(channel => channel !== undefined)},
    {key: KEYS.OTP_AVAILABLE_OTP_TYPES, value: selfActivation?.availableOtpTypes as OtpType[] | undefined},
    {key: KEYS.TICKET_LENGTH, value: otp.ticketLength},
    {key: KEYS.TICKET_METHOD, value: otp.ticketMethod},
    {key: KEYS.OTP_SMS_PATTERNS_LIST, value: otp.otpSmsPatterns},
  ]);
  return {byLogin: selfActivation?.enable === true, byQr: qrActivation?.enable === true};
};
