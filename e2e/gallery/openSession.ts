/*
 * Loads the server's configuration, then signs in the customer from the address, takes the session
 * over and sets the app up for them, each step waiting for the one before.
 */
import {configureForCustomer} from '../../src/core/configuration/customerConfiguration';
import {initServerConfigsAndPermissions} from '../../src/core/configuration/start';
import {signIn, takeOver} from '../../src/core/signIn/session';

/** Logs in the customer whom the address names: "#en/payment/sara/password". */
export const openSession = async (): Promise<void> => {
  // Splitting the example at its slashes puts the language and the page first, and both are
  // skipped.
  const [, , username, password = ''] = window.location.hash.split('/');
  await initServerConfigsAndPermissions();
  // Without a name the configuration is loaded and nobody is signed in.
  if (!username) return;
  await takeOver(await signIn({username, password, type: 'usernamePassword'}));
  await configureForCustomer();
};
