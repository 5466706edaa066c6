/*
 * Draws a form field whose answer is the names of its active options. The options go from the
 * props into state once; presses in a bottom sheet flip `active` there, and both the count on the
 * field and the answer are worked out from that one list. Since a press changes the state at once,
 * the sheet's confirm button only closes it. A constant field skips all this and shows its default
 * as text.
 */
import {FlatList, StyleSheet, View} from 'react-native';
import type {BpmsInputProps, BpmsInputValue} from '../../../components/inputs/formField/contract';
import {ChoiceField} from '../../../components/inputs/formField/ChoiceField';
import {FormField} from '../../../components/inputs/formField/FormField';
import {ReadOnlyField} from '../../../components/inputs/formField/ReadOnlyField';
import {MultiSelectHeader} from '../../../components/overlays/headers/MultiSelectHeader';
import {OptionRow} from '../../../components/pickers/OptionRow';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {showModal} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import type {BpmsEnumOption} from '../../../server/services/bpmsForms';
import {BPMS} from '../../../store/constants/bpms';
import {Icons} from '../../../theme/Icons';
import {describeOptions} from './describeOptions';

interface CustomEnumMultiSelectProps extends BpmsInputProps {
  definitionValues?: readonly BpmsEnumOption[] | null;
  /** What a field that can only be read shows: the names of options. */
  defaultValue?: string | readonly string[] | null;
}

interface State {
  options: readonly BpmsEnumOption[];
}

/** Chooses any number of a few options. */
export class CustomEnumMultiSelect extends FormField<
  BpmsInputValue<string[]>,
  CustomEnumMultiSelectProps,
  State
> {
  /**
   * Read at construction only: a later change of the prop doesn't reach the state. Null counts as
   * no options.
   */
  override state: State = {options: this.props.definitionValues ?? []};

  getValue = (): BpmsInputValue<string[]> => {
    const {id, required} = this.props;
    return {id, value: this.chosen.map(({name}) => name), required};
  };

  override render() {
    const {type, title, required, definitionValues, defaultValue} = this.props;
    if (type === BPMS.CONSTANT)
      return <ReadOnlyField label={title} value={describeOptions(defaultValue, definitionValues)} />;
    const count = this.chosen.length;
    return (
      <ChoiceField
        title={title}
        value={count > 0 ? `${count} ${i18n('bpms.selectedItems')}` : ''}
        required={required}
        icon={Icons.down}
        onOpen={this.open}
        {...this.inputProps}
      />
    );
  }

  /**
   * Keeps the order of the options, not the order of the presses. An option without `active`
   * counts as not chosen.
   */
  private get chosen(): readonly BpmsEnumOption[] {
    return this.state.options.filter(({active}) => active);
  }

  /**
   * The promise resolves when the modal calls `onClose`, so a caller can wait until the sheet is
   * gone.
   */
  private readonly open = () =>
    new Promise<void>(onClose =>
      showModal({
        bottomSheet: true,
        closeOnBackdropClick: false,
        innerViewPadding: 0,
        useScrollView: false,
        customHeader: sheet => (
          <MultiSelectHeader
            title={`${i18n('bpms.selected')}: ${this.chosen.length}`}
            buttonText={i18n('general.confirm')}
            onButtonClick={() => sheet.close()}
          />
        ),
        innerView: this.renderOptions,
        onClose,
      }),
    );

  private readonly renderOptions = (sheet: OpenModal) => (
    <View style={styles.area}>
      <FlatList
        aria-label={this.props.title}
        data={this.state.options}
        keyExtractor={({name}, index) => `${name}${index}`}
        renderItem={({item: {name, value, active = false}}) => (
          <OptionRow text={value} isChosen={active} role="checkbox" onPress={() => this.turn(name, sheet)} />
        )}
      />
    </View>
  );

  /**
   * Finds the option by name and copies it, leaving the list from the props untouched. With A
   * active and B not, turning B makes the answer ['A', 'B'].
   */
  private turn(wanted: string, sheet: OpenModal): void {
    const turned = (option: BpmsEnumOption) =>
      option.name === wanted ? {...option, active: !option.active} : option;
    this.setError(false);
    // The updater starts from the latest list, so two quick presses both count. The sheet is
    // redrawn in the callback because `renderOptions` reads the state, which before that may still
    // hold the old list.
    this.setState(
      ({options}) => ({options: options.map(turned)}),
      () => sheet.updateInnerView(),
    );
  }
}

const styles = StyleSheet.create({area: {flexShrink: 1, height: 300}});
