import {useEffect, useEffectEvent, useState} from 'react';
import {onOutdated} from '../domain/outdated';
import {useObservable} from '../store/Observable';
import {Loadable} from './Loadable';

/** Loads data when the component mounts, unless it is `known` already. `load` loads it again. */
export const useLoaded = <Data>(request: () => Promise<Data>, known?: Data) => {
  const [loadable] = useState(() => new Loadable(known));
  const load = () => loadable.load(request);
  const begin = useEffectEvent(() => {
    if (known === undefined) void load();
  });
  useEffect(() => {
    begin();
    // What was asked for before the phone had its network may hang for a minute.
    const stopWatching = onOutdated(() => loadable.state.loading && begin());
    return () => {
      stopWatching();
      loadable.forget();
    };
  }, [loadable]);
  return {...useObservable(loadable), load};
};
