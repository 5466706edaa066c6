/*
 * Draws a chip that keeps its own on or off state, starting from `defaultValue`. It has no
 * callback for changes: the owner reads it with `getValue` and sets it with `setValue` through a
 * ref.
 */
import {Component} from 'react';
import {StyleSheet} from 'react-native';
import {Colors} from '../../theme/Colors';
import {CustomText} from '../basics/CustomText';
import {Touchable} from '../basics/Touchable';

interface ToggleButtonProps {
  title?: string;
  defaultValue?: boolean;
}

/** A chip that is on or off. */
export class ToggleButton extends Component<ToggleButtonProps, {value: boolean}> {
  override state = {value: this.props.defaultValue ?? false};

  /**
   * Right after `setValue` or `toggle` this may still return the old value, since React applies
   * state later. `toggle` builds on the latest queued value, so two in a row cancel out.
   */
  getValue = () => this.state.value;
  setValue = (value: boolean) => this.setState({value});
  toggle = () => this.setState(({value}) => ({value: !value}));

  override render() {
    const {value} = this.state;
    return (
      <Touchable
        accessibilityRole="switch"
        aria-checked={value}
        activeOpacity={1}
        style={styles.touchArea}
        onPress={this.toggle}
      >
        <CustomText style={[styles.chip, value && styles.on]}>{this.props.title}</CustomText>
      </Touchable>
    );
  }
}

const styles = StyleSheet.create({
  touchArea: {alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center'},
  chip: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: Colors.lightGray,
  },
  on: {backgroundColor: Colors.orange},
});
