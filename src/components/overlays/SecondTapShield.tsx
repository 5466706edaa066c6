import {useSettled} from '../../core/useSettled';
import {Shield} from '../../platform/navigation/Shield';

/** How long an overlay comes in, and a moment longer, in milliseconds. */
const COMING = 500;

/**
 * Covers an overlay that has just opened. The second of two quick taps on the button that opened it must not answer it:
 * "Yes" may stand in the same place.
 */
export const SecondTapShield = () => (useSettled('open', COMING) ? null : <Shield />);
