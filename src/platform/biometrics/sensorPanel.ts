import {panelButton, panelText, showDevicePanel} from '../devicePanel';
import type {BiometricPrompt} from './types';

interface SensorEvents {
  onMatch: () => void;
  onOther: () => void;
  onCancel: () => void;
  onStop: () => void;
}

/** Stands in for the phone's fingerprint prompt: ✓ is a finger that matches, ✗ one that doesn't. */
export const showSensor = ({message, cancelLabel}: BiometricPrompt, events: SensorEvents): {stop(): void} => {
  const panel = showDevicePanel(message, [
    panelText(message),
    panelButton('✓', 'sensor_match', events.onMatch),
    panelButton('✗', 'sensor_no_match', events.onOther),
    panelButton(cancelLabel, 'sensor_cancel', events.onCancel),
  ]);
  return {
    stop: () => {
      panel.remove();
      events.onStop();
    },
  };
};
