import {File, Paths} from 'expo-file-system';
import {captureRef} from 'react-native-view-shot';
import type {CaptureView} from './types';

export const captureView: CaptureView = async (view, path) => {
  const captured = await captureRef(view, {format: 'jpg', quality: 0.9, result: 'tmpfile'});
  const file = new File(Paths.cache, path);
  file.parentDirectory.create({intermediates: true, idempotent: true});
  await new File(captured).move(file);
};
