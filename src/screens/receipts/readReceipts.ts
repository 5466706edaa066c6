/*
 * Turns the bank's untyped answers into typed receipts and payees. Fields in a record's first
 * group are needed by the screens and mostly get a default, while those in the second group may be
 * missing. The lists pass over entries that can't be read, such as null, and keep the others.
 */
import type {ReceiptDestination, ReceiptParameter, ReceiptSummary} from '../../server/services/receipts';
import {
  asSent,
  code,
  currency,
  listOf,
  number,
  record,
  reference,
  text,
  withDefault,
} from '../../util/readers';

/**
 * Used at both levels of parameters, since an entry can carry a name and value itself, hold a
 * group of further parameters, or both. The groups go one level deep.
 */
const nameAndValue = {name: text, value: text};

export const readReceipts = listOf(
  record<ReceiptSummary>(
    {
      serviceId: withDefault(number, 0),
      serviceTitle: withDefault(text, ''),
      totalAmount: withDefault(number, -1),
      currency,
    },
    {
      // These two are sent back unchanged: the bank finds the receipt by them.
      receiptId: asSent(text),
      operationDate: asSent(text),
      totalSuccessfulAmount: number,
      source: text,
      sourceType: code(),
      sourceName: text,
      channelTitle: text,
      referenceNumber: reference,
      reasonTitle: text,
      operationDescription: text,
      params: listOf(
        record<ReceiptParameter>(
          {},
          {...nameAndValue, params: listOf(record<Omit<ReceiptParameter, 'params'>>({}, nameAndValue))},
        ),
      ),
    },
  ),
);

export const readDestinations = listOf(
  record<ReceiptDestination>(
    {
      destination: withDefault(text, ''),
      // Any state other than success or failure means that the operation is still under way.
      operationStatus: withDefault(code(), 'IN_PROGRESS'),
    },
    {
      type: code(),
      currency: text,
      ownerName: text,
      amount: number,
      issuer: text,
      factorId: text,
      serialId: text,
      params: listOf(record({value: text}, {receiptParameterName: text, type: text})),
    },
  ),
);
