import {useSettled} from '../useSettled';
import {Shield} from './Shield';

/** How long an overlay or the drawer comes in, and a moment longer, in milliseconds. */
const COMING = 500;

/**
 * Covers what has just opened. The second of two quick taps on the button that opened it isn't meant for what comes in the
 * same place, such as "Yes" or the logout.
 */
export const SecondTapShield = () => (useSettled('open', COMING) ? null : <Shield />);
