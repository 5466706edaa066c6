import {use} from 'react';
import {StyleSheet, View, type ViewProps} from 'react-native';
import {TitleContext} from '../../platform/reach';
import {CustomText, type CustomTextProps} from './CustomText';

/** Keyboard and screen reader begin here when the screen has opened. One a screen. */
export const TitlePlace = ({style, ...props}: ViewProps) => (
  <View {...props} ref={use(TitleContext)} tabIndex={-1} style={[styles.place, style]} />
);

/** What a screen is. Where a language has no text for it, a screen reader passes it over. */
export const Title = (text: CustomTextProps) => (
  <TitlePlace accessible={Boolean(text.children)} role={text.children ? 'heading' : undefined}>
    <CustomText {...text} />
  </TitlePlace>
);

const styles = StyleSheet.create({place: {flexShrink: 1, outlineStyle: 'solid', outlineWidth: 0}});
