import type {View} from 'react-native';

/**
 * Keeps the page from scrolling under a finger that drags a part of the view. The answer is asked at each movement;
 * the result ends it all.
 */
export type KeepPageStill = (view: View | null, isDragging: () => boolean) => () => void;
