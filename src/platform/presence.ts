import {AppState} from 'react-native';

/** In milliseconds. */
const MINUTE = 60_000;
/** Whoever hasn't touched the screen for so long may have put the phone down while it stays on. */
const PATIENCE = 5 * MINUTE;

/** One stay of the customer in the app: until it goes out of sight or lies untouched. */
type Visit = object;

type Listener = () => void;

/** A login, and what opens the generator of one-time passwords: on a shared phone it may be somebody else's. */
type Proof = 'login' | 'generator';

let visit: Visit = {};
/** The visit in which each proof was given last. */
const given: Partial<Record<Proof, Visit>> = {};
/** When the app went out of sight; undefined while it is in sight. */
let left: Date | undefined;
/** When the app opened a window of the phone's own; undefined if none is open. */
let windowOpened: number | undefined;

const leaveListeners = new Set<Listener>();
const returnListeners = new Set<Listener>();

const listenIn = (listeners: Set<Listener>) => (listener: Listener) => {
  listeners.add(listener);
  return {remove: () => void listeners.delete(listener)};
};

/**
 * Runs when the app has been left, or wasn't touched for five minutes: anybody may come back. Hide what only the owner
 * may see.
 */
export const onLeave = listenIn(leaveListeners);

/** Runs when the app is back after a minute or more, or on another day: what it shows may be out of date. */
export const onReturn = listenIn(returnListeners);

/** True for a moment that lies less than a minute back. A clock that was set back since doesn't count. */
const isRecent = (moment: number): boolean => Math.abs(Date.now() - moment) < MINUTE;

/** False while another app or the lock screen is in front. */
export const isInSight = (): boolean => left === undefined;

const endVisit = () => {
  visit = {};
  leaveListeners.forEach(listener => listener());
};

let untouched: ReturnType<typeof setTimeout> | undefined;

/** In milliseconds since 1970. */
let lastTouch = 0;

/** In milliseconds. A clock that was set back since counts as a long time. */
export const timeSinceTouch = (): number => Math.abs(Date.now() - lastTouch);

/** Call at each touch. */
export const noteTouch = (): void => {
  lastTouch = Date.now();
  clearTimeout(untouched);
  untouched = setTimeout(endVisit, PATIENCE);
};

const leave = () => {
  if (left) return;
  left = new Date();
  if (windowOpened === undefined || !isRecent(windowOpened)) endVisit();
};

const comeBack = () => {
  if (!left) return;
  const since = left;
  left = undefined;
  const isBrief = isRecent(since.getTime());
  if (!isBrief) endVisit();
  if (!isBrief || since.toDateString() !== new Date().toDateString())
    returnListeners.forEach(listener => listener());
};

// An iPhone is "inactive" while it asks for a face or shows a call: the app is still in sight.
AppState.addEventListener('change', state => {
  if (state === 'background') leave();
  else if (state === 'active') comeBack();
});

/**
 * Wrap whatever opens a window of the phone's own: a permission, the share sheet, a file picker. Android reports the app
 * as left meanwhile, but whoever is back within a minute is still the same.
 */
export const inPhoneWindow = async <Answer>(open: () => Promise<Answer>): Promise<Answer> => {
  const opened = Date.now();
  windowOpened = opened;
  try {
    return await open();
  } finally {
    if (windowOpened === opened) windowOpened = undefined;
  }
};

/**
 * Call when somebody begins to prove that they are the owner, and the returned function once the proof was accepted: it
 * counts only if they haven't left the app since.
 */
export const beginProof = (proof: Proof): (() => void) => {
  const begun = visit;
  return () => {
    given[proof] = begun;
    // A finger on the sensor touches no screen.
    noteTouch();
  };
};

/**
 * True while the owner can be taken to hold the phone: the app has neither been left nor lain untouched since they logged
 * in or unlocked the generator of one-time passwords.
 */
export const isOwnerHere = (): boolean => Object.values(given).includes(visit);

/** True while whoever has logged in can be taken to hold the phone. */
export const isCustomerHere = (): boolean => given.login === visit;
