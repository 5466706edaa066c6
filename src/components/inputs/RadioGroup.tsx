/*
 * Keeps which one of several options is selected and draws a radio button for each. A press goes
 * through `select`, which stores the value and then tells the parent; through a ref, the parent
 * can also read or set the value directly.
 */
import {Component} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../basics/CustomText';
import {RadioButton} from './RadioButton';

interface RadioGroupProps {
  /**
   * The values must differ: they serve as React keys and decide which button is selected.
   */
  options?: readonly {title: string; value: string}[];
  /**
   * Read once, when the group is created; a later change of this prop has no effect, so use
   * `setValue` then.
   */
  defaultSelectedValue?: string;
  /** The customer has chosen another value. */
  onSelectionChange?: (value: string) => void;
  orientation?: 'horizontal' | 'vertical';
  selectedColor?: string;
  /** What the choice is about. */
  label?: string;
  /**
   * Without it the label is not drawn, but it still names the group for screen readers.
   */
  labelVisible?: boolean;
}

/** One value out of a short list. */
export class RadioGroup extends Component<RadioGroupProps, {selectedItem?: string}> {
  override state = {selectedItem: this.props.defaultSelectedValue};

  getValue = () => this.state.selectedItem;

  /** Selects a value without calling `onSelectionChange`. */
  setValue = (value: string) => this.setState({selectedItem: value});

  override render() {
    const {options = [], orientation = 'horizontal', selectedColor, label, labelVisible} = this.props;
    return (
      <View
        role="radiogroup"
        aria-label={label}
        style={orientation === 'horizontal' ? styles.row : styles.column}
      >
        {labelVisible && <CustomText style={styles.label}>{label}</CustomText>}
        {options.map(({title, value}) => (
          <RadioButton
            key={value}
            title={title}
            selected={value === this.state.selectedItem}
            selectedColor={selectedColor}
            onOptionPress={() => this.select(value)}
          />
        ))}
      </View>
    );
  }

  private select(value: string) {
    // Pressing the selected option again neither clears it nor reports it.
    if (value === this.state.selectedItem) return;
    // The parent is told after the state has been updated, so `getValue` already returns the new
    // value inside its handler.
    this.setState({selectedItem: value}, () => this.props.onSelectionChange?.(value));
  }
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center'},
  column: {alignItems: 'flex-start'},
  label: {marginEnd: 10, fontSize: 15},
});
