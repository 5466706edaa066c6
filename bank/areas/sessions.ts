import type {UpdateInfo} from '../../src/server/UpdateInfo';
import {nothing, route} from '../route';

interface Opened {
  update?: UpdateInfo;
}

export const sessionRoutes = [
  route('open', 'get', 'login/session', nothing, ({bank, openSession}): Opened => {
    openSession({});
    return {update: bank.update};
  }),
];
