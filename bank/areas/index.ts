import type {Route} from '../route';
import {configurationRoutes} from './configuration';
import {sessionRoutes} from './sessions';

/** Everything the bank offers: one file an area, named like the app's own file of its operations. */
export const areas: Route[] = [...sessionRoutes, ...configurationRoutes];
