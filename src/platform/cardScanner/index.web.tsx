import {useEffect, useEffectEvent} from 'react';
import {inLanguage, panelButton, panelField, showDevicePanel} from '../devicePanel';
import type {CardCameraProps, CardScanner} from './types';

/** Stands in for the camera: the user types the card number that the scanner should read. */
const Camera = ({onCompleted, onFailed}: CardCameraProps) => {
  const complete = useEffectEvent(onCompleted);
  const fail = useEffectEvent(onFailed);
  useEffect(() => {
    const field = panelField('6037 9912 3456 7893', 'scanned_card_number');
    // At the bottom edge, so that it doesn't cover the screen's hint.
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
