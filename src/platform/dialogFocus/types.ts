import type {View} from 'react-native';

/**
 * Moves the focus of keyboard and screen reader to an opened dialog. The result gives it back to what had it before,
 * once the dialog has gone.
 */
export type FocusDialog = (dialog: View | null) => () => void;
