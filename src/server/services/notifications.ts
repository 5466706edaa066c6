import {change, safeToRepeat, readByGet} from '../operation';

/**
 * The bank sends push messages to the phone with this token. These requests must end even after a logout
 * (`outlivesLogin`): the token of the next customer waits for them.
 */
export const registerMobileBankToken = safeToRepeat<{token: string; topics: readonly string[]}>(
  'notification/mobileBank/registerToken',
  ['token', 'topics'],
  {outlivesLogin: true},
);

/** Replaces a push token that the bank knows. */
export const refreshMobileBankToken = safeToRepeat<{
  newToken: string;
  oldToken: string;
  topics: readonly string[];
}>('notification/mobileBank/refreshToken', ['newToken', 'oldToken', 'topics'], {outlivesLogin: true});

export const unregisterMobileBankToken = safeToRepeat<{token: string}>(
  'notification/mobileBank/unregisterToken',
  ['token'],
  {outlivesLogin: true},
);

/** The subscription to an SMS message for each transaction. */
export interface MessagingSubscription {
  isPremium: boolean;
  membershipExpirationDate?: string | number;
  contactMedias?: {mediaAddress: string};
  activateCommissionInfo?: {amount: number; currency: string; premiumActivationPeriod?: number | string};
}

export const getMessagingSubscriptionInfo = readByGet<void, {responseData?: MessagingSubscription}>(
  'notification/mobileBank/getMessagingSubscriptionInfo',
);

export const activateMessagingSubscription = change<{commissionDepositNumber: string}>(
  'notification/mobileBank/activateMessagingSubscription',
  ['commissionDepositNumber'],
);
