import type {HostInstance} from 'react-native';

/**
 * Takes the focus out of a view that is being covered. Call the result to give it back, unless something else has it by
 * then. In the browser it goes to the element that had it, or to its replacement. On a phone it goes to what was
 * pressed last, since the app can't ask where the screen reader is.
 */
export type WithdrawFocus = (view: HostInstance | null, lastPressed?: HostInstance) => () => void;

/** Moves the focus of keyboard and screen reader there, unless a text field has taken it already. */
export type MoveFocusTo = (view: HostInstance | null) => void;

/** Whether a view lets no touches in, and in the browser no focus. */
export type UseShut = (covered: boolean) => boolean;
