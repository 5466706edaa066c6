import {useCallback} from 'react';
import {outcomeOf, tellOutcome} from '../../../core/carryOut';
import {showError} from '../../../core/overlays/show';
import {useInquiry} from '../../../core/useInquiry';
import {getOwner} from '../../../domain/accounts/owner';
import {getDestinationFault} from '../../../domain/transfers/destinations';
import {ownerOf} from '../../../domain/transfers/payTransfer';
import type {DestinationKind} from '../../../domain/transfers/types';
import {bankName} from '../../../i18n/bankName';
import {i18n} from '../../../i18n/i18n';
import type {OwnerInfo} from '../../../server/services/customer';
import {Services} from '../../../server/Services';
import {SessionManager} from '../../../server/SessionManager';
import type {DestinationStepInputs, SourceStepInputs} from '../steps';
import {askForIbanOwner} from './askForIbanOwner';
import {flag} from '../../../util/readers';

export interface ChosenDestination {
  kind: DestinationKind;
  number: string;
  /** Where the bank has told it already. */
  owner?: Partial<OwnerInfo>;
  isOwn?: boolean;
}

/** Whether a transfer to a deposit costs something. Without an answer the customer can go on. */
const askForCommission = async (isAwaited: () => boolean): Promise<boolean> => {
  try {
    return flag((await Services.commissionResult({serviceName: 'DEPOSIT_TO_DEPOSIT'})).data.result) ?? false;
  } catch (error) {
    if (isAwaited()) tellOutcome(outcomeOf(error));
    return false;
  }
};

export interface ChoiceHandlers {
  /** The bank has answered, or failed to. */
  onAnswer: () => unknown;
  onDestination: (inputs: SourceStepInputs) => unknown;
}

/** The bank says to whom the money will go. The answer counts only while the customer is still there. */
export const useChoice = (
  {amount, currency, favouriteTransfers}: DestinationStepInputs,
  {onAnswer, onDestination}: ChoiceHandlers,
) => {
  const {isAsking, ask} = useInquiry();

  // The same function each time, or every row of the list would be drawn again.
  const choose = useCallback(
    async (chosen: ChosenDestination): Promise<void> => {
      const {kind, number, isOwn} = chosen;
      const fault = getDestinationFault(kind, number, currency);
      if (fault) return showError(i18n('general.error'), i18n(fault));
      await ask(
        isAwaited =>
          Promise.all([
            chosen.owner ?? getOwner(kind, number),
            kind === 'DEPOSIT' && SessionManager.isLogin() && askForCommission(isAwaited),
          ]).finally(() => isAwaited() && onAnswer()),
        ([owner, isCommissionEnabled]) => {
          const goOn = (info: Partial<OwnerInfo>) => {
            const {firstName, lastName, fullName} = ownerOf({destination: info});
            onDestination({
              amount,
              currency,
              favouriteTransfers,
              destinationType: kind,
              destination: number,
              destinationOwnerFirstName: firstName,
              destinationOwnerLastName: lastName,
              destinationOwnerFullName: fullName,
              destinationBank: kind === 'DEPOSIT' ? bankName() : (info.bankName ?? ''),
              isCommissionEnabled,
              isOwn,
            });
          };
          if (kind === 'IBAN' && !owner.fullName)
            askForIbanOwner((firstName, lastName) =>
              goOn({...owner, firstName, lastName, fullName: `${firstName} ${lastName}`}),
            );
          else goOn(owner);
        },
        'transfer.exceptions',
      );
    },
    [amount, currency, favouriteTransfers, ask, onAnswer, onDestination],
  );
  return {choose, isAsking};
};
