import {Linking} from 'react-native';
import {secureStore} from '../secureStore';
import type {Links} from './types';

export {openLink} from './openLink';

/**
 * Where we store the link that was followed last. After a restart, or when the app is opened from the list of recent
 * apps, the phone reports the link that once started it again; it must not be followed twice. Kept in the secure store,
 * since a link may contain a code from the bank.
 */
const FOLLOWED = 'followedLink';

export const followLinks: Links['followLinks'] = onLink => {
  let isListening = true;
  const followLaunchLink = async () => {
    const [link, followed] = await Promise.all([
      Linking.getInitialURL(),
      secureStore.get(FOLLOWED).catch(() => null),
    ]);
    if (!isListening || !link || link === followed) return;
    secureStore.set(FOLLOWED, link).catch(() => undefined);
    onLink(link);
  };
  const listener = Linking.addEventListener('url', ({url}) => onLink(url));
  void followLaunchLink();
  return {
    remove: () => {
      isListening = false;
      listener.remove();
    },
  };
};
