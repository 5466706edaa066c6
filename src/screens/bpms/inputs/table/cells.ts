import {isEmptyAnswer, takeAnswer} from '../../../../components/inputs/formField/takeAnswer';
import type {BpmsInput, BpmsInputValue} from '../../../../components/inputs/formField/contract';
import {i18n} from '../../../../i18n/i18n';
import type {
  BpmsParameter,
  BpmsTableCell,
  BpmsTableDefinition,
  BpmsTableRow,
} from '../../../../server/services/bpmsForms';
import {BPMS} from '../../../../store/constants/bpms';
import {Constants} from '../../../../theme/Constants';
import {formatAmountWithCurrency} from '../../../../util/amounts';
import {formatCardNumber} from '../../../../util/cards';
import {Formats, toLocaleDate} from '../../../../util/dateFormats';
import {resolveBankDay} from '../../../../util/dates';
import {joinTexts} from '../../../../util/texts';
import {isOn} from '../../../../components/pickers/objectPicker/definitions';
import {currencyOf} from '../../currencyOf';
import {describeOptions} from '../describeOptions';

const HIDDEN = '•'.repeat(8);

/** The parameters of a table's columns. */
export const columnsOf = ({columns}: Pick<BpmsTableDefinition, 'columns'>): BpmsParameter[] =>
  (columns ?? []).map(({parameterDto}) => parameterDto);

/**
 * A table shows its cells as plain text, so passwords are never entered in one; the bank's tables don't take IBANs
 * either.
 */
export const isEntered = ({value}: BpmsParameter): boolean => !['PASSWORD', 'IBAN'].includes(value.valueType);

/** What the customer reads of a cell. */
export const describeCell = ({value, titleValue}: BpmsTableCell, column?: BpmsParameter): string => {
  if (titleValue) return titleValue;
  if (typeof value === 'object' && !Array.isArray(value))
    return 'fileName' in value ? value.fileName : String(value.values?.length ?? 0);
  const {valueType: kind, definitionValues} = column?.value ?? {};
  if (kind === 'ENUM_SINGLE_SELECT' || kind === 'ENUM_MULTI_SELECT')
    return describeOptions(value, definitionValues);
  if (Array.isArray(value)) return joinTexts(value);
  if (kind === 'PASSWORD') return HIDDEN;
  if (kind === 'CARD') return Constants.LTR_CHAR + formatCardNumber(value);
  if (kind === 'BOOLEAN') return i18n(isOn(value) ? 'general.yes' : 'general.no');
  if (kind === 'DATE') return toLocaleDate(resolveBankDay(value), Formats.simpleDate2);
  return kind === 'AMOUNT' ? formatAmountWithCurrency(value, currencyOf(column!)) : value;
};

/** The value that a read-only column gives every row, in the same format as an entered answer. */
const givenValue = ({value}: BpmsParameter): unknown => {
  switch (value.valueType) {
    case 'FILE':
    case 'IMAGE': {
      const {fileName = '', fileType = '', values} = value;
      return values && {fileName, fileType, values: [values]};
    }
    case 'TABLE':
      return value.values?.length ? {values: value.values} : undefined;
    default:
      return value.values;
  }
};

/** What a column adds to a new row: nothing when it is empty, and "invalid" when the row can't be added. */
const takeCell = (column: BpmsParameter, field?: BpmsInput | null): BpmsTableCell | 'invalid' | undefined => {
  const {id: columnName} = column;
  if (column.type === BPMS.CONSTANT) {
    const value = givenValue(column) as BpmsTableCell['value'];
    return isEmptyAnswer(value) ? undefined : {columnName, value};
  }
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
