import {StyleSheet} from 'react-native';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {Animation} from '../../../components/basics/Animation';
import {CustomText} from '../../../components/basics/CustomText';
import {showModal} from '../../../core/overlays/show';
import {i18n, textOfCode} from '../../../i18n/i18n';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';

export interface ConfirmedRequest {
  sayadId: string;
  /** The new state of the cheque, if the bank has sent it. */
  result: unknown;
  /** The title of the button that the customer has pressed. */
  label: string;
}

const describeRequest = ({sayadId, label, result}: ConfirmedRequest): string => {
  const done = `${i18n('payCheque.request').replace('%APPROVE_DENY%', label)} ${sayadId} ${i18n('payCheque.requestSuccess')}.`;
  const state = textOfCode('payCheque.screens.transfer.results', result, '');
  return state ? `${done} ${i18n('payCheque.screens.transfer.transferStatus')}: ${state}` : done;
};

/** Says that the bank has taken a request about a cheque. Whichever way the customer leaves it, `onClose` follows. */
export const showRequestConfirmed = (request: ConfirmedRequest, onClose: () => void): void =>
  showModal({
    headerVisible: false,
    closeOnBackdropClick: false,
    draggable: false,
    innerView: () => (
      <>
        <Animation source="success" size={60} playAfter={300} />
        <CustomText number fontWeight="bold" style={styles.text}>
          {describeRequest(request)}
        </CustomText>
      </>
    ),
    buttons: sheet => (
      <ActionButtons leadsOn title={i18n('general.closeAndBack')} onPress={() => sheet.close()} />
    ),
    onClose,
  });

const styles = StyleSheet.create({
  text: {...Typography.choice, marginTop: Spacing.edge, textAlign: 'center'},
});
