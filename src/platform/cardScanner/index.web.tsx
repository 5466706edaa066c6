import {useEffect, useEffectEvent} from 'react';
import {inLanguage, panelButton, panelField, showDevicePanel} from '../devicePanel';
import type {CardCameraProps, CardScanner} from './types';

/** Whoever sits before the browser says which card lies before the camera. */
const Camera = ({onCompleted, onFailed}: CardCameraProps) => {
  const complete = useEffectEvent(onCompleted);
  const fail = useEffectEvent(onFailed);
  useEffect(() => {
    const field = panelField('6037 9912 3456 7893', 'scanned_card_number');
    // So low that the hint above it can be read.
    const panel = showDevicePanel(inLanguage('کارت روبه‌روی دوربین', 'The card before the camera'), [
      field,
      panelButton('✓', 'card_scan_complete', () => complete(field.value || field.placeholder)),
      panelButton('✗', 'card_scan_fail', () => fail()),
    ]);
    return () => panel.remove();
  }, []);
  return null;
};

export const cardScanner: CardScanner | undefined = {
  mayUseCamera: () => Promise.resolve(true),
  Camera,
};
