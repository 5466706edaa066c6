import type {Permission} from './Permissions';

export interface PermissionRow {
  /** "and" asks for all of the permissions; otherwise one is enough. */
  checkType?: 'and';
  /** Before login. None: everybody may. */
  publicPermissions?: readonly Permission[];
  /** After login. None: every customer may. */
  privatePermissions?: readonly Permission[];
}

export type PermissionTable<Name extends string = string> = Readonly<Record<Name, PermissionRow>>;
