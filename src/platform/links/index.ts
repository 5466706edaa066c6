import {Linking} from 'react-native';
import type {Links} from './types';

export {openLink} from './openLink';

let isLaunchLinkTaken = false;

export const followLinks: Links['followLinks'] = onLink => {
  let isListening = true;
  const listener = Linking.addEventListener('url', ({url}) => onLink(url));
  if (!isLaunchLinkTaken)
    void Linking.getInitialURL().then(link => {
      if (!isListening || isLaunchLinkTaken) return;
      isLaunchLinkTaken = true;
      if (link) onLink(link);
    });
  return {
    remove: () => {
      isListening = false;
      listener.remove();
    },
  };
};
