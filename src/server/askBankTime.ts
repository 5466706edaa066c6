import {openSession} from './expiredSession';

let underWay: Promise<boolean> | undefined;

/**
 * Asks the bank anything, because each answer carries its time: the phone's clock may be wrong, or set anew while the app
 * was away. Returns whether it has answered.
 */
export const askBankTime = (): Promise<boolean> =>
  (underWay ??= openSession()
    .then(
      () => true,
      () => false,
    )
    .finally(() => (underWay = undefined)));
