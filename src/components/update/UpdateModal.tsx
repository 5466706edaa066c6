import {Component} from 'react';
import type {UpdateInfo} from '../../server/UpdateInfo';
import {showUpdatePrompt} from './showUpdatePrompt';

interface UpdateModalProps {
  /** Called when the prompt of a compulsory update opens. */
  onShow?: () => void;
}

/** Opens the update prompt over the screen that holds this; it draws nothing itself. */
export class UpdateModal extends Component<UpdateModalProps> {
  /** Resolves when the customer has closed the prompt. */
  showUpdateModal = (update: UpdateInfo): Promise<void> =>
    new Promise(onClose =>
      showUpdatePrompt(update, {onShow: update.forceUpdate ? this.props.onShow : undefined, onClose}),
    );

  override render() {
    return null;
  }
}
