import {Component} from 'react';
import {exitApp} from '../../core/exitApp';
import {showModal} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import type {UpdateInfo} from '../../server/UpdateInfo';
import {UpdateContainer} from './UpdateContainer';

interface UpdateModalProps {
  /** Runs when the sheet of a compulsory update has come up. */
  onShow?: () => void;
}

/**
 * Opens the update prompt over the screen that holds this; it draws nothing itself. The prompt reads the update from
 * where the caller has stored it.
 */
export class UpdateModal extends Component<UpdateModalProps> {
  /** Ends when the customer has closed the prompt. */
  showUpdateModal = ({forceUpdate = false}: UpdateInfo): Promise<void> =>
    new Promise(onClose =>
      showModal({
        title: i18n('update.modalTitle'),
        headerVisible: false,
        fullScreen: false,
        useScrollView: false,
        innerViewPadding: 0,
        closeOnBackdropClick: false,
        draggable: false,
        handleHardwareBackButton: !forceUpdate,
        // The sheet stays until the app has gone: nothing of it may be used before the update.
        hardwareBackButtonHandler: forceUpdate ? exitApp : undefined,
        onShow: forceUpdate ? this.props.onShow : undefined,
        innerView: sheet => (
          <UpdateContainer isModal onIgnore={forceUpdate ? exitApp : () => sheet.close()} />
        ),
        onClose,
      }),
    );

  override render() {
    return null;
  }
}
