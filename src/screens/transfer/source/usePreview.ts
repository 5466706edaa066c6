import {useEffect, useState} from 'react';
import {showError} from '../../../core/overlays/show';
import {LatestOnly} from '../../../core/LatestOnly';
import {getPreviewMessage} from '../../../domain/transfers/failures';
import {TransferUtils, type PreviewedTransfer} from '../../../domain/transfers/TransferUtils';
import {i18n} from '../../../i18n/i18n';
import {rememberScreen} from '../../../store/screenInView';
import type {PlannedTransfer} from '../../../domain/transfers/payTransfer';

export interface Previewed {
  transfer: PlannedTransfer;
  preview: PreviewedTransfer;
}

/**
 * Asks the bank about the transfer that the customer is about to make. The answer counts only while they are still
 * there and want the same.
 */
export const usePreview = (transfer: PlannedTransfer | undefined) => {
  const [questions] = useState(() => new LatestOnly());
  const [isAsking, setAsking] = useState(false);
  const [previewed, setPreviewed] = useState<Previewed>();
  const {transferType, source} = transfer ?? {};
  useEffect(
    () => () => {
      questions.forget();
      setAsking(false);
    },
    [questions, transferType, source],
  );

  const ask = async (): Promise<void> => {
    if (!transfer || isAsking) return;
    const isLatest = questions.ask();
    const isStillThere = rememberScreen();
    const counts = () => isLatest() && isStillThere();
    setAsking(true);
    try {
      const preview = await TransferUtils.loadTransferPreview(transfer);
      if (counts()) setPreviewed({transfer, preview});
    } catch (error) {
      if (counts()) showError(i18n('general.error'), getPreviewMessage(error, transfer.transferType));
    }
    if (isLatest()) setAsking(false);
  };
  return {ask, isAsking, previewed};
};
