/*
 * Builds form fields as functions of a request, so that one definition can be shown in the
 * language of whoever asks. The builders for plain values, choices, tables, facts and files all
 * end in `describe`, which translates the title and merges the options. Where a value holds texts
 * of its own, the builder calls `describe` anew for each request, because those texts must be
 * translated too.
 */
import type {Request} from 'express';
import type {
  BpmsParameter,
  BpmsParameterValue,
  BpmsTableDefinition,
} from '../../src/server/services/bpmsForms';
import {spoken, words, type Words} from '../words';

type ValueType = BpmsParameterValue['valueType'];

interface FieldOptions {
  required?: boolean;
  minLength?: number;
  maxLength?: number;
  validationPattern?: string;
  /** The field's first value. */
  values?: string;
  definitionValues?: Record<string, string[] | string | boolean>;
}

/** A field of a form in every language of the bank. */
export type Field = (request: Request) => BpmsParameter;

const describe = (id: string, title: Words, value: object, options: FieldOptions = {}): Field => {
  // The two value parts go inside `value`. The other options are spread after `required: false`,
  // so a field is optional unless they say otherwise.
  const {values, definitionValues, ...rules} = options;
  return request =>
    ({
      id,
      title: spoken(title, request),
      required: false,
      ...rules,
      value: {values, definitionValues, ...value},
    }) as BpmsParameter;
};

export const field = (valueType: ValueType, id: string, title: Words, options?: FieldOptions): Field =>
  describe(id, title, {valueType}, options);

export type Choices = Record<string, Words>;

/** One of several, or with "ENUM_MULTI_SELECT" some of them. */
export const choice =
  (
    valueType: 'ENUM_SINGLE_SELECT' | 'ENUM_MULTI_SELECT',
    id: string,
    title: Words,
    choices: Choices,
    options?: FieldOptions,
  ): Field =>
  request => {
    const definitionValues = Object.entries(choices).map(([name, text]) => ({
      name,
      value: spoken(text, request),
    }));
    return describe(id, title, {valueType, definitionValues}, options)(request);
  };

export const table =
  (
    id: string,
    title: Words,
    columns: readonly Field[],
    {required, ...rules}: Omit<BpmsTableDefinition, 'columns'> & {required?: boolean},
  ): Field =>
  request => {
    // Each column is a field itself and gets the same request, so the headings follow the language
    // of the title.
    const definitionValues = {columns: columns.map(column => ({parameterDto: column(request)})), ...rules};
    return describe(id, title, {valueType: 'TABLE', definitionValues}, {required})(request);
  };

/** What the customer only reads. */
export const fact = (
  id: string,
  title: Words,
  value: Words | string,
  valueType: ValueType = 'STRING',
): Field => {
  // A plain string, such as a number, reads the same in both languages.
  const text = typeof value === 'string' ? words(value, value) : value;
  return request => ({
    ...describe(id, title, {valueType, values: spoken(text, request)})(request),
    type: 'CONSTANT',
  });
};

/** A document that the customer may save. */
export const document =
  (id: string, title: Words, fileName: string, fileType: string, content: string): Field =>
  request => ({
    ...describe(id, title, {
      valueType: 'FILE',
      fileName,
      fileType,
      values: Buffer.from(content, 'utf8').toString('base64'),
    })(request),
    type: 'CONSTANT',
  });

/** Add these to a form that the customer can cancel, or go back from. */
export const CANCEL = field('CANCEL', 'cancel', words('', ''));
/**
 * `perform` in steps.ts ends a run on the id "cancel", but gives "back" no such treatment; going
 * back is done by `goBack`.
 */
export const BACK = field('BACK', 'back', words('', ''));
