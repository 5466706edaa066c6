import type {ShowSystemAlert} from './types';

const STYLE = `
  .system-alert {position:fixed; inset:0; z-index:100000; display:grid; place-items:center; padding:24px;
    background:rgb(0 0 0 / 55%); font:15px/1.8 Vazir-Regular, sans-serif}
  .system-alert div {box-sizing:border-box; width:min(100%, 320px); padding:20px 24px 12px; border-radius:16px;
    background:#fff; color:#444}
  .system-alert h1 {margin:0 0 4px; font-size:18px}
  .system-alert p {margin:0 0 12px}
  .system-alert button {display:block; margin-inline-start:auto; padding:10px 8px; border:0; background:none;
    color:#2e7fe3; font:inherit; font-weight:bold; cursor:pointer}`;

/** Looks like the phone's own dialog, and needs nothing that the app draws. */
export const showSystemAlert: ShowSystemAlert = ({title, message, buttonLabel, onPress}) => {
  const layer = document.createElement('div');
  layer.className = 'system-alert';
  const style = document.createElement('style');
  style.textContent = STYLE;
  const dialog = document.createElement('div');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  dialog.dir = 'auto';
  const add = (name: 'h1' | 'p' | 'button', text: string) => {
    const element = document.createElement(name);
    element.textContent = text;
    dialog.append(element);
    return element;
  };
  add('h1', title);
  add('p', message);
  const button = add('button', buttonLabel);
  button.onclick = () => {
    layer.remove();
    onPress();
  };
  layer.append(style, dialog);
  document.body.append(layer);
  button.focus();
};
