import {platformStorage} from '../storage';
import type {Shortcut, Shortcuts} from './types';

export type {Shortcut} from './types';

/** A page has no launcher. A test plays one: it stores "[]" here, and finds the shortcuts of the app in its place. */
const OFFERED = 'launcherShortcuts';
/** Here it stores the shortcut that starts the app. */
const LAUNCHED = 'launchedShortcut';
/** This event of the window brings the one that is picked while the app runs, as its `detail`. */
const PICKED = 'quickActionShortcut';

const isSupported = async () => (await platformStorage.getItem(OFFERED)) !== null;

export const shortcuts: Shortcuts = {
  isSupported,
  set: async items => {
    if (await isSupported()) await platformStorage.setItem(OFFERED, JSON.stringify(items));
  },
  takeLaunched: async () => {
    const launched = await platformStorage.getItem(LAUNCHED);
    if (launched === null) return undefined;
    await platformStorage.removeItem(LAUNCHED);
    return JSON.parse(launched) as Shortcut;
  },
  addListener: listener => {
    const onPicked = (event: Event) => listener((event as CustomEvent<Shortcut>).detail);
    window.addEventListener(PICKED, onPicked);
    return {remove: () => window.removeEventListener(PICKED, onPicked)};
  },
};
