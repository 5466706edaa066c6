import type {HostInstance} from 'react-native';

/**
 * Takes the focus out of a view that is being covered. The result gives it back, unless something else has it by then:
 * in the browser to what had it, or to what has taken its place; on the phone to what was pressed last, for nobody can
 * ask a screen reader where it is.
 */
export type WithdrawFocus = (view: HostInstance | null, lastPressed?: HostInstance) => () => void;

/** Lets keyboard and screen reader go on there. A field that has taken the focus by itself keeps it. */
export type MoveFocusTo = (view: HostInstance | null) => void;
