import type {Route} from '../route';
import {cardRoutes} from './cards';
import {configurationRoutes} from './configuration';
import {crashReportRoutes} from './crashReports';
import {depositRoutes} from './deposits';
import {packageRoutes} from './packages';
import {sessionRoutes} from './sessions';
import {statementRoutes} from './statements';

/** Everything the bank offers: one file an area, named like the app's own file of its operations. */
export const areas: Route[] = [
  ...sessionRoutes,
  ...configurationRoutes,
  ...crashReportRoutes,
  ...packageRoutes,
  ...cardRoutes,
  ...depositRoutes,
  ...statementRoutes,
];
