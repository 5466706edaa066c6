import {push} from '../../platform/push';
import {TokenManager} from './TokenManager';
import {PREDEFINED_TOPICS} from './topics';

/** The push service has given the phone a token, or the one that it has had before. */
export const onTokenReceived = async (token: string): Promise<void> => {
  await TokenManager.setAndRegisterToken(token);
  for (const topic of PREDEFINED_TOPICS) await push.subscribeToTopic(topic);
};

/** Without an answer of the push service the token stays what it was, until the next login screen asks again. */
export const fetchToken = (): Promise<void> =>
  push
    .getToken()
    .then(onTokenReceived)
    .catch(() => undefined);

/** The phone is another one for the push service from now on. */
export const renewToken = async (): Promise<void> => {
  await push.deleteToken().catch(() => undefined);
  await fetchToken();
};
