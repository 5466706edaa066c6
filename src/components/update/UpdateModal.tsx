import {Component} from 'react';
import type {UpdateInfo} from '../../server/UpdateInfo';
import {showUpdatePrompt} from './showUpdatePrompt';

/** Opens the update prompt over the screen that holds this; it draws nothing itself. */
export class UpdateModal extends Component {
  /** Resolves when the customer has closed the prompt. */
  showUpdateModal = (update: UpdateInfo): Promise<void> =>
    new Promise(onClose => showUpdatePrompt(update, onClose));

  override render() {
    return null;
  }
}
