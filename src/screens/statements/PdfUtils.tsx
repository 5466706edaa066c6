import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../components/basics/ActionButtons';
import {CustomButton} from '../../components/basics/CustomButton';
import {CustomButtonStyles as looks} from '../../components/basics/CustomButtonStyles';
import {CustomText} from '../../components/basics/CustomText';
import {Loader} from '../../components/basics/Loader';
import {outcomeOf, tellOutcome} from '../../core/tellOutcome';
import type {ModalOptions, OpenModal} from '../../core/overlays/modalOptions';
import {showError, showModal} from '../../core/overlays/show';
import {nextStatement} from '../../core/sharedFiles';
import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import {openPdf} from '../../platform/documentViewer';
import {files} from '../../platform/files';
import {Services} from '../../server/Services';
import type {StatementPdfRequest} from '../../server/services/statements';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {getCurrencyName} from '../../util/amounts';
import {isJalali} from '../../util/calendar';
import {lastDays, withPresentPeriod, type StatementFilter} from './statementFilter';
import {text} from '../../util/readers';
import {isAwaitingPassword} from '../../server/afterPassword';
import {requireAnswer} from '../../server/errors';

const DAYS = 30;

/** Resolves when the sheet has closed, so that a second press doesn't open another one. */
const openSheet = (options: ModalOptions): Promise<void> =>
  new Promise(onClose => showModal({...options, onClose}));

const open = (path: string): Promise<void> =>
  openPdf(path).catch(() => showError(i18n('general.error'), i18n('exceptions.open_item_error')));

/** Loads the document and opens it, unless the customer has closed the sheet meanwhile. */
const writePdf = async (request: StatementPdfRequest, sheet: OpenModal): Promise<void> => {
  const calendar = isJalali() ? 'jalali' : 'gregorian';
  try {
    const {data} = await Services.generateTransactionsPDF({...request, offset: 0, calendar});
    const document = requireAnswer(text(data));
    // `nextStatement` empties the folder, which may already hold a newer document.
    if (sheet.isClosing()) return;
    const path = await nextStatement();
    await files.writeBase64(path, document);
    if (!sheet.isClosing()) sheet.close(() => void open(path));
  } catch (error) {
    // When the session has ended, it isn't the customer who closed the sheet: say that no document comes.
    if (!sheet.isClosing() || isAwaitingPassword()) sheet.close(() => tellOutcome(outcomeOf(error)));
  }
};

const Progress = ({request, sheet}: {request: StatementPdfRequest; sheet: OpenModal}) => {
  const write = useEffectEvent(() => writePdf(request, sheet));
  useEffect(() => void write(), []);
  return (
    <View style={styles.progress}>
      <Loader loading width={50} height={50} />
      <CustomText style={styles.progressText}>{i18n('messages.generatingPdf')}</CustomText>
    </View>
  );
};

const exportPdf = (request: StatementPdfRequest): Promise<void> =>
  openSheet({
    headerVisible: false,
    closeOnBackdropClick: false,
    draggable: false,
    innerView: sheet => <Progress request={request} sheet={sheet} />,
    buttons: sheet => (
      <CustomButton
        secondary
        title={i18n('general.cancel')}
        backgroundStyles={looks.fullWidth}
        onPress={() => sheet.close()}
      />
    ),
  });

/** Says that the document will cover the last 30 days, because the customer has chosen no period. */
const confirmGeneratePdf = (question: TextKey, onConfirm: () => unknown): Promise<void> =>
  openSheet({
    headerVisible: false,
    handleHardwareBackButton: false,
    innerView: () => <CustomText style={styles.question}>{i18n(question)}</CustomText>,
    buttons: sheet => (
      <ActionButtons
        leadsOn
        onPress={() => sheet.close(onConfirm)}
        other={{title: i18n('general.cancel'), onPress: () => sheet.close()}}
      />
    ),
  });

/** Opens the statement as a PDF in the phone's own viewer. `currency` is the code of its currency. */
export const generatePDF = (
  statement: Omit<StatementPdfRequest, 'currency'> & StatementFilter,
  currency?: string,
) => {
  const request = {...withPresentPeriod(statement), currency: currency && getCurrencyName(currency)};
  if (request.fromDate && request.toDate) return exportPdf(request);
  // Only the statement of a deposit has a filter in which to choose one.
  const question = statement.depositNumber
    ? 'messages.pdfGeneratingForLast30Days'
    : 'messages.pdfForLast30Days';
  return confirmGeneratePdf(question, () => exportPdf({...request, ...lastDays(DAYS)}));
};

const styles = StyleSheet.create({
  progress: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.cards},
  progressText: {...Typography.text, flexShrink: 1},
  question: {...Typography.choice, textAlign: 'center'},
});
