/*
 * Turns a form as the bank sends it into typed data, with small readers put together from single
 * texts up to the whole task. Control runs from `readTask` through groups and parameters to
 * `readValue`, where the kind of a parameter decides how its values and definitions are read. Two
 * paths lead back into themselves: a cell may hold rows again, and the columns of a table are
 * parameters.
 */
import {isOn, type Definition} from '../../components/pickers/objectPicker/definitions';
import type {
  BpmsEnumOption,
  BpmsFileValue,
  BpmsParameter,
  BpmsParameterGroup,
  BpmsTableCell,
  BpmsTableDefinition,
  BpmsTableRow,
  BpmsTask,
} from '../../server/services/bpmsForms';
import {BPMS} from '../../store/constants/bpms';
import {
  asSent,
  code,
  count,
  isRecord,
  listOf,
  mapOf,
  number,
  record,
  text,
  withDefault,
  type Reader,
} from '../../util/readers';

const word: Reader<string> = value => (typeof value === 'boolean' ? String(value) : text(value));
/**
 * A lone value becomes a list of one and a list stays as it is: 'x' gives ['x'], and ['a', 'b']
 * gives the same two.
 */
const words: Reader<string[]> = value => listOf(word)([value].flat());
const sent = asSent<string>(text);
/** A single answer is sent as a list of one, and may come back as one. */
const single: Reader<string> = value => words(value)?.[0];
const on: Reader<boolean> = value => isOn(value as Definition);

/** Leaves out invalid entries; gives an empty list if the value isn't a list. */
const list = <Item>(read: Reader<Item>) => withDefault(listOf(read), []);

const readOptions = list(record<BpmsEnumOption>({name: text, value: text}, {active: on}));

const readFile = asSent<BpmsFileValue>(record<Pick<BpmsFileValue, 'fileName'>>({fileName: text}, {}));

/**
 * Plain values have to be dealt with before `in`, which throws on anything that isn't an object.
 * An object with a `fileName` is read as a file, any other as a table inside the cell.
 */
const readCellValue: Reader<BpmsTableCell['value']> = value => {
  if (Array.isArray(value)) return words(value);
  if (!isRecord(value)) return word(value);
  return 'fileName' in value ? readFile(value) : {values: readRows(value.values)};
};
const readCell = record<BpmsTableCell>({columnName: text, value: readCellValue}, {titleValue: text});
const readRows = list(record<BpmsTableRow>({columnValues: list(readCell)}, {}));

type Column = BpmsTableDefinition['columns'][number];
/**
 * `readParameter` is declared further down, so it is called from within a function: naming it
 * directly here would throw while the module loads.
 */
const readTable = record<BpmsTableDefinition>(
  {columns: list(record<Column>({parameterDto: value => readParameter(value)}, {}))},
  {rowAddable: on, rowRemovable: on, minRowCount: number, maxRowCount: number},
);

const readDefinitions = mapOf<string | string[]>(part => (Array.isArray(part) ? words(part) : word(part)));

/** Kinds are accepted in upper and lower case, except `BPMS.BACK`, which must match exactly. */
const readKind = (value: unknown): string => {
  // 'amount' becomes 'AMOUNT'. A missing kind becomes 'UNDEFINED', which `readValue` reads like a
  // plain field and `readForm` then leaves out, as `FIELDS` doesn't list it.
  const kind = String(value);
  return kind.toUpperCase() === BPMS.BACK ? kind : kind.toUpperCase();
};

const readValue: Reader<BpmsParameter['value']> = value => {
  if (!isRecord(value)) return undefined;
  const {values, definitionValues: definition, fileName, fileType} = value;
  const valueType = readKind(value.valueType);
  const read = () => {
    // `single` takes the first of a list, so ['77'] and '77' both give '77'. Kinds without a case
    // of their own, unknown ones included, end in the default.
    switch (valueType) {
      case 'TABLE':
        return {values: readRows(values), definitionValues: readTable(definition)};
      case 'ENUM_MULTI_SELECT':
        return {values: words(values), definitionValues: readOptions(definition)};
      case 'ENUM_SINGLE_SELECT':
        return {values: single(values), definitionValues: readOptions(definition)};
      case 'FILE':
      case 'IMAGE':
        return {values: single(values), fileName: text(fileName), fileType: text(fileType)};
      default:
        return {values: single(values), definitionValues: readDefinitions(definition)};
    }
  };
  // The cast is needed because TypeScript can't tell that the shape from `read` belongs to this
  // `valueType`.
  return {valueType, ...read()} as BpmsParameter['value'];
};

/**
 * A parameter without an id or title is kept with ''. `value` has no such default.
 */
const readParameter = record<BpmsParameter>(
  {id: withDefault(sent, ''), title: withDefault(text, ''), value: readValue},
  {type: text, required: on, minLength: number, maxLength: count, validationPattern: text},
);

const readGroup = record<BpmsParameterGroup>(
  {name: withDefault(text, ''), parameters: list(readParameter)},
  {},
);

/**
 * The closing page that `endOf` makes has no `groupedParameters`. The default of `list` lets it
 * pass as a task without fields, so that its type and status aren't lost to the fallback in
 * `readTask`.
 */
const readSoundTask = record<BpmsTask>(
  {groupedParameters: list(readGroup)},
  {
    id: sent,
    type: code(),
    title: text,
    referenceNumber: sent,
    processDefinition: record({}, {id: sent, title: text, referenceNumber: sent}),
    existenceStatus: code(),
    relatedChannelInfo: record({channels: list(record<{title: string}>({title: text}, {}))}, {}),
  },
);

/** Reads a form into the app's types: an invalid field affects neither the other fields nor the app. */
export const readTask = (task: unknown): BpmsTask => readSoundTask(task) ?? {groupedParameters: []};
