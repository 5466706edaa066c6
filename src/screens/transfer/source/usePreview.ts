import {useEffect} from 'react';
import {useInquiry} from '../../../core/useInquiry';
import {getPreviewMessage} from '../../../domain/transfers/failures';
import type {PlannedTransfer} from '../../../domain/transfers/payTransfer';
import {TransferUtils, type PreviewedTransfer} from '../../../domain/transfers/TransferUtils';

/**
 * Asks the bank for a preview of the transfer. The answer is ignored if the customer has left or changed the transfer.
 */
export const usePreview = (
  transfer: PlannedTransfer | undefined,
  onPreview: (transfer: PlannedTransfer, preview: PreviewedTransfer) => void,
) => {
  const {isAsking, ask, forget} = useInquiry();
  const {transferType, source} = transfer ?? {};
  useEffect(() => forget, [forget, transferType, source]);

  const askForPreview = async (): Promise<void> => {
    if (!transfer || isAsking) return;
    await ask(
      () => TransferUtils.loadTransferPreview(transfer),
      preview => onPreview(transfer, preview),
      error => getPreviewMessage(error, transfer.transferType),
    );
  };
  return {ask: askForPreview, isAsking};
};
