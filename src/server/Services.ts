import {handleForceUpdate} from './forceUpdate';
import * as configuration from './services/configuration';
import * as customer from './services/customer';
import * as digitalSignature from './services/digitalSignature';
import * as login from './services/login';
import * as notifications from './services/notifications';
import * as otp from './services/otp';
import * as tickets from './services/tickets';
import * as widgets from './services/widgets';
import {getSessionAndTryAgain} from './sessionRenewal';

/** Every operation of the bank's server under one name; each area has its file. */
export const Services = {
  ...login,
  ...customer,
  ...configuration,
  ...tickets,
  ...otp,
  ...notifications,
  ...digitalSignature,
  ...widgets,
  getSessionAndTryAgain,
  handleForceUpdate,
};

type Operations = typeof Services;

/** What the bank answers to an operation: `AnswerOf<'getBankNote'>`. */
export type AnswerOf<Name extends keyof Operations> =
  ReturnType<Operations[Name]> extends Promise<{data: infer Data}> ? Data : never;
