/*
 * Opens a bottom sheet in which the customer picks a reason and blocks one cheque with it.
 * askForBlockReason only shows the modal; the form inside checks the reason, sends the request and
 * closes the sheet on success. onChanged is called after success and after failure, as a failed
 * request may still have blocked the cheque.
 */
import {missingFault} from '../../components/forms/fieldFaults';
import {FormSheet} from '../../components/forms/FormScreen';
import {RadioButton} from '../../components/inputs/RadioButton';
import {Question} from '../../components/overlays/askBefore';
import {optionsOf} from '../../components/pickers/optionsOf';
import {useForm} from '../../core/Form';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showModal, showSuccess} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import type {ChequeBlockReason} from '../../server/services/cheques';
import {sheetFailure} from './chequeFailure';

/**
 * The empty string stands for no reason chosen yet.
 */
type Reason = ChequeBlockReason | '';

interface BlockSheetProps {
  depositNumber: string;
  /** The serial number of the sheet. */
  serialNumber: string;
  /** Called when the cheque was blocked, or may have been. */
  onChanged: () => unknown;
  /** The reason that was chosen last. It is preselected, as a customer may have lost several cheques. */
  lastReason: Reason;
  onChoose: (reason: Reason) => void;
  modal: OpenModal;
}

const BlockReasons = ({
  depositNumber,
  serialNumber,
  onChanged,
  lastReason,
  onChoose,
  modal,
}: BlockSheetProps) => {
  const cheque = `${i18n('cheque.sheetSerialNumber')}: ${serialNumber}`;
  const form = useForm<{reason: Reason}, unknown>({
    first: {reason: lastReason},
    check: ({reason}) => ({reason: missingFault(reason, 'cheque.blockReasonMissing')}),
    submit: ({reason}) =>
      Services.blockCheque({
        depositNumber,
        sheetSerialNumbers: serialNumber,
        // `check` refuses an empty reason.
        blockedReason: reason as ChequeBlockReason,
      }),
    texts: sheetFailure,
    name: i18n('cheque.blockCheque'),
    // The sheet is closed first, so that the message of success isn't shown while the question is
    // still open.
    done: () => {
      modal.close();
      showSuccess(cheque, i18n('cheque.blockChequeSuccess'));
      onChanged();
    },
    failed: onChanged,
    sheet: modal,
  });
  return (
    <FormSheet form={form}>
      <Question question={cheque} />
      {optionsOf('cheque.blockReasons').map(({name, value}) => (
        <RadioButton
          key={name}
          title={value}
          selected={form.state.values.reason === name}
          onOptionPress={() => {
            // The form needs the reason to send it; the caller keeps it for the next cheque, since
            // this form is gone when the sheet closes.
            form.set('reason', name as ChequeBlockReason);
            onChoose(name as ChequeBlockReason);
          }}
        />
      ))}
    </FormSheet>
  );
};

/** Blocks a cheque, for the reason that the customer gives. */
export const askForBlockReason = (props: Omit<BlockSheetProps, 'modal'>): void =>
  showModal({
    title: i18n('cheque.blockSheetReason'),
    bottomSheet: true,
    // The props are those of the moment of asking: a reason chosen later reaches the caller, but
    // lastReason here stays as it was.
    innerView: modal => <BlockReasons {...props} modal={modal} />,
  });
