import type {AppConfig} from '../../server/services/configuration';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';

/** How the bank sends codes to somebody who activates a generator: its codes for logins and payments may differ. */
type ActivationCodes = Pick<AppConfig, 'ticketLength' | 'ticketMethod' | 'otpSmsPatterns'>;

declare module '../../store/GlobalStore' {
  interface GlobalState {
    otpActivationCodes: ActivationCodes;
  }
}

/** If the bank hasn't said how, they come as its codes for logins do. */
export const getActivationCodes = (): ActivationCodes =>
  GlobalStore.get(KEYS.OTP_ACTIVATION_CODES) ?? {
    ticketMethod: GlobalStore.get(KEYS.TICKET_METHOD) ?? undefined,
  };
