import {flag} from '../util/readers';
import {forceUpdateError} from './errors';
import type {ServiceError} from './ServiceError';
import type {UpdateInfo} from './UpdateInfo';

/** Any answer of the server may carry it. */
const getUpdate = ({data}: {data?: unknown}): UpdateInfo | undefined =>
  (data as {update?: UpdateInfo} | null | undefined)?.update;

let heed: (update: UpdateInfo) => void = () => undefined;

/** Sets what the app does as soon as the bank demands an update, whichever answer says so. */
export const onUpdateDemanded = (listener: typeof heed): void => {
  heed = listener;
};

/** Whether the bank accepts this app only after an update. If so, the app is told at once. */
export const heedForcedUpdate = (answer: {data?: unknown}): boolean => {
  const update = getUpdate(answer);
  if (!update || !flag(update.forceUpdate)) return false;
  heed(update);
  return true;
};

/** The app must not go on before it is updated: the call fails with what the server says of the new version. */
export const handleForceUpdate = (answer: {data?: unknown}, fail: (error: ServiceError) => void): void => {
  fail(forceUpdateError(getUpdate(answer)));
};
