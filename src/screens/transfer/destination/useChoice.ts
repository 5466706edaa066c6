import {useCallback} from 'react';
import {outcomeOf, tellOutcome} from '../../../core/tellOutcome';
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
  /** Set if the bank has already named the owner. */
  owner?: Partial<OwnerInfo>;
  isOwn?: boolean;
}

/** Whether a transfer between deposits has a fee. If the bank doesn't answer, the transfer can go on as without one. */
const askForCommission = async (isAwaited: () => boolean): Promise<boolean> => {
  try {
    return flag((await Services.commissionResult({serviceName: 'DEPOSIT_TO_DEPOSIT'})).data.result) ?? false;
  } catch (error) {
    if (isAwaited()) tellOutcome(outcomeOf(error));
    return false;
  }
};

export interface ChoiceHandlers {
  /** Called when the bank has answered, also with an error; not if the customer has left. */
  onAnswer: () => unknown;
  onDestination: (inputs: SourceStepInputs) => unknown;
}

/**
 * Asks the bank who owns the chosen account, then goes on to the next step. The answer is ignored if the customer has
 * left.
 */
export const useChoice = (
  {amount, currency, favouriteTransfers, drafts}: DestinationStepInputs,
  {onAnswer, onDestination}: ChoiceHandlers,
) => {
  const {isAsking, ask} = useInquiry();

  // Must stay the same function, or every row of the list is drawn again.
  const choose = useCallback(
    async (chosen: ChosenDestination): Promise<void> => {
      const {kind, number, isOwn} = chosen;
      const fault = getDestinationFault(kind, number, currency);
      if (fault) return showError(i18n('general.error'), i18n(fault));
      const goOn = (owner: Partial<OwnerInfo>, isCommissionEnabled: boolean) => {
        const open = (info: Partial<OwnerInfo>) => {
          const {firstName, lastName, fullName} = ownerOf({destination: info});
          onDestination({
            amount,
            currency,
            favouriteTransfers,
            drafts,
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
          askForIbanOwner({
            draft: drafts.owner.about(number),
            onDone: ({firstName, lastName}) =>
              open({...owner, firstName, lastName, fullName: `${firstName} ${lastName}`}),
          });
        else open(owner);
      };
      // Only transfers to deposits may have a fee. For others, there is nothing left to ask.
      if (chosen.owner && kind !== 'DEPOSIT') return goOn(chosen.owner, false);
      await ask(
        isAwaited =>
          Promise.all([
            chosen.owner ?? getOwner(kind, number),
            kind === 'DEPOSIT' && SessionManager.isLogin() && askForCommission(isAwaited),
          ]).finally(() => isAwaited() && onAnswer()),
        ([owner, isCommissionEnabled]) => goOn(owner, isCommissionEnabled),
        'transfer.exceptions',
      );
    },
    [amount, currency, favouriteTransfers, drafts, ask, onAnswer, onDestination],
  );
  return {choose, isAsking};
};
