import type {View} from 'react-native';

/** Draws a view, in sight or not, into a JPEG file of the app's cache folder, as sharp as the screen. */
export type CaptureView = (view: View, path: string) => Promise<void>;
