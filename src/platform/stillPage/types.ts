import type {View} from 'react-native';

/**
 * Keeps the page from scrolling while a finger drags a part of the view. `isDragging` is called at each movement. Call
 * the result to remove the listener.
 */
export type KeepPageStill = (view: View | null, isDragging: () => boolean) => () => void;
