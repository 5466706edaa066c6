import {isRtl} from './layoutDirection';

/** Lies above everything that the app draws, like a phone's own dialogs. */
const PANEL = `position:fixed; left:50%; translate:-50%; z-index:100000; width:min(100%, 412px);
  box-sizing:border-box; padding:16px; display:flex; flex-wrap:wrap; gap:12px; justify-content:center;
  background:#222; color:#fff; font:15px sans-serif`;

const EDGES = {bottom: 'bottom:0; border-radius:12px 12px 0 0', top: 'top:0; border-radius:0 0 12px 12px'};

/** Chooses the text for a panel by the app's language, as a phone would. */
export const inLanguage = (persian: string, english: string): string => (isRtl() ? persian : english);

export const panelButton = (text: string, label: string, onPress: () => void): HTMLButtonElement => {
  const element = document.createElement('button');
  element.textContent = text;
  element.setAttribute('aria-label', label);
  element.style.cssText = 'font:inherit; padding:8px 16px; cursor:pointer';
  element.onclick = onPress;
  // Don't take the focus: an open sheet would take it back before the click arrives.
  element.onmousedown = event => event.preventDefault();
  return element;
};

export const panelText = (text: string): HTMLElement => {
  const element = document.createElement('div');
  element.textContent = text;
  element.dir = 'auto';
  element.style.cssText = 'flex-basis:100%; text-align:center';
  return element;
};

/** For a number. */
export const panelField = (example: string, label: string): HTMLInputElement => {
  const element = document.createElement('input');
  element.inputMode = 'numeric';
  element.placeholder = example;
  element.setAttribute('aria-label', label);
  element.style.cssText = 'flex-basis:100%; font:inherit; padding:10px; text-align:center; direction:ltr';
  return element;
};

/**
 * Shows a panel in the browser in place of something that a phone shows itself, such as a permission dialog. The caller
 * removes it.
 */
export const showDevicePanel = (
  label: string,
  content: HTMLElement[],
  edge: keyof typeof EDGES = 'bottom',
): HTMLElement => {
  const panel = document.createElement('div');
  panel.setAttribute('role', 'dialog');
  panel.setAttribute('aria-label', label);
  panel.style.cssText = `${PANEL}; ${EDGES[edge]}`;
  panel.append(...content);
  document.body.append(panel);
  return panel;
};
