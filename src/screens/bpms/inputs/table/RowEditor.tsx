/*
 * Draws a control for each given column and joins their answers into one row when the customer
 * confirms. Controls and columns are matched by position, so both must keep the same order. A
 * finished row goes to `onAdd`, and it is the caller who closes the editor; after a wrong answer
 * it stays open with what was entered.
 */
import {useRef, type ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../../../components/basics/ActionButtons';
import type {BpmsInput} from '../../../../components/inputs/formField/contract';
import {showError} from '../../../../core/overlays/show';
import {i18n} from '../../../../i18n/i18n';
import type {BpmsParameter, BpmsTableRow} from '../../../../server/services/bpmsForms';
import {Colors} from '../../../../theme/Colors';
import {Constants} from '../../../../theme/Constants';
import {Spacing} from '../../../../theme/Spacing';
import type {BpmsFieldProps} from '../fieldProps';
import {takeRow} from './cells';

interface RowEditorProps {
  columns: readonly BpmsParameter[];
  ColumnField: ComponentType<BpmsFieldProps>;
  onAdd: (row: BpmsTableRow) => void;
  onCancel: () => void;
}

/** Where a new row of a table is entered. */
export const RowEditor = ({columns, ColumnField, onAdd, onCancel}: RowEditorProps) => {
  // The controls are only needed on confirming, so they are kept in a ref, where storing them
  // causes no redraw.
  const fields = useRef<(BpmsInput | null)[]>([]);
  // `takeRow` asks all columns before it gives up, so several wrong fields can show their errors
  // at once.
  const add = () => {
    const row = takeRow(columns, fields.current);
    if (row) onAdd(row);
    else showError(i18n('general.error'), i18n('bpms.exceptions.correctSpecifiedErrors'));
  };
  return (
    <View style={styles.box}>
      {columns.map((column, place) => (
        <ColumnField
          key={column.id}
          parameter={column}
          ref={field => {
            // React passes null when a control goes away; `takeRow` then treats the column as one
            // without a field.
            fields.current[place] = field;
          }}
        />
      ))}
      <ActionButtons leadsOn onPress={add} other={{title: i18n('general.cancel'), onPress: onCancel}} />
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    padding: Spacing.cards,
    marginVertical: Spacing.cards,
    borderWidth: 1,
    borderColor: Colors.borderDefaultLight,
    borderRadius: Constants.fieldRadius,
    backgroundColor: Colors.light,
  },
});
