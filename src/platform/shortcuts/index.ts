import * as QuickActions from 'expo-quick-actions';
import {storage} from '../storage';
import type {Shortcut, Shortcuts} from './types';

export type {Shortcut} from './types';

/**
 * The phone hands over the shortcut that started the app again whenever the app starts anew: after a restart of its own,
 * and from the list of recent apps. So shortcuts bear the time at which they were offered, and here it is kept of the
 * one that was followed. The app offers its shortcuts anew each time before it looks for one.
 */
const FOLLOWED = 'followedShortcut';

const toAction = ({type, title, icon, userInfo}: Shortcut, offered: string): QuickActions.Action => ({
  id: type,
  title,
  icon,
  params: {...userInfo, offered},
});

const toShortcut = ({id, title, icon, params}: QuickActions.Action): Shortcut => ({
  type: id,
  title,
  icon: icon ?? '',
  userInfo: {url: String(params?.url ?? '')},
});

export const shortcuts: Shortcuts = {
  isSupported: QuickActions.isSupported,
  set: items => QuickActions.setItems(items.map(item => toAction(item, String(Date.now())))),
  takeLaunched: async () => {
    const action = QuickActions.initial;
    const offered = String(action?.params?.offered ?? '');
    if (!action || offered === (await storage.getItem(FOLLOWED))) return undefined;
    await storage.setItem(FOLLOWED, offered);
    return toShortcut(action);
  },
  addListener: listener => QuickActions.addListener(action => listener(toShortcut(action))),
};
