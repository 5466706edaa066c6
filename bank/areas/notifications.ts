/*
 * Keeps the push tokens of the customers' phones and sells the yearly subscription to transaction
 * messages. The token routes share one map in the bank, from a token to the customer's `cif` and
 * topics. Registering needs a logged-in customer, while refreshing and unregistering work from the
 * token alone. The subscription is a single moment on the customer: activating it moves that
 * moment, and the info route compares it with the clock.
 */
import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import {DAY} from '../days';
import {toAmount} from '../money';
import {nothing, Refusal, route} from '../route';
import {findOwnDeposit} from '../transfers/parties';
import {join, spoken, words} from '../words';

/** What a year of messages costs, in rials. */
const SMS_FEE = 250_000;
/**
 * In milliseconds, like the clock readings it is added to. Leap years are not considered.
 */
const YEAR = 365 * DAY;
const smsTitle = words('پیامک تراکنش‌ها فعال شد', 'Transaction messages are active');

const token = z.string().min(1);
const topics = z.array(z.string());

export const notificationRoutes = [
  route(
    'customer',
    'post',
    'notification/mobileBank/registerToken',
    z.strictObject({token, topics}),
    ({bank, customer: {cif}, fields}): void => {
      // Keyed by the token, so registering the same token again replaces its owner and topics.
      bank.pushTokens.set(fields.token, {cif, topics: fields.topics});
    },
  ),
  // Needs no login: only the customer's phone knows the old token.
  route(
    'session',
    'post',
    'notification/mobileBank/refreshToken',
    z.strictObject({newToken: token, oldToken: token, topics}),
    ({bank, fields}): void => {
      // The old entry supplies the `cif`, since the request itself doesn't say whose phone it is.
      const known = bank.pushTokens.get(fields.oldToken);
      if (!known) throw new Refusal('invalid_push_token_error');
      // Deleting must come before setting. If the phone sends the same token as old and new, the
      // reverse order would remove the entry just written.
      bank.pushTokens.delete(fields.oldToken);
      bank.pushTokens.set(fields.newToken, {...known, topics: fields.topics});
    },
  ),
  route(
    'session',
    'post',
    'notification/mobileBank/unregisterToken',
    z.strictObject({token}),
    ({bank, fields}): void => void bank.pushTokens.delete(fields.token),
  ),
  route(
    'customer',
    'get',
    'notification/mobileBank/getMessagingSubscriptionInfo',
    nothing,
    (call): AnswerOf<'getMessagingSubscriptionInfo'> => {
      // A customer who has never subscribed gets 0, which lies before any current time and so
      // reads as not premium.
      const {mobileNumber, transactionSmsUntil = 0} = call.customer;
      return {
        responseData: {
          isPremium: transactionSmsUntil > Date.now(),
          membershipExpirationDate: transactionSmsUntil,
          contactMedias: {mediaAddress: mobileNumber.replace(/^98/, '0')},
          activateCommissionInfo: {amount: toAmount(SMS_FEE, 'IRR'), currency: 'IRR'},
        },
      };
    },
  ),
  route(
    'customer',
    'post',
    'notification/mobileBank/activateMessagingSubscription',
    z.strictObject({commissionDepositNumber: z.string()}),
    (call): void => {
      const {bank, fields, customer, request} = call;
      // The fee is taken from one of the caller's own deposits, looked up by the number sent.
      const {account: from} = findOwnDeposit(call, fields.commissionDepositNumber);
      const text = {title: smsTitle, description: join(customer.mobileNumber)};
      // Booked before the subscription is extended, so that a booking that throws leaves the
      // customer without the new period and without a message.
      bank.ledger.book({from, to: bank.ledger.own.fees.IRR, units: SMS_FEE, text});
      // The year runs from now and replaces the earlier end; whatever was left of a running
      // subscription is not added.
      customer.transactionSmsUntil = Date.now() + YEAR;
      bank.sentMessages.push({to: customer.mobileNumber, text: spoken(smsTitle, request)});
    },
  ),
];
