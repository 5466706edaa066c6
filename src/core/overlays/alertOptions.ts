import type {ReactNode} from 'react';

export type AlertButtonStyle = 'default' | 'success' | 'info' | 'warning' | 'danger' | 'primary';

export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: AlertButtonStyle;
}

export interface AlertOptions {
  title?: string;
  /** A glyph code of `Icons`. */
  icon?: string;
  iconSize?: number;
  /** Not drawn when `customView` is given. A function is asked again when the session ends and after a logout. */
  message?: string | (() => string);
  /** The back button and a touch beside the alert close it. */
  cancelable?: boolean;
  /**
   * Only a button closes it, not the end of the session or a logout, and nothing covers it. For messages such as the
   * outcome of a payment.
   */
  mustBeRead?: boolean;
  buttons?: AlertButton[];
  /** The buttons do nothing that couldn't be undone. Where there is only one, that goes without saying. */
  leadsOn?: boolean;
  closeVisible?: boolean;
  customView?: () => ReactNode;
}

export const AlertDefaultConfigs = {
  iconSize: 25,
  cancelable: false,
  closeVisible: false,
} satisfies AlertOptions;
