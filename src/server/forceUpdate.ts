import {forceUpdateError} from './errors';
import type {ServiceError} from './ServiceError';
import type {UpdateInfo} from './UpdateInfo';

/** Any answer of the server may carry it. */
const getUpdate = ({data}: {data?: unknown}): UpdateInfo | undefined =>
  (data as {update?: UpdateInfo} | null | undefined)?.update;

export const demandsUpdate = (answer: {data?: unknown}): boolean => getUpdate(answer)?.forceUpdate === true;

/** The app must not go on before it is updated: the call fails with what the server says of the new version. */
export const handleForceUpdate = (answer: {data?: unknown}, fail: (error: ServiceError) => void): void => {
  fail(forceUpdateError(getUpdate(answer)));
};
