import {exitApp} from '../../core/exitApp';
import {showModal} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import type {UpdateInfo} from '../../server/UpdateInfo';
import {UpdateContainer} from './UpdateContainer';

/**
 * Tells of a newer version. The prompt reads the update from where the caller has stored it. A compulsory one comes
 * before everything else, and stays until the app has gone: nothing may be used before the update.
 */
export const showUpdatePrompt = (
  {forceUpdate = false}: UpdateInfo,
  {onShow, onClose}: {onShow?: () => void; onClose?: () => void} = {},
): void =>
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
    onShow,
    innerView: sheet => <UpdateContainer isModal onIgnore={forceUpdate ? exitApp : () => sheet.close()} />,
    onClose,
  });
