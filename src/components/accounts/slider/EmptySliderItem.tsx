/*
 * Fills the place of the carousel with a picture and a message when `ItemSlider` has no items,
 * whether the list is empty or failed to load.
 */
import {Image, StyleSheet, View, type ImageRequireSource} from 'react-native';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {CustomText} from '../../basics/CustomText';
import {faceHeight} from './SliderStyles';

interface EmptySliderItemProps {
  image: ImageRequireSource;
  /**
   * Shown as it is, so the caller translates it first.
   */
  message: string;
  textColor?: string;
}

/** Stands where there is no card or deposit to show. */
export const EmptySliderItem = ({image, message, textColor = Colors.white}: EmptySliderItemProps) => (
  <View style={styles.box}>
    <Image source={image} style={styles.image} resizeMode="contain" />
    <CustomText style={[styles.message, {color: textColor}]}>{message}</CustomText>
  </View>
);

/**
 * The box is as high as a `FaceBox`, and its width is the smaller of the two constants, so the
 * maximum takes effect once `cardItemWidth` exceeds it.
 */
const styles = StyleSheet.create({
  box: {
    width: Math.min(Constants.cardItemWidth, Constants.cardItemMaxWidth),
    height: faceHeight,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.12)',
  },
  image: {width: '100%', height: 75},
  message: {marginTop: 10, paddingHorizontal: 15, fontSize: 11, textAlign: 'center'},
});
