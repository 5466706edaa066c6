import type {Credentials} from '../../domain/biometrics/credentials';
import type {LoginParams} from '../../server/LoginParams';
import {ServiceError} from '../../server/ServiceError';
import {Services} from '../../server/Services';
import {SessionManager} from '../../server/SessionManager';
import {ERRORS} from '../../store/constants/app';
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

/** The bank's answer to the first step, before `takeOver` applies it. */
export interface AcceptedLogin {
  params: LoginParams;
  cookies: readonly string[];
}

/** Leaves out values of the wrong type: screens use these fields without checking them. */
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
    // A single one may come without a list.
    constraints: value => listOf(oneOf('ticket', 'digitalSignature'))(text(value) ? [value] : value),
    loginType: text,
  },
);

/**
 * The `about` of notices which say that a new user name or password may already be valid. The next login removes them.
 */
export const NEW_CREDENTIALS = 'newCredentials';

/** The `about` of notices which say that the customer needs a new certificate to log in. */
export const NEW_CERTIFICATE = 'newCertificate';

const loginError = (key: string) => new ServiceError({data: {error: {key}}});

/** The error after which the customer must log in again. */
export const noSession = () => loginError(KEYS.SESSION_EXPIRE_ERROR);

/** The error for a login that isn't that of the expected customer. */
export const wrongCustomer = () => loginError(ERRORS.INVALID_CREDENTIAL_ERROR);

/**
 * One-time passwords are shown in groups of digits, so blanks in them are removed. Other passwords are sent as typed.
 */
const passwordOf = ({type, password}: LoginRequest): string =>
  type === LOGIN_TYPES.OTP ? withoutUnseen(password) : password;

/**
 * Sends the first step of a login. Fails if the answer has no session. If the answer lacks the user name or the login
 * type, those of the request are used.
 */
export const signIn = async (request: LoginRequest): Promise<AcceptedLogin> => {
  const {data, headers} = await Services.login({...request, password: passwordOf(request)});
  const cookies = headers['set-cookie'];
  if (!cookies?.length) throw noSession();
  return {params: {username: request.username, loginType: request.type, ...readLoginParams(data)}, cookies};
};

/** From here on the customer counts as logged in. */
export const takeOver = async ({params, cookies}: AcceptedLogin): Promise<void> => {
  // Do this first: once a customer is logged in, no anonymous session can replace theirs.
  GlobalStore.set({key: KEYS.LOGIN_PARAMS, value: params});
  try {
    await SessionManager.setAndResetSession(cookies);
  } catch {
    throw noSession();
  }
};

/**
 * For a customer who stops at the second step: logs them out again, and opens an anonymous session as before the login.
 */
export const cancelLogin = async ({cookies}: AcceptedLogin): Promise<void> => {
  clearUserDataFromGlobalStore();
  SessionManager.setSession(cookies.join(';'));
  Services.logout().catch(() => undefined);
  await getCardSession().catch(() => undefined);
};
