/*
 * Lets the customer choose one entry of a list given by props, or only shows its text when the
 * type is BPMS.CONSTANT. The default is looked up once for the first state; from then on the
 * option in the state feeds the shown text, the marked row and the answer. Opening passes
 * showChoice a search callback and a renderer, which share the search text through an instance
 * field. Pressing a row closes the sheet and stores its option.
 */
import {FlatList, StyleSheet, View} from 'react-native';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {i18n} from '../../i18n/i18n';
import {BPMS} from '../../store/constants/bpms';
import {Icons} from '../../theme/Icons';
import {rowKeys} from '../../util/rowKeys';
import {ErrorMessage} from '../basics/ErrorMessage';
import {ChoiceField} from '../inputs/formField/ChoiceField';
import type {BpmsInputProps, BpmsInputValue} from '../inputs/formField/contract';
import {FormField} from '../inputs/formField/FormField';
import {ReadOnlyField} from '../inputs/formField/ReadOnlyField';
import {findRows} from './findRows';
import {OptionRow} from './OptionRow';
import {showChoice} from './showChoice';

interface Option {
  /** Sent to the bank. */
  name: string | number;
  /** Shown to the customer. */
  value: string;
}

interface CustomEnumSingleSelectProps extends BpmsInputProps {
  definitionValues?: readonly Option[] | null;
  /** The name of the option that the field starts with; of a list the first counts. */
  defaultValue?: Option['name'] | readonly Option['name'][] | null;
  /** Shown when there is nothing to choose from. */
  emptyText?: string;
}

interface SingleSelectAnswer extends BpmsInputValue {
  titleValue: string;
}

interface State {
  chosen?: Option;
}

/** Chooses one option of a fixed list. */
export class CustomEnumSingleSelect extends FormField<
  SingleSelectAnswer,
  CustomEnumSingleSelectProps,
  State
> {
  /**
   * Evaluated once, when the field is made, so a later change of the default or of the options
   * doesn't by itself alter the choice.
   */
  override state: State = {chosen: this.findDefault()};
  /**
   * Kept out of the state, so typing a search doesn't by itself redraw the field; renderOptions
   * reads it whenever it is called.
   */
  private searchText = '';

  getValue = (): SingleSelectAnswer => {
    const {id, required} = this.props;
    // With nothing chosen, both parts of the answer are empty texts.
    const {name = '', value = ''} = this.state.chosen ?? {};
    return {id, value: String(name), titleValue: value, required};
  };

  clear = (): void => this.setState({chosen: undefined});

  override render() {
    const {type, title, required} = this.props;
    const text = this.state.chosen?.value ?? '';
    if (type === BPMS.CONSTANT) return <ReadOnlyField label={title} value={text} />;
    return (
      <ChoiceField
        title={title}
        value={text}
        required={required}
        icon={Icons.down}
        onOpen={this.open}
        onClear={this.clear}
        {...this.inputProps}
      />
    );
  }

  private get options(): readonly Option[] {
    return this.props.definitionValues ?? [];
  }

  /** Ignores a name that none of the options has: the customer couldn't see that choice. */
  private findDefault(): Option | undefined {
    // Brings one name and a list of names to the same form: 'OPEN' and ['OPEN'] both give 'OPEN',
    // while an empty list gives undefined.
    const [wanted] = [this.props.defaultValue].flat();
    return this.options.find(({name}) => name === wanted);
  }

  /**
   * The promise resolves only when the sheet reports that it has closed, so a caller that awaits
   * it waits for the customer's whole visit there.
   */
  private readonly open = () =>
    new Promise<void>(onClose =>
      showChoice({
        title: this.props.title,
        onSearch: text => {
          this.searchText = text;
        },
        innerView: this.renderOptions,
        onClose: () => {
          // Otherwise the old text would still filter the list at the next opening.
          this.searchText = '';
          onClose();
        },
      }),
    );

  private readonly renderOptions = (sheet: OpenModal) => {
    // The search covers the texts that the customer sees, not the names that are sent.
    const found = findRows(this.options, this.searchText, ({value}) => [value]);
    return (
      <View style={styles.area}>
        <FlatList
          role="radiogroup"
          aria-label={this.props.title}
          data={found}
          keyExtractor={rowKeys(found, ({name}) => name)}
          renderItem={({item}) => (
            <OptionRow
              text={item.value}
              isChosen={item.name === this.state.chosen?.name}
              onPress={() => this.choose(item, sheet)}
            />
          )}
          keyboardShouldPersistTaps="always"
          ListEmptyComponent={
            <ErrorMessage
              message={(this.options.length === 0 && this.props.emptyText) || i18n('messages.noItemToShow')}
            />
          }
        />
      </View>
    );
  };

  private choose(option: Option, sheet: OpenModal): void {
    // Drops a second press while the sheet is closing, which could otherwise replace the choice
    // just made.
    if (sheet.isClosing()) return;
    sheet.close();
    this.setState({chosen: option});
    this.setError(false);
  }
}

const styles = StyleSheet.create({
  area: {flexShrink: 1, height: 300},
});
