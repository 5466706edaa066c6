import {BaseScreen} from '../../../core/BaseScreen';
import type {ModalOptions} from '../../../core/overlays/modalOptions';
import type {NotificationModel} from '../../../domain/notifications/NotificationModel';
import {isAwaitingPassword} from '../../../server/afterPassword';
import {getCurrentScreen} from '../../../store/screenInView';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';

type View = Pick<ModalOptions, 'innerView' | 'customHeader' | 'topSafeAreaBackgroundColor'>;

/** Loads the code that shows a message only when one is opened. */
const viewOf = async ({title, body, event}: NotificationModel): Promise<View> => {
  if (event?.type === 'REQUEST_DIGITAL_SIGNATURE' && event.content) {
    const data = event.content;
    const {ConfirmDigitalSignature} = await import('../../signing/ConfirmDigitalSignature');
    return {innerView: sheet => <ConfirmDigitalSignature data={data} modalRef={sheet} />};
  }
  const [{MessageDetail}, {HeaderBar}] = await Promise.all([
    import('./MessageDetail'),
    import('../headers/HeaderBar'),
  ]);
  const color = CustomerColors.primary;
  return {
    innerView: () => <MessageDetail title={title} body={body} />,
    // The title stands below, where a long one has room.
    customHeader: sheet => <HeaderBar backgroundColor={color} closeColor={Colors.white} sheet={sheet} />,
    topSafeAreaBackgroundColor: color,
  };
};

const openSheet = async (message: NotificationModel): Promise<void> => {
  const view = await viewOf(message);
  const screen = getCurrentScreen();
  if (!(screen instanceof BaseScreen)) return;
  screen.showModal({
    title: message.title,
    fullScreen: true,
    draggable: false,
    innerViewPadding: 0,
    // The bank may still wait for an answer.
    comesBack: true,
    ...view,
  });
};

/** Opens a message over the current screen; answers false while there is none that the customer may see it on. */
export const showNotification = (message: NotificationModel): boolean => {
  const screen = getCurrentScreen();
  if (!screen || screen.props.isSplashScreen || isAwaitingPassword()) return false;
  if (message.event?.type !== 'UNKNOWN') void openSheet(message);
  return true;
};
