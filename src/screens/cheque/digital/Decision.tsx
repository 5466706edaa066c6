import {StyleSheet} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {ErrorMessage} from '../../../components/basics/ErrorMessage';
import {UnreadContext} from '../../../components/basics/ReadFirst';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {carryOut} from '../../../core/carryOut';
import {useForm} from '../../../core/Form';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {isCompany} from '../../../domain/customer/isCompany';
import {onReturnToDecision} from '../../../domain/outdated';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import {Colors} from '../../../theme/Colors';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {AgentField} from './AgentField';
import {askToDeny} from './askToDeny';
import {ChequePreview} from './ChequePreview';
import type {ShownCheque} from './readCheque';
import {ChequePage} from './ChequePage';
import {showRequestConfirmed} from './showRequestConfirmed';
import {useCurrentCheque} from './useCurrentCheque';

interface DecisionProps {
  sayadId: string;
  cheque: ShownCheque;
  /** The description to start with. */
  description?: string;
  sheet: OpenModal;
  onDone: () => void;
  /** Called when it is unknown whether the bank has taken the decision: look the cheque up again. */
  onUnheard: () => void;
  /** Asks the bank for the cheque as it is now; absent if only its number is known. */
  inquireAgain?: () => Promise<ShownCheque>;
}

/** The customer accepts a cheque that is offered to them, or doesn't. */
export const Decision = ({
  sayadId,
  cheque: first,
  description: said = '',
  sheet,
  onDone,
  onUnheard,
  inquireAgain = () => Promise.resolve(first),
}: DecisionProps) => {
  const {cheque, isCurrent, error, load} = useCurrentCheque(first, inquireAgain);
  const labels = {
    approve: i18n('payCheque.screens.approveOrDeny.approveCheque'),
    deny: i18n('payCheque.screens.approveOrDeny.denyCheque'),
  };
  const form = useForm({
    first: {accept: true, description: said, agent: ''},
    check: ({agent}) => ({
      agent:
        isCompany() && !agent ? i18n('payCheque.validations.acceptorAgentNationalCodeIsRequired') : undefined,
    }),
    done: ({accept, description, agent}) => {
      const send = () =>
        Services.approveOrDenyCheque({
          accept,
          description: description || undefined,
          acceptorAgentNationalCode: agent || undefined,
          sayadId,
        });
      const ending = {
        texts: 'exceptions.payCheque',
        done: ({data}: Awaited<ReturnType<typeof send>>) => {
          sheet.close();
          const label = labels[accept ? 'approve' : 'deny'];
          showRequestConfirmed({sayadId, label, result: data.chequeTransferResult}, onDone);
        },
        // After an unknown outcome, close the sheet: the other button would send the opposite decision.
        unanswered: () => sheet.close(onUnheard),
      } as const;
      return accept
        ? carryOut(send, {...ending, place: sheet, about: sayadId})
        : // The cheque is asked for anew after a return, and may be another.
          askToDeny({...cheque, sayadId}, {...ending, act: send, until: onReturnToDecision});
    },
    sheet,
  });
  const decide = (accept: boolean) => {
    form.set('accept', accept);
    return form.send();
  };
  if (cheque.allowedAcceptActionType !== 'ACCEPT_OR_REJECT')
    return (
      <ChequePage leadsOn title={i18n('general.closeAndBack')} onPress={() => sheet.close(onDone)}>
        <ChequePreview cheque={cheque} />
      </ChequePage>
    );
  const page = (
    <ChequePage
      // The buttons of another cheque have to be seen anew.
      key={JSON.stringify(cheque)}
      title={labels.approve}
      onPress={() => decide(true)}
      other={{title: labels.deny, onPress: () => decide(false)}}
      warning={
        error !== undefined && (
          <ErrorMessage error={error} texts="exceptions.payCheque" onTrayAgainPress={load} />
        )
      }
    >
      <CustomText style={styles.guide}>{i18n('payCheque.screens.approveOrDeny.info')}</CustomText>
      <ChequePreview
        cheque={cheque}
        descriptionField={
          <CustomTextInput
            {...form.field('description')}
            number
            placeholder={i18n('payCheque.screens.approveOrDeny.description')}
          />
        }
        agentField={isCompany() && <AgentField {...form.field('agent')} />}
      />
    </ChequePage>
  );
  return <UnreadContext value={!isCurrent}>{page}</UnreadContext>;
};

const styles = StyleSheet.create({
  guide: {...Typography.text, marginBottom: Spacing.groups, color: Colors.textDark2},
});
