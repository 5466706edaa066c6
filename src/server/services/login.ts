import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import type {LoginParams} from '../LoginParams';
import {Networking} from '../Networking';
import {get, getPlain, post, sessionHeaders, type Method} from '../operation';
import type {ServerAnswer} from '../ServerAnswer';
import type {TicketRequestData} from './tickets';

export {openSession as cardLogin} from '../sessionRenewal';

export type LoginBody =
  | {type: 'panWithNationalCode'; nationalCode: string; pan: string}
  | {type: string; username: string; password: string; channelKey?: string};

/** A login by user name and password; for the type "panWithNationalCode" by national code and card number. */
export const login = (
  first: string,
  second: string,
  type = 'usernamePassword',
  channelKey?: string,
): Promise<ServerAnswer<LoginParams>> => {
  const body: LoginBody =
    type === 'panWithNationalCode'
      ? {nationalCode: first, pan: second, type}
      : {username: first, password: second, type, channelKey};
  return Networking.post('login/signin', body, {});
};

/** The second step of a login: one of the two. */
export const twoFactorLogin = post<{ticket?: string; digitalSignature?: string}>(
  'login/signin/twoFactor',
  ({ticket, digitalSignature}) => ({constraints: {ticket, digitalSignature}}),
);

export const logout = (): Promise<ServerAnswer> => {
  const headers = sessionHeaders();
  GlobalStore.multiSet([
    {key: KEYS.SESSION_ID, value: null},
    {key: KEYS.IS_TEMPORARY_SESSION, value: false},
  ]);
  return Networking.get('logout', undefined, headers);
};

export interface ChannelInfo {
  /** The customer already has a password for the channel. */
  isPasswordAvailable: boolean;
  username?: string;
}

export const channelInfo = get<string, ChannelInfo>('customers/channelInfo', name => ({name}));

export const validateTicket = post<TicketRequestData & {ticket: string}>('customers/validateTicket', [
  'ticket',
  'serviceInfo',
]);

export const authenticate = post<{pan: string; pin: string; cvv2?: string; expireDate?: string}>(
  'card/authenticate',
  ({pan, pin, cvv2, expireDate}) => ({pan, pin, cvv2, expirationDate: expireDate}),
);

/** The terms of use, as HTML, in one piece or several; empty when there are none. */
export const agreement = getPlain<string | readonly string[]>('account/agreement');

export interface PasswordRules {
  minLength?: number;
  /** From 0 to 10; a password must be stronger. */
  minStrengthLength: number;
  isLowerCase?: boolean;
  isUpperCase?: boolean;
  isNumeric?: boolean;
  isNonAlphaNumeric?: boolean;
}

export const passwordStrength = <Scope, Args extends unknown[]>(
  channelName: string,
  action: 'CREATE' | 'RESET' | 'CHANGE' | 'CHANGE_SECOND',
  scope?: Scope,
  method?: NoInfer<Method<PasswordRules, Scope, Args>>,
  ...methodParams: Args
): Promise<ServerAnswer<PasswordRules>> =>
  Networking.get(
    'account/passwordStrength',
    {channelName, action},
    sessionHeaders(),
    scope,
    method,
    ...methodParams,
  );

export const create = post<{username: string; password: string; channelName: string}>('account/create', [
  'username',
  'password',
  'channelName',
]);

export const resetPassword = post<{password: string; channelName: string}>(
  'account/resetPassword',
  ({password, channelName}) => ({newPassword: password, channelName}),
);

export const changeUsername = post<{currentUserName: string; newUserName: string}>('account/changeUserName', [
  'currentUserName',
  'newUserName',
]);

interface PasswordChange {
  currentPassword: string;
  newPassword: string;
}

export const changeUserPassword = post<PasswordChange>('account/changePassword', [
  'currentPassword',
  'newPassword',
]);

export const changeUserSecondPassword = post<PasswordChange>('account/changeSecondPassword', [
  'currentPassword',
  'newPassword',
]);
