import {takeAnswer} from '../../../../components/inputs/formField/takeAnswer';
import type {BpmsInput, BpmsInputValue} from '../../../../components/inputs/formField/contract';
import type {
  BpmsParameter,
  BpmsTableCell,
  BpmsTableDefinition,
  BpmsTableRow,
} from '../../../../server/services/bpmsForms';
import {BPMS} from '../../../../store/constants/bpms';
import {formatAmountWithCurrency} from '../../../../util/amounts';
import {Formats, toLocaleDate} from '../../../../util/dateFormats';
import {resolveDay} from '../../../../util/dates';
import {currencyOf} from '../../currencyOf';

/** The parameters of a table's columns. */
export const columnsOf = ({columns}: Pick<BpmsTableDefinition, 'columns'>): BpmsParameter[] =>
  (columns ?? []).map(({parameterDto}) => parameterDto);

/** What the customer reads of a cell. */
export const describeCell = ({value, titleValue}: BpmsTableCell, column?: BpmsParameter): string => {
  if (titleValue) return titleValue;
  if (Array.isArray(value)) return value.join('، ');
  if (typeof value === 'object' && value !== null)
    return 'fileName' in value ? value.fileName : String(value.values?.length ?? 0);
  const kind = column?.value.valueType;
  if (kind === 'DATE') return toLocaleDate(resolveDay(value), Formats.simpleDate2);
  return kind === 'AMOUNT' ? formatAmountWithCurrency(value, currencyOf(column!)) : String(value ?? '');
};

/** What a column adds to a new row: nothing when it is empty, and "invalid" when the row can't be added. */
const takeCell = (column: BpmsParameter, field?: BpmsInput | null): BpmsTableCell | 'invalid' | undefined => {
  const {id: columnName, value} = column;
  if (column.type === BPMS.CONSTANT)
    return value.values ? {columnName, value: value.values as BpmsTableCell['value']} : undefined;
  if (!field) return undefined;
  const answer = takeAnswer(field as BpmsInput<BpmsInputValue<BpmsTableCell['value']>>, column.required);
  if (answer === undefined || answer === 'invalid') return answer;
  return {columnName, value: answer.value, ...(answer.titleValue && {titleValue: answer.titleValue})};
};

/** The entered row; nothing when one of its fields says that something is wrong. */
export const takeRow = (
  columns: readonly BpmsParameter[],
  fields: readonly (BpmsInput | null | undefined)[],
): BpmsTableRow | undefined => {
  const cells = columns.map((column, place) => takeCell(column, fields[place]));
  if (cells.includes('invalid')) return undefined;
  return {columnValues: cells.filter(cell => cell !== undefined && cell !== 'invalid')};
};
