import {Platform, StatusBar} from 'react-native';
import {windowSize} from '../platform/window';
import {eventEmitter} from '../store/eventEmitter';
import {isSmallScreen} from '../util/ResponsiveUtils';

const {width: screenWidth, height: screenHeight} = windowSize;

/** Sizes in layout units, and other values that all screens share. Measured once, because the app never rotates. */
export const Constants = {
  headerHeight: Platform.OS === 'ios' ? 66 : 46,
  homeScreenBackgroundHeight: 150,
  screenHeight,
  screenWidth,
  viewPadding: 10,
  modalViewPadding: 15,
  windowPadding: Platform.OS === 'ios' ? 0 : 15,
  topBarHeight: 70,
  iosNoNotchTopBarMarginTop: 20,
  topBarIconSize: () => (isSmallScreen() ? 20 : 25),
  statusBarHeight: StatusBar.currentHeight ?? 0,
  transferDestinationInputViewHeight: 180,
  billBorderStartWidth: 5,
  textSmall: 11,
  textMedium: 13,
  textLarge: 16,
  buttonHeight: 42,
  /** The one main action of a screen or a sheet. */
  mainButtonHeight: 50,
  /** The minimum height of a row in a list. */
  rowHeight: 68,
  /** The minimum height of everything that can be pressed. */
  touchHeight: 44,
  sliderItemWidth: screenWidth * 0.9,
  sliderItemHeightLarge: screenWidth * 0.9 * 0.62,
  /** The corners of cards in a list. */
  roundRadius: 4,
  /** The corners of fields, buttons and sheets. */
  fieldRadius: 10,
  roundedRadius: 50,
  eventEmitter,
  /** Put in front of numbers and Latin text, so that they keep their order inside Persian text. */
  LTR_CHAR: '\u200E',
  RTL_CHAR: '\u200F',
  statusBarDefaults: {backgroundColor: '#ffffff', style: 'dark'},
  cardItemWidth: screenWidth * 0.93,
  cardItemHeight: screenWidth * 0.93 * 0.6,
  cardItemMaxWidth: 350,
  cardItemMaxHeight: 210,
  paymentSliderHeight: 320,
} as const;
