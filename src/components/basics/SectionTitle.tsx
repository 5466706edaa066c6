/*
 * Draws one row that holds an optional icon, the title as a heading and an optional action. The
 * title takes all the space that is left, which pushes the action to the end of the row. Whether a
 * spinner stands in the action's place is kept in the component's own state, not in a prop, so an
 * owner switches it through a ref with the two public methods.
 */
import {Component} from 'react';
import {ActivityIndicator, StyleSheet, View, type ViewProps} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from './CustomText';
import {Icon} from './Icon';
import {Touchable} from './Touchable';

/**
 * Icon and handler come together or not at all, so the compiler rejects an icon that does nothing
 * when pressed.
 */
type Action =
  | {actionIcon?: undefined; onActionIconPress?: undefined; actionLabel?: undefined}
  | {
      actionIcon: string;
      onActionIconPress: () => unknown;
      /** What a screen reader says of the icon. */
      actionLabel?: string;
    };

type SectionTitleProps = ViewProps &
  Action & {
    title?: string;
    titleColor?: string;
    titleIcon?: string;
    titleIconColor?: string;
    iconColor?: string;
  };

/** The heading of a section of a screen, with an action at its end. */
export class SectionTitle extends Component<SectionTitleProps, {showIconLoading: boolean}> {
  override state = {showIconLoading: false};

  /** Puts a spinner in the place of the action icon. */
  showIconLoading = () => this.setState({showIconLoading: true});
  /**
   * Has to be called after a failure too: nothing in this class ends the spinner by itself, and
   * the action can't be pressed while it turns.
   */
  hideIconLoading = () => this.setState({showIconLoading: false});

  override render() {
    const {
      title,
      titleColor = Colors.textDark,
      titleIcon,
      titleIconColor = Colors.textDark,
      actionIcon,
      iconColor = Colors.textDark,
      onActionIconPress,
      actionLabel = title,
      style,
      ...viewProps
    } = this.props;
    // The caller's style comes last and so wins over the row's own. Without actionLabel, the
    // screen reader gets the title as the name of the action.
    return (
      <View {...viewProps} style={[styles.row, style]}>
        {titleIcon && <Icon icon={titleIcon} size={20} color={titleIconColor} />}
        <View style={styles.title}>
          <CustomText role="heading" fontWeight="bold" style={[styles.titleText, {color: titleColor}]}>
            {title}
          </CustomText>
        </View>
        {actionIcon && (
          <View style={[styles.action, styles.atEdge]}>
            {this.state.showIconLoading ? (
              <ActivityIndicator aria-label={i18n('general.pleaseWait')} color={Colors.darkGray} size={18} />
            ) : (
              <Touchable
                accessibilityLabel={actionLabel}
                style={styles.action}
                onPress={() => onActionIconPress()}
              >
                <Icon icon={actionIcon} size={20} color={iconColor} />
              </Touchable>
            )}
          </View>
        )}
      </View>
    );
  }
}

/**
 * The pressable box is 44 wide and centres an icon of 20, which leaves (44 - 20) / 2 = 12 on each
 * side. The margin of -12 takes back just that, so a new icon size or box width needs a new
 * margin.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.tight,
    minHeight: Constants.touchHeight,
    backgroundColor: Colors.white,
  },
  title: {flex: 1},
  titleText: Typography.caption,
  action: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  /** The icon itself, not what can be pressed around it, ends where the row does. */
  atEdge: {marginEnd: -12},
});
