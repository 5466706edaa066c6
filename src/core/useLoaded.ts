import {useEffect, useEffectEvent, useState} from 'react';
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
    return () => loadable.forget();
  }, [loadable]);
  return {...useObservable(loadable), load};
};
