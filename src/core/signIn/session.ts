import type {Credentials} from '../../domain/biometrics/credentials';
import type {LoginParams} from '../../server/LoginParams';
import {ServiceError} from '../../server/ServiceError';
import {Services} from '../../server/Services';
import {SessionManager} from '../../server/SessionManager';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {LOGIN_TYPES} from '../../store/constants/login';
import {clearUserDataFromGlobalStore} from '../../store/customerData';
import {GlobalStore} from '../../store/GlobalStore';
import {listOf, moment, number, oneOf, record, text} from '../../util/readers';
import {withoutUnseen} from '../../util/texts';
import {getCardSession} from '../configuration/anonymousSession';

export interface LoginRequest extends Credentials {
  type: string;
  channelKey?: LoginParams['channelKey'];
}

/** The bank has accepted the first step; nothing of it is in force yet. */
export interface AcceptedLogin {
  params: LoginParams;
  cookies: readonly string[];
}

/** Every screen shows something of it: what is of another kind than agreed is left out. */
export const readLoginParams = record<Omit<LoginParams, 'channelKey'>>(
  {},
  {
    username: text,
    fullName: text,
    gender: oneOf('MALE', 'FEMALE', 'LEGAL', 'PUBLIC'),
    cif: text,
    nationalCode: text,
    mobileNumber: text,
    lastLoginTime: value => moment(number(value) ?? value),
    constraints: listOf(oneOf('ticket', 'digitalSignature')),
    loginType: text,
  },
);

/** What a notice is about that tells of a name or password which may be valid already. The next login answers it. */
export const NEW_CREDENTIALS = 'newCredentials';

/** The customer has to begin anew. */
export const noSession = () => new ServiceError({data: {error: {key: KEYS.SESSION_EXPIRE_ERROR}}});

/** A one-time password is shown in groups of digits, and may be typed so. Any other may hold every character. */
const passwordOf = ({type, password}: LoginRequest): string =>
  type === LOGIN_TYPES.OTP ? withoutUnseen(password) : password;

/**
 * An answer that brings no session is a failure. One that doesn't name the customer, or the kind of login, is for
 * whoever was named, and for the kind that was asked for.
 */
export const signIn = async (request: LoginRequest): Promise<AcceptedLogin> => {
  const {data, headers} = await Services.login({...request, password: passwordOf(request)});
  const cookies = headers['set-cookie'];
  if (!cookies?.length) throw noSession();
  return {params: {username: request.username, loginType: request.type, ...readLoginParams(data)}, cookies};
};

/** From here on the customer counts as logged in. */
export const takeOver = async ({params, cookies}: AcceptedLogin): Promise<void> => {
  // First of all: no session without a customer takes the place of one with a customer.
  GlobalStore.set({key: KEYS.LOGIN_PARAMS, value: params});
  try {
    await SessionManager.setAndResetSession(cookies);
  } catch {
    throw noSession();
  }
};

/** Logs out, here and at the bank. Ends when there is a session without a customer, as before the login. */
export const endLogin = async ({cookies}: AcceptedLogin): Promise<void> => {
  clearUserDataFromGlobalStore();
  SessionManager.setSession(cookies.join(';'));
  Services.logout().catch(() => undefined);
  await getCardSession().catch(() => undefined);
};
