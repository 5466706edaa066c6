import {addBackHandler} from '../backButton';
import type {ShowSystemAlert} from './types';

const STYLE = `
  .system-alert {box-sizing:border-box; width:min(100% - 48px, 320px); padding:20px 24px 12px; border:0;
    border-radius:16px; outline:0; color:#444; font:15px/1.8 Vazir-Regular, sans-serif}
  .system-alert::backdrop {background:rgb(0 0 0 / 55%)}
  .system-alert h1 {margin:0 0 4px; font-size:18px}
  .system-alert p {margin:0 0 12px}
  .system-alert button {display:block; margin-inline-start:auto; padding:10px 8px; border:0; background:none;
    color:#2e7fe3; font:inherit; font-weight:bold; cursor:pointer}`;

/** Looks like a phone's own dialog. Plain HTML, so that it works even if React can't render. */
export const showSystemAlert: ShowSystemAlert = ({title, message, buttonLabel, onPress}) => {
  const dialog = document.createElement('dialog');
  const add = <Name extends 'style' | 'h1' | 'p' | 'button'>(name: Name, text: string) => {
    const element = document.createElement(name);
    element.textContent = text;
    dialog.append(element);
    return element;
  };
  dialog.className = 'system-alert';
  dialog.role = 'alertdialog';
  dialog.ariaLabel = title;
  dialog.dir = 'auto';
  dialog.tabIndex = -1;
  add('style', STYLE);
  add('h1', title);
  add('p', message);
  const backButton = addBackHandler(() => true);
  add('button', buttonLabel).onclick = () => {
    backButton.remove();
    dialog.remove();
    onPress();
  };
  document.body.append(dialog);
  dialog.showModal();
  dialog.focus();
};
