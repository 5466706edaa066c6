import {Component} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {hasLargeText} from '../../../theme/forText';
import {CustomButton} from '../../basics/CustomButton';
import {CustomButtonStyles as looks} from '../../basics/CustomButtonStyles';
import {CustomText} from '../../basics/CustomText';
import {Icon} from '../../basics/Icon';
import {ReadFirst} from '../../basics/ReadFirst';
import {Touchable} from '../../basics/Touchable';
import {looksAlike} from './looksAlike';

export interface FooterButton {
  text: string;
  /** A glyph code of `Icons`. */
  icon?: string;
  /** Further presses do nothing until the promise that it returns has ended. */
  onPress: () => unknown;
  /** Only for the "flat" footer. Its main button is filled, and brings something about: it has to be seen first. */
  style?: 'primary' | 'secondary' | 'default';
  /** The main button does nothing that couldn't be undone; see `ReadFirst`. */
  leadsOn?: boolean;
  disable?: boolean;
}

export interface FooterViewProps {
  /** False leaves the place empty. */
  footerButtons: readonly (FooterButton | false)[];
  footerButtonsAlign?: 'flex-start' | 'center' | 'flex-end' | 'space-between';
  /** "flat": large buttons of equal width; "default": plain ones on a coloured band. */
  footerButtonsStyle?: 'default' | 'flat';
  contentBackgroundColor?: string;
  footerBackgroundColor?: string;
}

/** The buttons at the lower edge of a screen. */
export class FooterView extends Component<FooterViewProps> {
  override shouldComponentUpdate(props: FooterViewProps) {
    return !looksAlike(this.props, props, 'footerButtons');
  }

  override render() {
    const {
      footerButtons,
      footerButtonsAlign: justifyContent = 'flex-start',
      footerButtonsStyle = 'default',
      contentBackgroundColor = Colors.white,
      footerBackgroundColor = CustomerColors.primary,
    } = this.props;
    const main = footerButtons.filter(button => button && button.style === 'primary');
    const isFlat = footerButtonsStyle === 'flat';
    const backgroundColor = isFlat ? contentBackgroundColor : footerBackgroundColor;
    return (
      <ReadFirst
        step={main.map(button => button && button.text).join()}
        leadsOn={main.every(button => button && button.leadsOn)}
        style={[styles.row, isFlat && styles.flatRow, {justifyContent, backgroundColor}]}
      >
        {footerButtons.map((button, index) => {
          const press = () => this.press(index);
          if (isFlat)
            return (
              <View key={index} style={styles.share}>
                {button && <FlatButton {...button} onPress={press} />}
              </View>
            );
          return button ? <PlainButton key={index} {...button} onPress={press} /> : <View key={index} />;
        })}
      </ReadFirst>
    );
  }

  private press(index: number) {
    const button = this.props.footerButtons[index];
    return button ? button.onPress() : undefined;
  }
}

const PlainButton = ({text, icon, disable, onPress}: FooterButton) => (
  <Touchable disabled={disable} style={[styles.plain, disable && styles.disabled]} onPress={() => onPress()}>
    {icon && <Icon icon={icon} size={22} color={Colors.white} />}
    <CustomText numberOfLines={hasLargeText ? 2 : 1} maxFontSizeMultiplier={1.3} style={styles.plainText}>
      {text}
    </CustomText>
  </Touchable>
);

const FlatButton = ({text, icon, disable, onPress, style}: FooterButton) => {
  const color = style === 'primary' ? Colors.white : CustomerColors.primary;
  return (
    <CustomButton
      title={text}
      iconSource={icon}
      disable={disable}
      onPress={onPress}
      backgroundStyles={[
        looks.fullWidth,
        looks.small,
        styles.whole,
        style === 'primary' ? looks.primary : looks.secondary,
      ]}
      textStyles={[{color}]}
    />
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10},
  flatRow: {alignItems: 'stretch', paddingTop: 10, paddingBottom: 15},
  /** As high as the one beside it, whose text may need two lines. */
  whole: {flexGrow: 1},
  share: {flex: 1, paddingHorizontal: 5},
  plain: {
    // The longer one goes on in the next line, and leaves the shorter one whole.
    flexShrink: hasLargeText ? 0 : 1,
    maxWidth: hasLargeText ? '60%' : '100%',
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 5,
    paddingVertical: 15,
  },
  disabled: {opacity: 0.4},
  plainText: {flexShrink: 1, marginStart: 5, lineHeight: 22, color: Colors.white},
});
