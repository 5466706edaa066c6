import {Platform} from 'react-native';
import {GLOBAL_STORE_KEYS as KEYS} from '../store/constants/globalStoreKeys';
import {GlobalStore} from '../store/GlobalStore';
import {Constants} from '../theme/Constants';

/** How much of the screen's edge the camera, the corners and the system's own bars take. */
export const getSafeAreaHeight = (side: 'top' | 'bottom' = 'top'): number =>
  GlobalStore.get(side === 'top' ? KEYS.TOP_AREA_HEIGHT : KEYS.BOTTOM_AREA_HEIGHT) ?? 0;

/** What is left of the screen under the top bar. */
export const getContainerHeight = (): number =>
  Constants.screenHeight - Constants.topBarHeight - getSafeAreaHeight('top') - getSafeAreaHeight('bottom');

/** An iPhone without a notch has no safe area that keeps the top bar off its edge. */
export const getTopBarMargin = (): number =>
  Platform.OS === 'ios' && getSafeAreaHeight('top') === 0 ? Constants.iosNoNotchTopBarMarginTop : 0;
