import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {getCurrentScreen} from '../../../store/screenInView';
import {Icons} from '../../../theme/Icons';

/** The title and the way back of the screen that is being drawn, as it was opened. */
export const getNavigationDefaults = () => {
  const {
    title = '',
    isModal,
    isLastScreen,
    customBackButtonBehavior,
  } = GlobalStore.get(KEYS.SCREEN_PROPS) ?? {};
  return {
    title,
    navigationIcon: isModal || isLastScreen ? Icons.generalMedium.close : undefined,
    onNavigationPress: () => {
      if (customBackButtonBehavior) customBackButtonBehavior();
      else getCurrentScreen()?.onBackPress();
    },
  };
};
