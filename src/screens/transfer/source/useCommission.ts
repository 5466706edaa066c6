import {useEffect, useState} from 'react';
import {Loadable} from '../../../core/Loadable';
import {TransferUtils} from '../../../domain/transfers/TransferUtils';
import type {MoneySum} from '../../../server/values';
import {useObservable} from '../../../store/Observable';

interface Asked {
  source: string;
  destination: string;
  amount: string;
}

/** What a transfer from that deposit to another costs; nothing while the bank hasn't said it, or it costs nothing. */
export const useCommission = (asked: Asked | undefined): MoneySum | undefined => {
  const [commission] = useState(() => new Loadable<{source: string; sum?: MoneySum}>());
  const {data} = useObservable(commission);
  const {source, destination, amount} = asked ?? {};
  useEffect(() => {
    if (source === undefined || destination === undefined || amount === undefined) return;
    void commission.load(async () => {
      const preview = await TransferUtils.loadTransferPreview({
        transferType: 'depositToDeposit',
        source,
        destination,
        amount,
      });
      const {commissionInfo: sum, currency} = preview;
      return {source, sum: sum && {amount: sum.amount, currency: currency || sum.currency}};
    });
    return () => commission.forget();
  }, [commission, source, destination, amount]);
  return data && data.source === source && Number(data.sum?.amount) > 0 ? data.sum : undefined;
};
