import {getUpdateInfo} from '../domain/update/knownUpdate';
import {appIsMobileBank, appIsOtp, appThemeIsPro} from '../store/build';
import {getCurrentScreen, isRtl} from '../store/screenInView';
import {resetStoredData} from './resetStoredData';
import {getContainerHeight, getSafeAreaHeight, getTopBarMargin} from './safeArea';

/** Agreed names for `core/utilities`. The app itself imports from the files above. */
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
