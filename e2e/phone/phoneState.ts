import type {OpenedNotification} from './openedNotification';

/** What a phone keeps, also when the app starts anew. */
export interface PhoneState {
  /** The app's files, each by its address. */
  files: Map<string, string>;
  storage: Map<string, string>;
  secrets: Map<string, string>;
  /** Whether the app has asked to run from right to left; it takes effect at its next start. */
  rtl: boolean;
  /** Without it the phone keeps no cookies, and doesn't answer who wants them emptied. */
  hasWebView: boolean;
  /** Whether the customer has allowed the app to show notifications. */
  mayNotify: boolean;
  /** What the app is told of the notification that has started it. */
  opened: OpenedNotification | null;
  /** What the app wanted and no phone has, and the reports that it has written of its own crashes. */
  faults: Set<string>;
  /** What the phone has asked the customer, and what it was told to hand on. */
  events: string[];
  /** Where a request to the build's server arrives. */
  toBank: (address: string) => string;
  restart: () => void;
}

export const freshPhone = ({toBank, restart}: Pick<PhoneState, 'toBank' | 'restart'>): PhoneState => ({
  files: new Map(),
  storage: new Map(),
  secrets: new Map(),
  rtl: false,
  hasWebView: true,
  mayNotify: false,
  opened: null,
  faults: new Set(),
  events: [],
  toBank,
  restart,
});
