import type {Route} from '../route';
import {cardRoutes} from './cards';
import {configurationRoutes} from './configuration';
import {crashReportRoutes} from './crashReports';
import {depositRoutes} from './deposits';
import {digitalSignatureRoutes} from './digitalSignature';
import {loginRoutes} from './login';
import {newCustomerRoutes} from './newCustomers';
import {packageRoutes} from './packages';
import {sessionRoutes} from './sessions';
import {signUpRoutes} from './signUp';
import {statementRoutes} from './statements';
import {ticketRoutes} from './tickets';

/** Everything the bank offers: one file an area, named like the app's own file of its operations. */
export const areas: Route[] = [
  ...sessionRoutes,
  ...loginRoutes,
  ...ticketRoutes,
  ...signUpRoutes,
  ...configurationRoutes,
  ...digitalSignatureRoutes,
  ...newCustomerRoutes,
  ...crashReportRoutes,
  ...packageRoutes,
  ...cardRoutes,
  ...depositRoutes,
  ...statementRoutes,
];
