import {useEffect, useEffectEvent} from 'react';
import {onOutdated} from '../domain/outdated';
import {useLoaded} from './useLoaded';

/**
 * What was loaded to open a screen or a sheet. As soon as it may be outdated, it is loaded again; until that has
 * succeeded, it stays.
 */
export const useUpToDate = <Data>(first: Data, request: () => Promise<Data>): Data => {
  const {data = first, load} = useLoaded(request, first);
  const askAgain = useEffectEvent(load);
  useEffect(() => onOutdated(() => void askAgain()), []);
  return data;
};
