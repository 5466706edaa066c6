import {push} from '../../platform/push';
import {succeeds} from '../../util/succeeds';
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

/** The phone is another one for the push service from now on; answers false when it may still be the one before, too. */
export const renewToken = async (): Promise<boolean> => {
  const isDeleted = await succeeds(push.deleteToken());
  await fetchToken();
  return isDeleted;
};
