/*
 * Fetches the operators with their prefixes and charges, and the currency of those charges, in one
 * request. It either resolves with at least one operator or rejects.
 */
import {unknownError} from '../../../server/errors';
import {Services} from '../../../server/Services';
import type {TopUpOperator} from '../../../server/services/topUp';
import {code, currency, listOf, number, record, text, withDefault} from '../../../util/readers';

interface OperatorList {
  operators: TopUpOperator[];
  /** Of their charges. */
  currency: string;
}

const readOperators = listOf(
  record<TopUpOperator>(
    {title: withDefault(text, ''), prefixes: listOf(text), charges: listOf(number)},
    {operator: code()},
  ),
);

/** Without operators no number can be charged, however right it is. */
export const loadOperators = async (): Promise<OperatorList> => {
  const {data} = await Services.getTopUpList();
  // A list that can't be read counts as empty, so both cases end in the same error.
  const operators = readOperators(data.chargeList) ?? [];
  if (operators.length === 0) throw unknownError();
  return {operators, currency: currency(data.currency)};
};
