import {exitApp} from '../../core/exitApp';
import {showModal} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import type {UpdateInfo} from '../../server/UpdateInfo';
import {UpdateContainer} from './UpdateContainer';

/**
 * Opens the prompt for a newer version. Store the update before: the prompt reads it from the store. The prompt of a
 * compulsory update covers everything else and can't be closed without leaving the app.
 */
export const showUpdatePrompt = ({forceUpdate = false}: UpdateInfo, onClose?: () => void): void =>
  showModal({
    title: i18n('update.modalTitle'),
    headerVisible: false,
    fullScreen: false,
    useScrollView: false,
    innerViewPadding: 0,
    closeOnBackdropClick: false,
    draggable: false,
    handleHardwareBackButton: !forceUpdate,
    hardwareBackButtonHandler: forceUpdate ? exitApp : undefined,
    comesFirst: forceUpdate,
    closesByItselfOnly: forceUpdate,
    innerView: sheet => <UpdateContainer isModal onIgnore={forceUpdate ? exitApp : () => sheet.close()} />,
    onClose,
  });
