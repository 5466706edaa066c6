import type {BiometricPrompt} from './types';

interface SensorEvents {
  onMatch: () => void;
  onOther: () => void;
  onCancel: () => void;
  onStop: () => void;
}

/** Above everything that the app draws, as the phone's own prompt is. */
const PANEL = `position:fixed; bottom:0; left:50%; translate:-50%; z-index:100000; width:min(100%, 412px);
  box-sizing:border-box; padding:16px; display:flex; flex-wrap:wrap; gap:12px; justify-content:center;
  background:#222; color:#fff; font:15px sans-serif; border-radius:12px 12px 0 0`;

const button = (text: string, label: string, onPress: () => void): HTMLButtonElement => {
  const element = document.createElement('button');
  element.textContent = text;
  element.setAttribute('aria-label', label);
  element.style.cssText = 'font:inherit; padding:8px 16px; cursor:pointer';
  element.onclick = onPress;
  // An open sheet would take the focus back before the click.
  element.onmousedown = event => event.preventDefault();
  return element;
};

/** A panel with a finger (or face) that the sensor knows, and one that it doesn't. */
export const showSensor = ({message, cancelLabel}: BiometricPrompt, events: SensorEvents): {stop(): void} => {
  const panel = document.createElement('div');
  panel.setAttribute('role', 'dialog');
  panel.setAttribute('aria-label', message);
  panel.style.cssText = PANEL;
  const title = document.createElement('div');
  title.textContent = message;
  title.style.cssText = 'flex-basis:100%; text-align:center';
  panel.append(
    title,
    button('✓', 'sensor_match', events.onMatch),
    button('✗', 'sensor_no_match', events.onOther),
    button(cancelLabel, 'sensor_cancel', events.onCancel),
  );
  document.body.append(panel);
  return {
    stop: () => {
      panel.remove();
      events.onStop();
    },
  };
};
