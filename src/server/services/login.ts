import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import type {LoginParams} from '../LoginParams';
import {exchangeJson} from '../exchange';
import {change, safeToRepeat, readByGet, readByPost} from '../operation';
import type {ServerAnswer} from '../ServerAnswer';
import {SessionManager} from '../SessionManager';
import type {TicketRequestData} from './tickets';

export {openSession as cardLogin} from '../expiredSession';

export type LoginRequest =
  | {type: 'panWithNationalCode'; nationalCode: string; pan: string}
  /** The type is "usernamePassword" unless it is given. */
  | {type?: string; username: string; password: string; channelKey?: string};

/** Begins a new session, so it is sent without the old one. */
export const login = readByPost<LoginRequest, LoginParams>(
  'login/signin',
  request => ({type: 'usernamePassword', ...request}),
  {headers: {Cookie: undefined}},
);

/** The second step of a login: one of the two. */
export const twoFactorLogin = safeToRepeat<{ticket?: string; digitalSignature?: string}>(
  'login/signin/twoFactor',
  ({ticket, digitalSignature}) => ({constraints: {ticket, digitalSignature}}),
);

/** Ends the session here at once and, in a request of its own that no session is renewed for, at the bank. */
export const logout = (): Promise<ServerAnswer> => {
  const Cookie = SessionManager.getSession();
  GlobalStore.multiSet([
    {key: KEYS.SESSION_ID, value: null},
    {key: KEYS.IS_TEMPORARY_SESSION, value: false},
  ]);
  return exchangeJson({method: 'GET', path: 'logout', headers: {Cookie}});
};

export interface ChannelInfo {
  /** The customer already has a password for the channel. */
  isPasswordAvailable: boolean;
  username?: string;
}

export const channelInfo = readByGet<string, ChannelInfo>('customers/channelInfo', name => ({name}));

export const validateTicket = safeToRepeat<TicketRequestData & {ticket: string}>('customers/validateTicket', [
  'ticket',
  'serviceInfo',
]);

export const authenticate = safeToRepeat<{pan: string; pin: string; cvv2?: string; expireDate?: string}>(
  'card/authenticate',
  ({pan, pin, cvv2, expireDate}) => ({pan, pin, cvv2, expirationDate: expireDate}),
);

/** The terms of use, as HTML, in one piece or several; empty when there are none. */
export const agreement = readByGet<void, string | readonly string[]>('account/agreement', undefined, {
  asksForText: true,
  isAnswer: data => typeof data === 'string' || Array.isArray(data),
  mayBeEmpty: true,
});

export interface PasswordRules {
  minLength?: number;
  /** From 0 to 10; a password must be stronger. */
  minStrengthLength: number;
  isLowerCase?: boolean;
  isUpperCase?: boolean;
  isNumeric?: boolean;
  isNonAlphaNumeric?: boolean;
}

export const passwordStrength = readByGet<
  {channelName: string; action: 'CREATE' | 'RESET' | 'CHANGE' | 'CHANGE_SECOND'},
  PasswordRules
>('account/passwordStrength', ['channelName', 'action']);

export const create = change<{username: string; password: string; channelName: string}>('account/create', [
  'username',
  'password',
  'channelName',
]);

export const resetPassword = change<{password: string; channelName: string}>(
  'account/resetPassword',
  ({password, channelName}) => ({newPassword: password, channelName}),
);

export const changeUsername = change<{currentUserName: string; newUserName: string}>(
  'account/changeUserName',
  ['currentUserName', 'newUserName'],
);

interface PasswordChange {
  currentPassword: string;
  newPassword: string;
}

export const changeUserPassword = change<PasswordChange>('account/changePassword', [
  'currentPassword',
  'newPassword',
]);

export const changeUserSecondPassword = change<PasswordChange>('account/changeSecondPassword', [
  'currentPassword',
  'newPassword',
]);
