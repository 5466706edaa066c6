import type {OpenedNotification} from './openedNotification';
import type {Screen} from './screens';
import {Sensor} from './Sensor';

/** Where the phone is. */
export const POSITION = {coords: {latitude: 35.7, longitude: 51.4}, timestamp: 0};

/** What a phone keeps, also when the app starts anew. */
export interface PhoneState {
  system: 'android' | 'ios';
  screen: Screen;
  /** The app's files, each by its address. */
  files: Map<string, string>;
  storage: Map<string, string>;
  secrets: Map<string, string>;
  /** Secrets that open only to the owner's finger. Adding a finger deletes them. */
  ownSecrets: Map<string, string>;
  sensor: Sensor;
  /** 3 for a fingerprint, 2 for a face that a photograph can stand for. */
  biometricLevel: 2 | 3;
  /** What the phone says of its network. */
  network: {type: string; isConnected: boolean; isInternetReachable: boolean};
  /** The colour of the clock and the signs beside it. */
  clock: 'black' | 'white';
  /** Whether the app has asked to run from right to left; it takes effect at its next start. */
  rtl: boolean;
  /** Without a web view the phone keeps no cookies, and never answers a request to clear them. */
  hasWebView: boolean;
  /** Without Google's services, only the phone's own receiver knows where it is. */
  hasGoogle: boolean;
  /** In pixels, of the photographs on this phone. */
  photoWidth: number;
  /** Whether the customer has allowed the app to show notifications. */
  mayNotify: boolean;
  /** What the app is told of the notification that has started it. */
  opened: OpenedNotification | null;
  /** The link that was opened last. The phone tells each new start of the app of it. */
  link: string | null;
  /** The launcher's shortcut that has started the app. */
  shortcut: string | null;
  /** What the app looked for and no phone has, and the app's crashes. A journey with any of these fails. */
  faults: Set<string>;
  /** What the phone has asked the customer, and what the app has opened, shared, copied or had read out. */
  events: string[];
  /** Where a request to the build's server arrives. */
  toBank: (address: string) => string;
  restart: () => void;
}

export const freshPhone = ({
  system,
  screen,
  toBank,
  restart,
}: Pick<PhoneState, 'system' | 'screen' | 'toBank' | 'restart'>): PhoneState => {
  const events: string[] = [];
  return {
    system,
    screen,
    files: new Map(),
    storage: new Map(),
    secrets: new Map(),
    ownSecrets: new Map(),
    sensor: new Sensor(events),
    biometricLevel: 3,
    network: {type: 'WIFI', isConnected: true, isInternetReachable: true},
    clock: 'black',
    rtl: false,
    hasWebView: true,
    hasGoogle: true,
    photoWidth: 4000,
    mayNotify: false,
    opened: null,
    link: null,
    shortcut: null,
    faults: new Set(),
    events,
    toBank,
    restart,
  };
};
