import type {ReactNode} from 'react';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {carryOut} from '../../../core/carryOut';
import type {FailureTexts} from '../../../core/tellOutcome';
import {showModal} from '../../../core/overlays/show';
import type {ServerAnswer, Unread} from '../../../server/ServerAnswer';
import type {ChequeTransferResult} from '../../../server/services/digitalCheques';
import {showRequestConfirmed, type ConfirmedRequest} from './showRequestConfirmed';

interface ChequeRequest extends Pick<ConfirmedRequest, 'sayadId' | 'label'> {
  title: string;
  preview: ReactNode;
  send: () => Promise<ServerAnswer<Unread<ChequeTransferResult>>>;
  texts: FailureTexts;
  /** Called when the customer has closed the confirmation. */
  onDone: () => void;
  /** Called when it is unknown whether the bank has carried it out. */
  unanswered?: () => void;
}

/** Shows what is about to be sent, sends it when the customer says so, and tells how that has ended. */
export const confirmRequest = ({
  title,
  label,
  sayadId,
  preview,
  send,
  texts,
  onDone,
  unanswered,
}: ChequeRequest): void =>
  showModal({
    title,
    bottomSheet: true,
    innerView: () => preview,
    buttons: sheet => (
      <ActionButtons
        title={label}
        onPress={() =>
          carryOut(send, {
            place: sheet,
            texts,
            unanswered,
            done: ({data}) => {
              sheet.close();
              showRequestConfirmed({sayadId, label, result: data.chequeTransferResult}, onDone);
            },
          })
        }
      />
    ),
  });
