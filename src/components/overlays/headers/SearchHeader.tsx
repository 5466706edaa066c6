import {Component, createRef} from 'react';
import {Animated, StyleSheet} from 'react-native';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {i18n} from '../../../i18n/i18n';
import {isRtl} from '../../../store/screenInView';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';
import {CustomText} from '../../basics/CustomText';
import {CustomTextInput} from '../../inputs/CustomTextInput';
import {Icon} from '../../basics/Icon';
import {HeaderBar} from './HeaderBar';
import {glide} from '../../basics/motion';
import {Touchable} from '../../basics/Touchable';

interface SearchHeaderProps {
  title?: string;
  onChangeText?: (text: string) => void;
  /** For a caller that keeps the text itself. */
  value?: string;
  /** What the close button closes; every open sheet when absent. */
  modalRef?: Pick<OpenModal, 'close'>;
  backgroundColor?: string;
  inputBackgroundColor?: string;
  textColor?: string;
}

interface State {
  isSearching: boolean;
  text: string;
}

/** The header of a sheet. A press replaces its title by a search field, which then stays. */
export class SearchHeader extends Component<SearchHeaderProps, State> {
  override state = {isSearching: false, text: ''};
  private readonly opening = new Animated.Value(0);
  private readonly field = createRef<CustomTextInput>();

  override render() {
    const {backgroundColor = CustomerColors.modalCustomHeader.background, textColor = Colors.textLight} =
      this.props;
    return (
      <HeaderBar backgroundColor={backgroundColor} closeColor={textColor} sheet={this.props.modalRef}>
        {this.state.isSearching ? this.renderField(textColor) : this.renderTitle(textColor)}
      </HeaderBar>
    );
  }

  private get inputColor() {
    return this.props.inputBackgroundColor ?? CustomerColors.modalCustomHeader.inputBackground;
  }

  private renderTitle(color: string) {
    return (
      <>
        <CustomText
          role="heading"
          numberOfLines={2}
          maxFontSizeMultiplier={1.3}
          style={[styles.title, {color}]}
        >
          {this.props.title}
        </CustomText>
        <Touchable
          accessibilityLabel={i18n('general.search')}
          style={[styles.search, {backgroundColor: this.inputColor}]}
          hitSlop={10}
          onPress={this.animateIn}
        >
          <Icon icon={Icons.generalMedium.search} size={Constants.topBarIconSize()} color={color} />
        </Touchable>
      </>
    );
  }

  private renderField(color: string) {
    const {value = this.state.text} = this.props;
    return (
      <Animated.View
        style={[
          styles.field,
          {
            opacity: this.opening,
            transform: [{scaleX: this.opening}],
            transformOrigin: isRtl() ? 'right' : 'left',
          },
        ]}
      >
        <CustomTextInput
          ref={this.field}
          displayLabel={false}
          placeholder={i18n('general.search')}
          placeholderTextColor={color}
          icon={Icons.generalMedium.search}
          iconColor={color}
          iconSize={20}
          value={value}
          onChangeText={this.search}
          inputStyles={[styles.input, {color, backgroundColor: this.inputColor}]}
        />
        {value !== '' && (
          <Touchable
            accessibilityLabel={i18n('general.erase')}
            style={styles.clear}
            onPress={() => this.search('')}
          >
            <Icon icon={Icons.clear} size={15} color={color} />
          </Touchable>
        )}
      </Animated.View>
    );
  }

  private readonly animateIn = () => {
    this.setState({isSearching: true});
    glide(this.opening, 1, 300).start(() => this.field.current?.focus());
  };

  private readonly search = (text: string) => {
    this.setState({text});
    this.props.onChangeText?.(text);
  };
}

const styles = StyleSheet.create({
  title: {flexShrink: 1, marginStart: 15, marginEnd: 10, lineHeight: 24},
  search: {width: 38, height: 38, borderRadius: 19, alignItems: 'center', justifyContent: 'center'},
  field: {flex: 1, minWidth: 0, marginStart: 15},
  input: {height: 40, minHeight: 40, paddingEnd: 40, borderWidth: 0, borderRadius: 20, fontSize: 14},
  clear: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: 0,
    width: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
