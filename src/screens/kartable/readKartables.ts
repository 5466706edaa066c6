/*
 * Builds the readers that turn the bank's raw answers into the list of requests and the detail of
 * one. In each record the first group holds the fields that the rest of the app relies on, most
 * with a default, and the second those that may be absent.
 */
import type {KartablDetail, KartablItem, KartablUser} from '../../server/services/kartabl';
import {
  asSent,
  code,
  flag,
  listOf,
  mapOf,
  moment,
  number,
  record,
  reference,
  text,
  withDefault,
} from '../../util/readers';

/**
 * A permission that can't be read counts as refused, so no action is offered by mistake.
 */
const may = withDefault(flag, false);

/** Without its number a request can be neither opened nor decided. */
export const readItems = listOf(
  record<KartablItem>(
    {
      kartablId: asSent(text),
      userViewed: may,
      approvable: may,
      executable: may,
      cancellable: may,
    },
    {
      serviceName: code(),
      status: code(),
      description: text,
      creationDate: moment,
      expirationDate: moment,
      lastStatusChangeDate: moment,
      sourceDeposit: text,
      amount: number,
      currency: text,
      referenceId: reference,
      failureReason: code(),
    },
  ),
);

/**
 * Somebody without a readable last action counts as not having acted yet.
 */
const readUser = record<KartablUser>(
  {role: code(), name: withDefault(text, '-'), lastAction: withDefault(code(), 'NO_ACTION')},
  {lastActionDate: moment, lastActionNote: text},
);

/**
 * A missing list of users becomes an empty one, so it can be walked through without a check.
 */
export const readDetail = record<KartablDetail>(
  {
    serviceDetail: withDefault(text, ''),
    kartablUsers: withDefault(listOf(readUser), []),
  },
  {serviceName: code(), errorDetails: mapOf(asSent(text)), amount: asSent(number), currency: text},
);
