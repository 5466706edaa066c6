import {Linking} from 'react-native';
import {secureStore} from '../secureStore';
import type {Links} from './types';

export {openLink} from './openLink';

/**
 * The phone hands over the link that started the app again whenever the app starts anew: after a restart of its own, and
 * from the list of recent apps. So here it is kept which one was followed. It may hold a code of the bank.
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
