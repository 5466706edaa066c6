/*
 * Tells the app how to set itself up: its configuration, what the user may do, changed wordings
 * and a possible update. Permissions depend on whether the session has a username, less those the
 * bank withholds.
 */
import {createHash} from 'node:crypto';
import {z} from 'zod';
import type {ServerConfig, TextChanges} from '../../src/server/services/configuration';
import type {UpdateInfo} from '../../src/server/UpdateInfo';
import {configuration} from '../data/configuration';
import {customerPermissions, publicPermissions} from '../data/permissions';
import {nothing, route} from '../route';

export const configurationRoutes = [
  route('session', 'get', 'config/:appType', nothing, ({bank, request}): ServerConfig =>
    configuration(bank, request),
  ),
  route('session', 'get', 'customers/permissions', nothing, ({bank, session}): string[] =>
    (session.username ? customerPermissions : publicPermissions).filter(
      permission => !bank.withheld.includes(permission),
    ),
  ),
  route(
    'session',
    'get',
    'customers/resources',
    z.strictObject({hash: z.string().optional()}),
    ({bank, fields, request}): TextChanges | undefined => {
      // A language without wordings of its own, or a missing header, gives an empty object, which
      // is hashed like any other content.
      const content = bank.wordings[String(request.headers.lang)] ?? {};
      const hash = createHash('sha256').update(JSON.stringify(content)).digest('hex');
      // Undefined tells the phone that the wordings it has are still current.
      return hash === fields.hash ? undefined : {file: {hash, content}};
    },
  ),
  route(
    'session',
    'get',
    'customers/checkUpdate',
    z.strictObject({version: z.string().optional()}),
    ({bank}): {update?: UpdateInfo} => ({update: bank.update}),
  ),
];
