import {Component, type ReactNode} from 'react';
import {StyleSheet, View, type GestureResponderEvent} from 'react-native';
import {getTopBarMargin} from '../../../core/safeArea';
import {i18n} from '../../../i18n/i18n';
import type {TextKey} from '../../../i18n/keys';
import {Coverable} from '../../../platform/reach';
import {isRtl} from '../../../store/screenInView';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {Title, TitlePlace} from '../../basics/Title';
import {looksAlike} from './looksAlike';
import {TopBarButton, topBarButtonWidth} from './TopBarButton';

export interface TopBarAction {
  /** A glyph code of `Icons`. */
  icon: string;
  /** Further presses do nothing until the promise that it returns has ended. */
  onPress: (event: GestureResponderEvent) => unknown;
  /** What the button does: shown by a long press, and read out by screen readers. */
  tooltip?: string;
  disabled?: boolean;
}

interface TopBarProps {
  title?: string;
  /** Takes the place of the title. */
  centerView?: ReactNode;
  color?: string;
  textAndIconColor?: string;
  onNavigationPress?: (event: GestureResponderEvent) => unknown;
  /** The arrow that points back when absent. */
  navigationIcon?: string;
  showNavigationButton?: boolean;
  /** Floats over the content. */
  absolute?: boolean;
  actionButtons?: readonly TopBarAction[];
  /** The search lies over it. */
  covered?: boolean;
}

interface State {
  /** Set by `setActionButtons`. They replace the prop. */
  actionButtons?: readonly TopBarAction[];
}

/** Points to where the customer has come from. */
export const backArrow = (): string => (isRtl() ? Icons.generalMedium.right : Icons.generalMedium.left);

/** For screen readers. */
const labelOf = (navigationIcon?: string): TextKey => {
  if (navigationIcon === Icons.home) return 'bottomTabs.home';
  return navigationIcon === Icons.generalMedium.close ? 'general.close' : 'general.back';
};

export class TopBar extends Component<TopBarProps, State> {
  override state: State = {};

  override shouldComponentUpdate(props: TopBarProps, state: State) {
    return state !== this.state || !looksAlike(this.props, props, 'actionButtons');
  }

  setActionButtons = (actionButtons: readonly TopBarAction[]) => this.setState({actionButtons});

  override render() {
    const {
      title,
      centerView,
      color = Colors.white,
      textAndIconColor = Colors.textDark,
      navigationIcon,
      showNavigationButton = true,
      absolute = false,
      covered = false,
    } = this.props;
    const buttons = this.actionButtons();
    const startWidth = topBarButtonWidth();
    const endWidth = Math.max(Spacing.cards, topBarButtonWidth() * buttons.length);
    const flexBasis = Math.max(startWidth, endWidth);
    return (
      <Coverable
        covered={covered}
        style={[styles.bar, absolute && styles.floating, {backgroundColor: color}]}
      >
        <View style={[styles.row, {marginTop: getTopBarMargin()}]}>
          <View style={[styles.side, {flexBasis, minWidth: startWidth}]}>
            {showNavigationButton && (
              <TopBarButton
                icon={navigationIcon ?? backArrow()}
                color={textAndIconColor}
                label={i18n(labelOf(navigationIcon))}
                onPress={event => this.props.onNavigationPress?.(event)}
              />
            )}
          </View>
          {centerView ? (
            <TitlePlace style={styles.center}>{centerView}</TitlePlace>
          ) : title ? (
            <Title
              numberOfLines={2}
              maxFontSizeMultiplier={1.3}
              style={[styles.title, {color: textAndIconColor}]}
            >
              {title}
            </Title>
          ) : null}
          <View style={[styles.side, styles.end, {flexBasis, minWidth: endWidth}]}>
            {buttons.map(({icon, tooltip, disabled}, index) => (
              <TopBarButton
                key={`${index} ${icon}`}
                icon={icon}
                color={textAndIconColor}
                tooltip={tooltip}
                disabled={disabled}
                onPress={event => this.actionButtons()[index]?.onPress(event)}
              />
            ))}
          </View>
        </View>
      </Coverable>
    );
  }

  private readonly actionButtons = () => this.state.actionButtons ?? this.props.actionButtons ?? [];
}

const styles = StyleSheet.create({
  bar: {width: '100%', zIndex: 2},
  floating: {position: 'absolute', top: 0},
  row: {flexDirection: 'row', alignItems: 'center', height: Constants.topBarHeight},
  // Equally wide, so that the title stands in the middle, until a long one needs their room.
  side: {flexGrow: 1, flexShrink: 1, flexDirection: 'row'},
  end: {justifyContent: 'flex-end'},
  center: {height: '100%', alignItems: 'center', justifyContent: 'center'},
  // Two of its lines fit into the bar, in larger text too.
  title: {...Typography.title, lineHeight: 24, flexShrink: 1, paddingHorizontal: 5, textAlign: 'center'},
});
