/*
 * Lists what is known of a cheque as rows of label and value, then the people connected with it.
 * Line drops a row whose value is empty, so a cheque known only in part gives a shorter list
 * without gaps. The caller can add inputs in two places: a description field, used only when the
 * cheque has no description, and an agent field.
 */
import type {ReactNode} from 'react';
import {OperationRow} from '../../../components/basics/OperationRow';
import {i18n, textOfCode} from '../../../i18n/i18n';
import {Constants} from '../../../theme/Constants';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {Formats, toLocaleDate} from '../../../util/dateFormats';
import {resolveBankDay} from '../../../util/dates';
import {People} from './People';
import type {Person, ShownCheque} from './readCheque';

interface ChequePreviewProps {
  /** Its receivers are shown in reverse order, as are the other people. */
  cheque: ShownCheque;
  /** The people who hold the cheque now. */
  holders?: readonly Person[];
  /** The agents who act for a company. */
  signers?: readonly Person[];
  /** Shown if the cheque has no description. */
  descriptionField?: ReactNode;
  agentField?: ReactNode;
}

/**
 * The type takes text or an empty value but no number, so an amount has to be turned into a
 * boolean before it can decide whether its row is shown.
 */
const Line = ({label, children}: {label: string; children: string | false | undefined}) =>
  children ? <OperationRow label={label}>{children}</OperationRow> : null;

/** What is known of a cheque, line by line. */
export const ChequePreview = ({
  cheque,
  holders = [],
  signers = [],
  descriptionField,
  agentField,
}: ChequePreviewProps) => {
  // Receivers may be absent; the empty list lets the length test below work without another check.
  const {chequeStatus, amount, currency, dueDate, sourceIban, receivers = []} = cheque;
  // An amount of 0 becomes false and its row is left out. A sourceIban of 12 is shown as IR12
  // behind LTR_CHAR, and without one the prefix doesn't appear alone.
  return (
    <>
      <Line label={i18n('payCheque.chequeNumber')}>{cheque.sayadId}</Line>
      <Line label={i18n('payCheque.chequeStatusTitle')}>
        {chequeStatus && textOfCode('payCheque.chequeStatus', chequeStatus)}
      </Line>
      <Line label={i18n('payCheque.chequeAmount')}>
        {Boolean(amount) && formatAmountWithCurrency(amount, currency)}
      </Line>
      <Line label={i18n('payCheque.chequeDate')}>
        {toLocaleDate(resolveBankDay(dueDate), Formats.simpleDate)}
      </Line>
      <Line label={i18n('payCheque.destinationIban')}>
        {sourceIban && `${Constants.LTR_CHAR}IR${sourceIban}`}
      </Line>
      <Line label={i18n('payCheque.chequeSerialNumber')}>{cheque.serialNumber}</Line>
      <Line label={i18n('payCheque.chequeSeriesNumber')}>{cheque.seriesNumber}</Line>
      <Line label={i18n('payCheque.screens.transfer.chequePurpose')}>{cheque.description}</Line>
      {!cheque.description && descriptionField}
      <Line label={i18n('payCheque.reason')}>{cheque.reason}</Line>
      {agentField}
      {receivers.length > 0 && <People title={i18n('payCheque.receivers')} people={receivers} />}
      {holders.length > 0 && <People title={i18n('payCheque.holders')} people={holders} />}
      {signers.length > 0 && <People title={i18n('payCheque.signers')} people={signers} />}
    </>
  );
};
