import * as QuickActions from 'expo-quick-actions';
import {Platform} from 'react-native';
import {platformStorage} from '../storage';
import type {Shortcut, Shortcuts} from './types';

export type {Shortcut} from './types';

/**
 * Where we store which shortcut was followed last. After a restart, or when the app is opened from the list of recent
 * apps, the phone reports the shortcut that once started it again; it must not be followed twice. We recognise it by
 * the time at which it was offered, so call `set` before each `takeLaunched`.
 */
const FOLLOWED = 'followedShortcut';

/** An iPhone draws them with signs of its own. */
const IPHONE_ICONS: Record<string, string | undefined> = {
  topup: 'symbol:iphone',
  bill: 'symbol:doc.text',
  otp: 'symbol:key.fill',
};

const toAction = ({type, title, icon, userInfo}: Shortcut, offered: string): QuickActions.Action => ({
  id: type,
  title,
  icon: Platform.OS === 'ios' ? IPHONE_ICONS[icon] : icon,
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
    if (!action || offered === (await platformStorage.getItem(FOLLOWED))) return undefined;
    await platformStorage.setItem(FOLLOWED, offered);
    return toShortcut(action);
  },
  addListener: listener => QuickActions.addListener(action => listener(toShortcut(action))),
};
