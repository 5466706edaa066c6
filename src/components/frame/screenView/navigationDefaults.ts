import {getCurrentScreen} from '../../../store/screenInView';
import type {FrameProps} from '../../../store/screens';
import {Icons} from '../../../theme/Icons';

/** The title and the way back of a screen that was opened with these properties. */
export const getNavigationDefaults = ({
  title = '',
  isModal,
  isLastScreen,
  customBackButtonBehavior,
}: FrameProps) => {
  return {
    title,
    navigationIcon: isModal || isLastScreen ? Icons.generalMedium.close : undefined,
    onNavigationPress: () => {
      if (customBackButtonBehavior) customBackButtonBehavior();
      else getCurrentScreen()?.onBackPress();
    },
  };
};
