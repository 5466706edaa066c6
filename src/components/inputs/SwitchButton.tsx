/*
 * Draws a row of equal segments with a thumb behind the active one. The active index lives twice:
 * in the state, which colors the texts and marks the selected tab, and in an animated value, which
 * places the thumb. Both start from `activeTab` and afterwards change together in `select`. A
 * press goes through `select` and then reports to the owner, while an owner that calls `select`
 * through a ref gets no report.
 */
import {Component, type ReactNode} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {isRtl} from '../../store/screenInView';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Constants} from '../../theme/Constants';
import {forText} from '../../theme/forText';
import {CustomText} from '../basics/CustomText';
import {glide} from '../basics/motion';
import {Touchable} from '../basics/Touchable';

interface SwitchButtonProps {
  buttonTextList: readonly string[];
  /** The customer has chosen another segment. */
  onValueChange?: (index: number) => void;
  /** The segment to start on. */
  activeTab?: number | string;
  /** The width of all segments together. */
  switchWidth?: number;
  switchHeight?: number;
  /** The layout's own direction when absent. */
  switchdirection?: 'rtl' | 'ltr';
  switchBorderRadius?: number;
  /** In milliseconds. */
  switchSpeedChange?: number;
  switchBorderColor?: string;
  switchBackgroundColor?: string;
  fontSize?: number;
  fontColor?: string;
  activeFontColor?: string;
  children?: ReactNode;
}

/** One of a few segments, marked by a thumb that slides to it. */
export class SwitchButton extends Component<SwitchButtonProps, {activeSwitch: number}> {
  /**
   * Must stay above `position`: class fields are set in order, and the animated value starts from
   * this state.
   */
  override state = {activeSwitch: this.firstSegment()};
  private readonly position = new Animated.Value(this.state.activeSwitch);

  /** Selects a segment without calling `onValueChange`. */
  select = (index: number, onSelected?: () => void) => {
    // `in` tests whether the list has this index. With two texts, 0 and 1 pass, while -1, 2 and
    // NaN leave everything as it was.
    if (!(index in this.props.buttonTextList)) return;
    this.setState({activeSwitch: index}, onSelected);
    // The value counts segments, not pixels, so it stays right when the width changes.
    glide(this.position, index, this.props.switchSpeedChange ?? 100).start();
  };

  override render() {
    const {
      buttonTextList,
      switchWidth = 100,
      switchHeight = 44,
      switchdirection = isRtl() ? 'rtl' : 'ltr',
      switchBorderRadius = 22,
      switchBorderColor = '#d4d4d4',
      switchBackgroundColor = '#fff',
      fontSize = 12,
      fontColor = Colors.textDark2,
      activeFontColor = '#fff',
      children,
    } = this.props;
    const height = forText(switchHeight);
    // In a top bar, buttons stand at both sides of it.
    const width = Math.max(switchWidth, Math.min(forText(switchWidth), Constants.screenWidth * 0.45));
    // The thumb and each segment share this size, so the thumb covers exactly one. A `width` of
    // 130 with two texts gives 65 each. The radius is one less than that of the frame, whose
    // border is 1 wide.
    const segment = {
      width: width / buttonTextList.length,
      height,
      borderRadius: switchBorderRadius - 1,
    };
    // `translateX` grows to the right in both layouts, so from the right edge the thumb needs
    // negative steps: index 1 at width 65 gives -65.
    const step = switchdirection === 'rtl' ? -segment.width : segment.width;
    return (
      <View>
        <View
          role="tablist"
          style={[
            styles.frame,
            {
              width: width + 2,
              height: height + 2,
              borderRadius: switchBorderRadius,
              borderColor: switchBorderColor,
              backgroundColor: switchBackgroundColor,
            },
          ]}
        >
          <Animated.View
            style={[
              styles.thumb,
              segment,
              {transform: [{translateX: Animated.multiply(this.position, step)}]},
            ]}
          />
          {buttonTextList.map((text, index) => {
            // Follows the state, so the text changes color without waiting for the thumb to
            // arrive.
            const isActive = index === this.state.activeSwitch;
            return (
              <Touchable
                key={index}
                accessibilityRole="tab"
                aria-selected={isActive}
                activeOpacity={1}
                hitSlop={{top: 7, bottom: 7}}
                style={[styles.segment, segment]}
                onPress={() => this.press(index)}
              >
                <CustomText
                  fontWeight="bold"
                  numberOfLines={1}
                  // As far as the segment grows with it.
                  maxFontSizeMultiplier={width / switchWidth}
                  style={{fontSize, color: isActive ? activeFontColor : fontColor}}
                >
                  {text}
                </CustomText>
              </Touchable>
            );
          })}
        </View>
        {children}
      </View>
    );
  }

  /**
   * Turns "1" into 1. An absent or non-numeric `activeTab` becomes NaN, which isn't in the list,
   * so the first segment is taken. Runs only at creation: a later change of `activeTab` moves
   * nothing.
   */
  private firstSegment(): number {
    const {activeTab, buttonTextList} = this.props;
    const index = Number(activeTab);
    return index in buttonTextList ? index : 0;
  }

  /**
   * Pressing the active segment reports nothing. The owner is called after the new state is
   * applied, so it can already rely on it.
   */
  private press(index: number) {
    if (index !== this.state.activeSwitch) this.select(index, () => this.props.onValueChange?.(index));
  }
}

const styles = StyleSheet.create({
  frame: {flexDirection: 'row', borderWidth: 1},
  thumb: {position: 'absolute', start: 0, top: 0, backgroundColor: CustomerColors.switchAndRadioButtonColor},
  segment: {alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4},
});
