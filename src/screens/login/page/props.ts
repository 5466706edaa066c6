import type {ReactNode} from 'react';
import type {Loadable} from '../../../core/Loadable';
import type {MenuItem} from '../../../server/services/configuration';

/** What both layouts of the login page are given. */
export interface LoginPageProps {
  menus: Loadable<MenuItem[]>;
  onTryAgain: () => Promise<void>;
  /** The buttons that lead into the login. */
  children: ReactNode;
}
