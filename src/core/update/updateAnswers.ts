import {setUpdateInfo} from '../../domain/update/knownUpdate';
import {ServiceError} from '../../server/ServiceError';
import type {UpdateInfo} from '../../server/UpdateInfo';
import {readUpdateInfo} from '../configuration/readConfiguration';

/** Keeps what an answer, or the response of a failure, says of a newer version; false when it says nothing. */
export const checkForUpdate = (answer?: {data?: {update?: UpdateInfo}}): boolean => {
  const update = readUpdateInfo(answer?.data?.update);
  if (!update) return false;
  setUpdateInfo(update);
  return true;
};

/** What a refusal says of a newer version: the bank may refuse an app because it is too old. */
export const getDemandedUpdate = (failure: unknown): UpdateInfo | undefined =>
  failure instanceof ServiceError ? readUpdateInfo(failure.response.data.update) : undefined;
