import {unknownError} from '../../../server/errors';
import {Services} from '../../../server/Services';
import type {TopUpOperator} from '../../../server/services/topUp';
import {code, listOf, number, record, text} from '../../../util/readers';

interface OperatorList {
  operators: TopUpOperator[];
  /** Of their charges. */
  currency: string;
}

const readOperators = listOf(
  record<TopUpOperator>({operator: code(), title: text, prefixes: listOf(text), charges: listOf(number)}, {}),
);

/** Without operators no number can be charged, however right it is. */
export const loadOperators = async (): Promise<OperatorList> => {
  const {chargeList, currency} = (await Services.getTopUpList()).data;
  const operators = readOperators(chargeList) ?? [];
  if (operators.length === 0) throw unknownError();
  return {operators, currency: text(currency) ?? ''};
};
