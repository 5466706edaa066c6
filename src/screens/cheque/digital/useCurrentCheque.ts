import {useEffect, useEffectEvent} from 'react';
import {useLoaded} from '../../../core/useLoaded';
import {onReturnToDecision} from '../../../domain/outdated';

/**
 * The cheque that the customer decides about. While they were away, its issuer may have replaced it by another amount:
 * it is asked for anew, and nobody decides about what they haven't seen. Until `isCurrent`, the buttons rest.
 */
export const useCurrentCheque = <Cheque>(first: Cheque, inquire: () => Promise<Cheque>) => {
  const {data: cheque = first, loading, error, load} = useLoaded(inquire, first);
  const renew = useEffectEvent(() => void load());
  useEffect(() => onReturnToDecision(renew), []);
  return {cheque, isCurrent: !loading && error === undefined, error, load};
};
