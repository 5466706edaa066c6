import {push} from '../../platform/push';
import {succeeds} from '../../util/succeeds';
import {TokenManager} from './TokenManager';
import {PREDEFINED_TOPICS} from './topics';

/** Call when the push service reports a token, whether it is new or not. */
export const onTokenReceived = async (token: string): Promise<void> => {
  await TokenManager.setAndRegisterToken(token);
  for (const topic of PREDEFINED_TOPICS) await push.subscribeToTopic(topic);
};

/** Gets the token from the push service. If that fails, the old token stays, and the next login screen tries again. */
export const fetchToken = (): Promise<void> =>
  push
    .getToken()
    .then(onTokenReceived)
    .catch(() => undefined);

/** Replaces the push token by a new one. Returns false if the old one may still work. */
export const renewToken = async (): Promise<boolean> => {
  const isDeleted = await succeeds(push.deleteToken());
  await fetchToken();
  return isDeleted;
};
