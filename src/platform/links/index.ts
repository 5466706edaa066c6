import {Linking} from 'react-native';
import {secureStore} from '../secureStore';
import type {Links} from './types';

export {openLink} from './openLink';

/**
 * Where we store the links that were followed last, one a line. After a restart, or when the app is opened from the list
 * of recent apps, the phone reports one of them again: the link that once started the app, or a later one. None must be
 * followed twice. Kept in the secure store, since a link may contain a code from the bank.
 */
const FOLLOWED = 'followedLink';
const KEPT = 10;

const readFollowed = async (): Promise<string[]> => {
  const links = await secureStore.get(FOLLOWED).catch(() => null);
  return links?.split('\n') ?? [];
};

const remember = async (link: string): Promise<void> => {
  const others = (await readFollowed()).filter(other => other !== link);
  // Without it the next activation may fail once. There is nothing else to do about it.
  await secureStore.set(FOLLOWED, [link, ...others].slice(0, KEPT).join('\n')).catch(() => undefined);
};

export const followLinks: Links['followLinks'] = (onLink, {skipsLaunch}) => {
  let isListening = true;
  const followLaunchLink = async () => {
    const [link, followed] = await Promise.all([Linking.getInitialURL(), readFollowed()]);
    if (!isListening || !link || followed.includes(link)) return;
    void remember(link);
    if (!skipsLaunch) onLink(link);
  };
  const listener = Linking.addEventListener('url', ({url}) => {
    void remember(url);
    onLink(url);
  });
  void followLaunchLink();
  return {
    remove: () => {
      isListening = false;
      listener.remove();
    },
  };
};
