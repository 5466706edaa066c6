import {useEffect, useEffectEvent, useState} from 'react';
import {useObservable} from '../store/Observable';
import {Loadable} from './Loadable';

/** What a part of a screen needs from the first moment. `load` tries again; what is `known` already isn't asked for. */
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
