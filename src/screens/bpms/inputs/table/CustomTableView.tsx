/*
 * Keeps the rows of a table field and whether a new one is being entered. The add icon opens a
 * `RowEditor` above the rows; adding, cancelling and removing then go through `change`, which sets
 * both parts of the state together and checks the row limits again. The answer is the rows, or an
 * empty text when there are none. A constant table shows its rows but offers no way to change
 * them, and its limits raise no error.
 */
import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../../components/basics/CustomText';
import {LabelledLine} from '../../../../components/basics/LabelledLine';
import {SectionTitle} from '../../../../components/basics/SectionTitle';
import type {
  BpmsInputProps,
  BpmsInputValue,
  FieldErrorCode,
} from '../../../../components/inputs/formField/contract';
import {FormField} from '../../../../components/inputs/formField/FormField';
import {SwipeRow} from '../../../../components/lists/SwipeRow';
import {showError} from '../../../../core/overlays/show';
import {i18n} from '../../../../i18n/i18n';
import type {BpmsTableDefinition, BpmsTableRow, BpmsTableValue} from '../../../../server/services/bpmsForms';
import {BPMS} from '../../../../store/constants/bpms';
import {Colors} from '../../../../theme/Colors';
import {Constants} from '../../../../theme/Constants';
import {Icons} from '../../../../theme/Icons';
import {Spacing} from '../../../../theme/Spacing';
import {Typography} from '../../../../theme/Typography';
import type {BpmsFieldProps} from '../fieldProps';
import {columnsOf, describeCell, isEntered} from './cells';
import {RowEditor} from './RowEditor';

interface CustomTableViewProps extends BpmsInputProps {
  definition?: BpmsTableDefinition | null;
  defaultRows?: readonly BpmsTableRow[] | null;
  /** Draws a column's control: a column may be a table again. */
  ColumnField: ComponentType<BpmsFieldProps>;
}

interface State {
  rows: readonly BpmsTableRow[];
  isAdding: boolean;
}

/** Rows that the customer adds one by one. */
export class CustomTableView extends FormField<
  BpmsInputValue<BpmsTableValue | ''>,
  CustomTableViewProps,
  State
> {
  override state: State = {rows: this.props.defaultRows ?? [], isAdding: false};
  /**
   * Read once, at construction. It must stay above `columns`, because class fields are set in the
   * order in which they are written.
   */
  private readonly definition: Partial<BpmsTableDefinition> = this.props.definition ?? {};
  private readonly columns = columnsOf({columns: this.definition.columns ?? []});

  /**
   * The bank's own rows may already break a limit, so the error shows before the customer does
   * anything.
   */
  override componentDidMount() {
    this.checkRowCount();
  }

  override getType = () => 'table' as const;

  /**
   * More than a plain read: it also sets or clears the field's error, so it mustn't be called
   * while rendering. The rows are copied so that the receiver doesn't get the list held in the
   * state.
   */
  getValue = (): BpmsInputValue<BpmsTableValue | ''> => {
    const {id, required} = this.props;
    const {rows, isAdding} = this.state;
    // Sending now would lose the row that is still being entered: report an error.
    if (isAdding) this.setError(true, 'openRow');
    else this.checkRowCount();
    return {id, required, value: rows.length > 0 ? {values: [...rows]} : ''};
  };

  override render() {
    const {title, required, ColumnField} = this.props;
    const {rows, isAdding} = this.state;
    const {error, ref} = this.inputProps;
    // Without columns there would be nothing to enter, so the add icon is left out.
    const mayAdd = !this.isReadOnly && this.definition.rowAddable && this.columns.length > 0;
    const heading = `${title ?? ''}${required ? ' *' : ''}`;
    // With `tabIndex` -1 the box can be given focus by code through its ref, yet is no stop for
    // the Tab key.
    return (
      <View ref={ref} tabIndex={-1} style={[styles.box, error !== undefined && styles.wrong]}>
        {mayAdd ? (
          <SectionTitle
            title={heading}
            actionIcon={Icons.addNew}
            onActionIconPress={() => this.setState({isAdding: true})}
          />
        ) : (
          <SectionTitle title={heading} />
        )}
        {error && <CustomText style={styles.error}>{error}</CustomText>}
        {isAdding && (
          <RowEditor
            columns={this.columns.filter(isEntered)}
            ColumnField={ColumnField}
            onAdd={row => this.change([row, ...rows])}
            onCancel={() => this.change(rows)}
          />
        )}
        {rows.map((row, place) => this.renderRow(row, place))}
      </View>
    );
  }

  private get isReadOnly(): boolean {
    return this.props.type === BPMS.CONSTANT;
  }

  /**
   * Three rows have the keys 3, 2 and 1; a row added on top gets 4 and the others keep theirs.
   */
  private renderRow(row: BpmsTableRow, place: number) {
    const lines = (
      <View style={styles.row}>
        {row.columnValues.map(cell => {
          // A cell whose column isn't in the definition is still shown, under its column name. An
          // empty title falls back to that name too.
          const column = this.columns.find(({id}) => id === cell.columnName);
          return (
            <LabelledLine key={cell.columnName} label={column?.title || cell.columnName}>
              {describeCell(cell, column)}
            </LabelledLine>
          );
        })}
      </View>
    );
    // Rows have no ids, and new ones are added on top: counting from the end keeps each row's key.
    const key = this.state.rows.length - place;
    if (this.isReadOnly) return <View key={key}>{lines}</View>;
    const remove = {
      icon: Icons.recycleBin,
      color: Colors.delete,
      label: i18n('general.remove'),
      onPress: () => this.remove(row),
    };
    // Only the top row gets the hints.
    return (
      <SwipeRow key={key} actions={[remove]} actionWidth={75} hints={place === 0}>
        {lines}
      </SwipeRow>
    );
  }

  /**
   * Rows are compared by identity, so of two rows with equal cells only the pressed one goes. When
   * the table forbids removal, the button is still there but a press only shows a message.
   */
  private remove(row: BpmsTableRow): void {
    const {rows, isAdding} = this.state;
    const others = rows.filter(other => other !== row);
    // A new row may be half entered: its editor stays open.
    if (this.definition.rowRemovable) this.change(others, isAdding);
    else showError(i18n('general.error'), i18n('bpms.exceptions.rowIsNotRemovable'));
  }

  /**
   * Unless told otherwise this closes the editor, as adding and cancelling need. The check runs as
   * the callback because it reads the rows from the state, which must be the new ones by then.
   */
  private change(rows: readonly BpmsTableRow[], isAdding = false): void {
    this.setState({rows, isAdding}, this.checkRowCount);
  }

  private readonly checkRowCount = (): void => {
    const {length} = this.state.rows;
    // These defaults replace only undefined; a null limit passes through them and is caught by the
    // `??` below. Without that, a null maximum would compare as 0 and refuse the first row.
    const {minRowCount = 0, maxRowCount = Infinity} = this.definition;
    const codes: (FieldErrorCode | false)[] = [
      length > (maxRowCount ?? Infinity) && 'maxRowCount',
      length < (minRowCount ?? 0) && 'minRowCount',
    ];
    // One row with a minimum of 2 gives [false, 'minRowCount'], so that code is reported. With
    // both false there is no code and the error is cleared.
    const code = codes.find(wrong => wrong !== false);
    if (this.isReadOnly || !code) this.setError(false);
    else this.setError(true, code);
  };
}

const styles = StyleSheet.create({
  box: {
    marginVertical: Spacing.cards,
    paddingHorizontal: Spacing.cards,
    paddingBottom: Spacing.cards,
    borderWidth: 1,
    borderColor: Colors.textInputBorder,
    borderRadius: Constants.fieldRadius,
    backgroundColor: Colors.white,
  },
  wrong: {borderColor: Colors.failedTextColor},
  row: {paddingVertical: Spacing.cards, borderTopWidth: 1, borderTopColor: Colors.lightDivider},
  error: {...Typography.caption, color: Colors.failedTextColor},
});
