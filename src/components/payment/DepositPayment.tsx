/*
 * Switches between two steps by a single state: while there are reasons to choose from and none is
 * picked, the list is drawn, and otherwise the confirmation.
 */
import {useState} from 'react';
import {reasonsToChoose} from '../../domain/payment/depositPayment';
import type {PayingDeposit} from '../../domain/payment/PaymentOptions';
import type {TransferReason} from '../../server/services/transferInformation';
import {DepositConfirmation} from './DepositConfirmation';
import type {PaymentStepProps} from './props';
import {ReasonStep} from './ReasonStep';

/** Pays from a deposit; first the customer says why, where the bank has a list of reasons. */
export const DepositPayment = ({
  deposit: {depositNumber},
  ...step
}: PaymentStepProps & {deposit: PayingDeposit}) => {
  const [reason, setReason] = useState<TransferReason>();
  const reasons = reasonsToChoose(step.payment);
  if (reasons.length > 0 && !reason)
    return <ReasonStep reasons={reasons} sheet={step.sheet} onBack={step.onBack} onContinue={setReason} />;
  // Going back after a choice clears the reason, which brings the list up again; without a chosen
  // reason, back leaves for the step before this component.
  return (
    <DepositConfirmation
      {...step}
      depositNumber={depositNumber}
      chosenReason={reason}
      onBack={reason ? () => setReason(undefined) : step.onBack}
    />
  );
};
