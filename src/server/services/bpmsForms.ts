import type {BPMS} from '../../store/constants/bpms';

/** The forms of the bank's processes, as the server describes them and as the app answers them. */

export interface BpmsProcessDefinition {
  id?: string;
  title?: string;
  /** The reference number of this run of the process. */
  referenceNumber?: string;
}

/** Where a task can be continued that can't be continued here. */
interface BpmsChannelInfo {
  channels: {title: string}[];
}

/** Missing when the task can be continued here. */
type BpmsExistenceStatus = keyof typeof BPMS.TASK_EXISTENCE_STATUS;

export type BpmsFormType = 'INPUT' | 'RECEIPT' | 'CONFIRMATION' | 'AGREEMENT' | 'ERROR';

export interface BpmsTask {
  /** A form that starts a process may have none: the process's id counts instead. */
  id?: string;
  type?: BpmsFormType;
  title?: string;
  /** Only of a form that starts a process before login: every later request of the process carries it. */
  referenceNumber?: string;
  processDefinition?: BpmsProcessDefinition;
  existenceStatus?: BpmsExistenceStatus;
  relatedChannelInfo?: BpmsChannelInfo;
  groupedParameters: BpmsParameterGroup[];
}

export interface BpmsParameterGroup {
  name: string;
  parameters: BpmsParameter[];
}

/** A field of a form, or a column of a table. */
export interface BpmsParameter {
  /** "formType" is no field: its value replaces the type of the form. */
  id: string;
  title: string;
  /** "CONSTANT" for a field that is only shown. */
  type?: string;
  required?: boolean;
  minLength?: number;
  maxLength?: number;
  validationPattern?: string;
  value: BpmsParameterValue;
}

/** The server may write the `valueType` in lower case too. */
export type BpmsParameterValue = BpmsInputValue | BpmsEnumValue | BpmsFileField | BpmsTableField;

interface BpmsInputValue {
  valueType:
    | 'BOOLEAN'
    | 'STRING'
    | 'NUMBER'
    | 'AMOUNT'
    | 'DESCRIPTION'
    | 'PASSWORD'
    | 'DATE'
    | 'DEPOSIT'
    | 'CARD'
    | 'LOAN'
    | 'IBAN'
    | 'BRANCH'
    | 'BARCODE'
    /** No fields, but marks: the form can be cancelled, or left for the one before. */
    | 'CANCEL'
    | 'BACK';
  values?: string;
  /** What may be chosen, for example `DEPOSIT_CURRENCY: ['IRR']`, or `CONTACT_DEPOSIT: true`. */
  definitionValues?: Record<string, string[] | string | boolean>;
}

export interface BpmsEnumOption {
  /** The code that is sent. */
  name: string;
  /** The text that is shown. */
  value: string;
  active?: boolean;
}

interface BpmsEnumValue {
  valueType: 'ENUM_SINGLE_SELECT' | 'ENUM_MULTI_SELECT';
  values?: string;
  definitionValues: BpmsEnumOption[];
}

interface BpmsFileField {
  valueType: 'FILE' | 'IMAGE';
  /** A file that the bank offers, in Base64. */
  values?: string;
  /** Without its extension. */
  fileName?: string;
  /** The extension. */
  fileType?: string;
  definitionValues?: undefined;
}

export interface BpmsTableDefinition {
  columns: {parameterDto: BpmsParameter}[];
  rowAddable?: boolean;
  rowRemovable?: boolean;
  minRowCount?: number;
  maxRowCount?: number;
}

interface BpmsTableField {
  valueType: 'TABLE';
  values?: BpmsTableRow[];
  definitionValues: BpmsTableDefinition;
}

/** A chosen file. */
export interface BpmsFileValue {
  fileName: string;
  /** The MIME type. */
  fileType: string;
  /** The whole content in Base64, as the only entry. */
  values: [string];
}

export interface BpmsTableCell {
  /** The id of the column's parameter. */
  columnName: string;
  value: string | string[] | BpmsFileValue | BpmsTableValue;
  /** What is shown in place of the value. */
  titleValue?: string;
}

export interface BpmsTableRow {
  columnValues: BpmsTableCell[];
}

export interface BpmsTableValue {
  values: BpmsTableRow[];
}

export type BpmsParameterAnswer = {id: string} & (
  | {type: 'input'; value: string[]; isSecure?: boolean}
  | {type: 'file'; value: BpmsFileValue}
  | {type: 'table'; value: BpmsTableValue}
);

/** An answered form. */
export interface BpmsSubmission {
  id?: string;
  parameters: BpmsParameterAnswer[];
  /** Before login only. */
  referenceNumber?: string;
}

export interface BpmsStepResult {
  /** Missing, or empty, when there is nothing more to show. */
  nextTask?: BpmsTask;
  processDefinition?: BpmsProcessDefinition;
  existenceStatus?: BpmsExistenceStatus;
  relatedChannelInfo?: BpmsChannelInfo;
}
