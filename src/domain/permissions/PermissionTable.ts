import type {Permission} from './Permissions';

export interface PermissionRow {
  /** "and" asks for all of the permissions; otherwise one is enough. */
  checkType?: 'and';
  /** The permissions needed before login. If absent, everybody is allowed. */
  publicPermissions?: readonly Permission[];
  /** The permissions needed after login. If absent, every customer is allowed. */
  privatePermissions?: readonly Permission[];
}

export type PermissionTable<Name extends string = string> = Readonly<Record<Name, PermissionRow>>;
