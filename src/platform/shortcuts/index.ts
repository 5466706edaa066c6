import * as QuickActions from 'expo-quick-actions';
import type {Shortcut, Shortcuts} from './types';

export type {Shortcut} from './types';

const toAction = ({type, title, icon, userInfo}: Shortcut): QuickActions.Action => ({
  id: type,
  title,
  icon,
  params: userInfo,
});

const toShortcut = ({id, title, icon, params}: QuickActions.Action): Shortcut => ({
  type: id,
  title,
  icon: icon ?? '',
  userInfo: {url: String(params?.url ?? '')},
});

let launched = QuickActions.initial ?? undefined;

export const shortcuts: Shortcuts = {
  isSupported: QuickActions.isSupported,
  set: items => QuickActions.setItems(items.map(toAction)),
  takeLaunched: () => {
    const action = launched;
    launched = undefined;
    return Promise.resolve(action && toShortcut(action));
  },
  addListener: listener => QuickActions.addListener(action => listener(toShortcut(action))),
};
