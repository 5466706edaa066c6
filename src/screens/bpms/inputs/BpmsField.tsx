/*
 * Chooses the control for one parameter of a form and translates the parameter into the props of
 * that control. The choice follows `value.valueType`, while `type` is only handed on, since the
 * controls themselves decide by it whether they are read-only. The props are put together in
 * layers: `field` for each control, `rules` for those that check length or pattern, and `text` for
 * the typed kinds. The component keeps no state; the answer stays in the control, which the caller
 * reaches through `ref`.
 */
import {useEffect} from 'react';
import {loadPatternEngine} from '../../../components/inputs/formField/rules';
import {CustomBranchPicker, type BranchAnswer} from '../../../components/pickers/CustomBranchPicker';
import {CustomCardPicker} from '../../../components/pickers/CustomCardPicker';
import {CustomDatePicker} from '../../../components/pickers/CustomDatePicker';
import {CustomDepositPicker} from '../../../components/pickers/CustomDepositPicker';
import {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {CustomIbanPicker} from '../../../components/pickers/CustomIbanPicker';
import {CustomLoanPicker} from '../../../components/pickers/CustomLoanPicker';
import {DATE_PICKER} from '../../../store/constants/inputs';
import {GlobalStore} from '../../../store/GlobalStore';
import {currencyOf} from '../currencyOf';
import type {BpmsInputValue} from '../../../components/inputs/formField/contract';
import {CustomBarcodeScannerComponent} from './CustomBarcodeScannerComponent';
import {CustomBpmsTextInput} from './CustomBpmsTextInput';
import {CustomDocumentPicker, type FileAnswer} from './CustomDocumentPicker';
import {CustomEnumMultiSelect} from './CustomEnumMultiSelect';
import {CustomSwitch} from './CustomSwitch';
import type {BpmsFieldProps} from './fieldProps';
import {CustomTableView} from './table/CustomTableView';

/** The control for a parameter of a form. Marks, and kinds that this app doesn't know, have none. */
export const BpmsField = ({parameter, answered, ref}: BpmsFieldProps) => {
  const {id, title, type, required, minLength, maxLength, validationPattern, value} = parameter;
  // Only a form with a pattern needs the engine, so it is requested here and not at the start of
  // the app. Nothing waits for it: the field is drawn at once, and the request is repeated only if
  // the pattern changes.
  useEffect(() => {
    if (validationPattern) void loadPatternEngine();
  }, [validationPattern]);
  // An empty title counts as no title, so '' becomes undefined here. The placeholders below still
  // get the title as the bank sent it.
  const field = {ref, id, type, required, title: title || undefined};
  const rules = {minLength, maxLength, validationPattern};
  // Built before the kind is known, but read only by the five text kinds below. For a table or a
  // file the cast therefore has no effect.
  const text = {...field, ...rules, placeholder: title, defaultValue: value.values as string};
  switch (value.valueType) {
    case 'BOOLEAN':
      return <CustomSwitch {...field} defaultValue={value.values} />;
    case 'STRING':
      return <CustomBpmsTextInput {...text} bpmsType="string" />;
    case 'NUMBER':
      return <CustomBpmsTextInput {...text} bpmsType="long" />;
    case 'AMOUNT':
      return <CustomBpmsTextInput {...text} bpmsType="amount" currency={currencyOf(parameter)} />;
    case 'DESCRIPTION':
      return <CustomBpmsTextInput {...text} bpmsType="description" />;
    case 'PASSWORD':
      return <CustomBpmsTextInput {...text} bpmsType="password" />;
    case 'DATE':
      return (
        <CustomDatePicker
          {...field}
          placeholder={title}
          value={value.values}
          fromYear={GlobalStore.get(DATE_PICKER.FROM_YEAR)}
          yearsCount={GlobalStore.get(DATE_PICKER.YEARS_COUNT)}
        />
      );
    case 'ENUM_SINGLE_SELECT':
      return (
        <CustomEnumSingleSelect
          {...field}
          definitionValues={value.definitionValues}
          defaultValue={value.values}
        />
      );
    case 'ENUM_MULTI_SELECT':
      return (
        <CustomEnumMultiSelect
          {...field}
          definitionValues={value.definitionValues}
          defaultValue={value.values}
        />
      );
    // Deposits and cards take the length and pattern rules as the typed kinds do. Loans, IBANs and
    // branches are not given them.
    case 'DEPOSIT':
      return (
        <CustomDepositPicker
          {...field}
          {...rules}
          definitionValues={value.definitionValues}
          defaultValue={value.values}
        />
      );
    case 'CARD':
      return (
        <CustomCardPicker
          {...field}
          {...rules}
          definitionValues={value.definitionValues}
          defaultValue={value.values}
        />
      );
    case 'LOAN':
      return (
        <CustomLoanPicker {...field} definitionValues={value.definitionValues} defaultValue={value.values} />
      );
    case 'IBAN':
      return (
        <CustomIbanPicker {...field} definitionValues={value.definitionValues} defaultValue={value.values} />
      );
    // Branches, files and barcodes are the kinds that also get `answered`, the customer's earlier
    // answer. The other controls begin with what `value` holds.
    case 'BRANCH':
      return (
        <CustomBranchPicker
          {...field}
          definitionValues={value.definitionValues}
          defaultValue={value.values}
          answered={answered as BranchAnswer | undefined}
        />
      );
    // Both kinds share one control, and `componentType` decides which sources it offers. It gets
    // the whole `value` as its default, not just `values`, because a read-only field offers that
    // as a file.
    case 'FILE':
    case 'IMAGE':
      return (
        <CustomDocumentPicker
          {...field}
          componentType={value.valueType === 'FILE' ? 'file' : 'image'}
          defaultValue={value}
          answered={answered as FileAnswer | undefined}
        />
      );
    case 'BARCODE':
      return (
        <CustomBarcodeScannerComponent
          {...field}
          defaultValue={value}
          answered={answered as BpmsInputValue | undefined}
        />
      );
    // The component passes itself in, so that the table can use the same controls for its columns
    // without importing this module, which would make the two import each other.
    case 'TABLE':
      return (
        <CustomTableView
          {...field}
          definition={value.definitionValues}
          defaultRows={value.values}
          ColumnField={BpmsField}
        />
      );
    // No control is mounted here, so `ref` is never filled: whoever collects the answers must
    // expect parameters without a control.
    default:
      return null;
  }
};
