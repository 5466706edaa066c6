import {Component} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '../../../theme/Colors';
import {Icon} from '../../basics/Icon';
import {Touchable} from '../../basics/Touchable';
import {looksAlike} from './looksAlike';

export interface ToolbarButton {
  /** A glyph code of `Icons`. */
  icon: string;
  iconColor?: string;
  iconSize?: number;
  /** Further presses do nothing until the promise that it returns has ended. */
  onPress?: () => unknown;
  disabled?: boolean;
  /** What the button does, for those who can't see it. */
  accessibilityLabel?: string;
}

interface TopToolbarProps {
  topToolbarButtons: readonly ToolbarButton[];
}

/** The row of icons above a screen's content. */
export class TopToolbar extends Component<TopToolbarProps> {
  override shouldComponentUpdate(props: TopToolbarProps) {
    return !looksAlike(this.props, props, 'topToolbarButtons');
  }

  override render() {
    return (
      <View role="toolbar" style={styles.row}>
        {this.props.topToolbarButtons.map((button, index) => (
          <Touchable
            key={`${index} ${button.icon}`}
            accessibilityLabel={button.accessibilityLabel}
            disabled={button.disabled}
            style={[styles.button, button.disabled && styles.disabled]}
            onPress={() => this.props.topToolbarButtons[index]?.onPress?.()}
          >
            <Icon
              icon={button.icon}
              size={button.iconSize ?? 20}
              color={button.iconColor ?? Colors.textDark}
            />
          </Touchable>
        ))}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingHorizontal: 5,
    backgroundColor: Colors.grayBackGround,
  },
  button: {minWidth: 40, height: 40, alignItems: 'center', justifyContent: 'center'},
  disabled: {opacity: 0.4},
});
