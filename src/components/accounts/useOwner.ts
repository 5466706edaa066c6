/*
 * Keeps one Loadable for the life of the component and fills it again whenever the kind or the
 * number changes.
 */
import {useEffect, useState} from 'react';
import {Loadable} from '../../core/Loadable';
import {getOwner} from '../../domain/accounts/owner';
import type {DestinationKind} from '../../domain/transfers/types';
import type {OwnerInfo} from '../../server/services/customer';
import {useObservable} from '../../store/Observable';

/** Loads the owner of an account. Pass the number only once it is complete. */
export const useOwner = (kind: DestinationKind, number: string | undefined) => {
  const [owner] = useState(() => new Loadable<Partial<OwnerInfo>>());
  useEffect(() => {
    if (number) void owner.load(() => getOwner(kind, number));
    // Runs before the next load and on unmount, so the owner of the earlier number doesn't stay
    // beside a new one.
    return () => {
      owner.forget();
      owner.change({data: undefined, error: undefined, loading: false});
    };
  }, [owner, kind, number]);
  const retry = () => number && owner.load(() => getOwner(kind, number));
  return {...useObservable(owner), retry};
};
