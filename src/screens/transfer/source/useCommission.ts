/*
 * Asks the bank for a preview of a transfer between deposits and picks the fee out of it. A change
 * of source, destination or amount forgets the old request and starts another.
 */
import {useEffect, useState} from 'react';
import {Loadable} from '../../../core/Loadable';
import {showError} from '../../../core/overlays/show';
import {getPreviewMessage} from '../../../domain/transfers/failures';
import {TransferUtils} from '../../../domain/transfers/TransferUtils';
import {i18n} from '../../../i18n/i18n';
import type {MoneySum} from '../../../server/values';
import {useObservable} from '../../../store/Observable';
import {rememberScreen} from '../../../store/screenInView';

interface Asked {
  source: string;
  destination: string;
  amount: string;
}

/** The fee for a transfer between deposits; undefined if there is none or the bank hasn't answered yet. */
export const useCommission = (asked: Asked | undefined): MoneySum | undefined => {
  const [commission] = useState(() => new Loadable<{source: string; sum?: MoneySum}>());
  const {data} = useObservable(commission);
  const {source, destination, amount} = asked ?? {};
  // Depends on the three strings, not on the object, which may be a new one at each render.
  useEffect(() => {
    if (source === undefined || destination === undefined || amount === undefined) return;
    let isWanted = true;
    const isStillThere = rememberScreen();
    const transferType = 'depositToDeposit';
    const ask = async () => {
      const preview = await TransferUtils.loadTransferPreview({transferType, source, destination, amount});
      const {commissionInfo: sum, currency} = preview;
      return {source, sum: sum && {amount: sum.amount, currency: currency || sum.currency}};
    };
    void commission.load(ask).then(() => {
      // The cleanup clears isWanted, so a failure of a replaced request opens no message.
      const {error} = commission.state;
      if (error !== undefined && isWanted && isStillThere())
        showError(i18n('general.error'), getPreviewMessage(error, transferType));
    });
    return () => {
      isWanted = false;
      commission.forget();
    };
  }, [commission, source, destination, amount]);
  // The old answer is still there in the first render after a change of source, hence the
  // comparison. A sum of 5000 is returned; 0 or a missing one (NaN) gives undefined.
  return data && data.source === source && Number(data.sum?.amount) > 0 ? data.sum : undefined;
};
