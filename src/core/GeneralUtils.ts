import {appIsMobileBank, appIsOtp, appThemeIsPro} from '../store/build';
import {getCurrentScreen, isRtl} from '../store/screenInView';
import {resetStoredData} from './resetStoredData';
import {getContainerHeight, getSafeAreaHeight, getTopBarMargin} from './safeArea';
import {getUpdateInfo} from './update/knownUpdate';

/** Small questions about the build, the layout and the screen in view. */
export const GeneralUtils = {
  appIsMobileBank,
  appIsOtp,
  appThemeIsPro,
  isRtl,
  getCurrentScreen,
  getUpdateInfo,
  getContainerHeight,
  getTopBarMargin,
  getSafeAreaHeight,
  resetStoredData,
};
