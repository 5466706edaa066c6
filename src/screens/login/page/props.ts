import type {ReactNode} from 'react';
import type {Loadable} from '../../../core/Loadable';
import type {MenuItem} from '../../../server/services/configuration';

export interface TopRowActions {
  /** Loads again all that the page needs from the bank. */
  connect: () => Promise<void>;
  onOtpPress: () => void;
  onCalendarPress: () => void;
}

/** The properties of both layouts of the login page. */
export interface LoginPageProps extends TopRowActions {
  menus: Loadable<MenuItem[]>;
  /** The buttons that lead into the login. */
  children: ReactNode;
}
