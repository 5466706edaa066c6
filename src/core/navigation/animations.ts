import type {ScreenOptions} from '../../platform/navigation';
import {isRtl} from '../../store/screenInView';
import {Constants} from '../../theme/Constants';

type Animations = NonNullable<ScreenOptions['animations']>;

const slide = (axis: 'translateX' | 'translateY', outside: number): Animations => ({
  push: {[axis]: {from: outside, to: 0}, opacity: {from: 0, to: 1}, duration: 300},
  pop: {[axis]: {from: 0, to: outside}, opacity: {from: 1, to: 0}, duration: 500},
});

/** Ordinary screens come from the end edge. */
export const getSlideRightLeftAnimationConfigs = (): Animations =>
  slide('translateX', (isRtl() ? -2 : 2) * Constants.screenWidth);

export const getSlideUpDownAnimationConfigs = (): Animations => slide('translateY', Constants.screenHeight);
