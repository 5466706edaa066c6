import {useEffect, useState} from 'react';
import {Loadable} from '../../core/Loadable';
import {Services} from '../../server/Services';
import {useObservable} from '../../store/Observable';
import {isPanNumberFormat} from '../../util/cards';

/** The name of whoever has the card, as soon as its number is complete. */
export const useCardOwner = (pan: string) => {
  const [owner] = useState(() => new Loadable<string>());
  useEffect(() => {
    if (isPanNumberFormat(pan))
      void owner.load(async () => (await Services.getCustomerInfo({pan})).data.fullName ?? '');
    return () => {
      owner.forget();
      owner.change({data: undefined, error: undefined, loading: false});
    };
  }, [owner, pan]);
  return useObservable(owner);
};
