import {Component} from 'react';
import type {UpdateInfo} from '../../server/UpdateInfo';
import {showUpdatePrompt} from './showUpdatePrompt';

interface UpdateModalProps {
  /** Runs when the sheet of a compulsory update has come up. */
  onShow?: () => void;
}

/** Opens the update prompt over the screen that holds this; it draws nothing itself. */
export class UpdateModal extends Component<UpdateModalProps> {
  /** Ends when the customer has closed the prompt. */
  showUpdateModal = (update: UpdateInfo): Promise<void> =>
    new Promise(onClose =>
      showUpdatePrompt(update, {onShow: update.forceUpdate ? this.props.onShow : undefined, onClose}),
    );

  override render() {
    return null;
  }
}
