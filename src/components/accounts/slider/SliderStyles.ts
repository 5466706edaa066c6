/*
 * Works out the sizes and styles that the faces share. The numbers are computed once, when the
 * module loads, from the screen's measures, and the styles below are built on them.
 */
import {StyleSheet, type ViewStyle} from 'react-native';
import {Constants} from '../../../theme/Constants';
import {isSmallScreen} from '../../../util/ResponsiveUtils';

const small = isSmallScreen();

export const itemWidth = Constants.screenWidth - 50;
/**
 * On a screen 400 wide an item is 350 and its face 346.5, unless the maximum is smaller.
 */
export const faceWidth = Math.min(itemWidth * 0.99, Constants.cardItemMaxWidth);
export const faceHeight = Math.min(Constants.cardItemHeight, Constants.cardItemMaxHeight);

export const isNarrow = Constants.screenWidth < 350;
const smallLines = {height: 25, fontSize: 10};
const largeLines = {height: 30, fontSize: 13};
/** The lines of a face: on a narrow phone an IBAN, which the back shows, needs small letters. */
export const lines = {
  front: small ? smallLines : largeLines,
  back: small || isNarrow ? smallLines : largeLines,
};

/**
 * Counts only when there is a footer; without one the container adds 30 to the card's height.
 */
const FOOTER_ROOM = small ? 180 : 100;

export const SliderStyles = {
  // A function, unlike the fixed styles below, because the height depends on the footer.
  sliderContainer: (hasFooter: boolean): ViewStyle => ({
    height: Constants.cardItemMaxHeight + (hasFooter ? FOOTER_ROOM : 30),
    alignItems: 'center',
    justifyContent: 'center',
  }),
  ...StyleSheet.create({
    carouselContainer: {width: Constants.screenWidth, height: '100%'},
    sliderEdge: {position: 'absolute', top: 0, bottom: 0, width: 25},
    sliderEdgeStart: {start: 0},
    sliderEdgeEnd: {end: 0},
    back: {flex: 1, paddingTop: 15, paddingHorizontal: isNarrow ? 15 : 20, pointerEvents: 'box-none'},
    /** The slider's place, for screens that load before they have one. */
    loadingContainer: {
      minHeight: Constants.cardItemMaxHeight + 30,
      alignItems: 'center',
      justifyContent: 'center',
    },
  }),
};
