import {BaseScreen} from '../core/BaseScreen';
import {isUpdateForced} from '../core/configuration/session';
import {deactivateDigitalSignature} from '../domain/signing/pushed/deactivateDigitalSignature';
import {
  RequestDigitalSignatureModel,
  type SigningRequestContent,
} from '../domain/signing/pushed/RequestDigitalSignatureModel';
import {push} from '../platform/push';
import type {PushMessage} from '../platform/push/types';
import {getCurrentScreen} from '../store/screenInView';
import {decodeJsonString} from '../util/texts';

const SIGNING_REQUEST = 'MODERN_AASERVER_REQUESTSIGN';
const DEACTIVATION = 'MODERN_AASERVER_DEACTIVATESIGN';

const eventTypeOf = ({data}: PushMessage) => data?.eventType?.toUpperCase();

const contentOf = <Content extends object>({data}: PushMessage): Partial<Content> => {
  const content = decodeJsonString(data?.content);
  return typeof content === 'object' && content !== null ? content : {};
};

const showSigningRequest = async (message: PushMessage): Promise<void> => {
  const {ConfirmDigitalSignature} = await import('../components/signing/ConfirmDigitalSignature');
  const screen = getCurrentScreen();
  if (!(screen instanceof BaseScreen) || screen.props.isSplashScreen || isUpdateForced()) return;
  const data = RequestDigitalSignatureModel.create(contentOf<SigningRequestContent>(message));
  screen.showModal({
    title: message.notification?.title,
    fullScreen: true,
    draggable: false,
    innerViewPadding: 0,
    innerView: sheet => <ConfirmDigitalSignature data={data} modalRef={sheet} />,
  });
};

/** What the bank sends to this phone by itself. */
export const receivePushMessages = (): void => {
  push.onReceived(async message => {
    if (eventTypeOf(message) === DEACTIVATION)
      await deactivateDigitalSignature(contentOf<{key: string}>(message).key);
  });
  push.onOpened(message => {
    if (eventTypeOf(message) === SIGNING_REQUEST) void showSigningRequest(message);
  });
};
