import {StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../components/basics/ActionButtons';
import {CustomText} from '../../components/basics/CustomText';
import {Loader} from '../../components/basics/Loader';
import {carryOut, type Asking} from '../../core/carryOut';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showError, showModal} from '../../core/overlays/show';
import {nextStatement} from '../../core/sharedFiles';
import {i18n} from '../../i18n/i18n';
import {openPdf} from '../../platform/documentViewer';
import {files} from '../../platform/files';
import {Services} from '../../server/Services';
import type {StatementPdfRequest} from '../../server/services/statements';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {getCurrencyName} from '../../util/amounts';
import {isJalali} from '../../util/calendar';
import {lastDays} from './statementFilter';
import {text} from '../../util/readers';
import {requireAnswer} from '../../server/errors';

const DAYS = 30;

/** Nothing else can be pressed while the bank writes the document. */
const showProgress = (): Asking => {
  let sheet: Promise<OpenModal> | undefined;
  return {
    showLoading: () => {
      sheet = new Promise(resolve =>
        showModal({
          headerVisible: false,
          closeOnBackdropClick: false,
          handleHardwareBackButton: false,
          draggable: false,
          innerView: open => {
            resolve(open);
            return (
              <View style={styles.progress}>
                <Loader loading width={50} height={50} />
                <CustomText style={styles.progressText}>{i18n('messages.generatingPdf')}</CustomText>
              </View>
            );
          },
        }),
      );
    },
    hideLoading: () => void sheet?.then(open => open.close()),
  };
};

const loadPdf = async (request: StatementPdfRequest): Promise<string> => {
  const calendar = isJalali() ? 'jalali' : 'gregorian';
  const {data} = await Services.generateTransactionsPDF({...request, offset: 0, calendar});
  const path = await nextStatement();
  await files.writeBase64(path, requireAnswer(text(data)));
  return path;
};

const open = (path: string): Promise<void> =>
  openPdf(path).catch(() => showError(i18n('general.error'), i18n('exceptions.open_item_error')));

const exportPdf = (request: StatementPdfRequest): Promise<void> =>
  carryOut(() => loadPdf(request), {asking: showProgress(), done: open});

/** The last days are written when the customer hasn't chosen others, and they learn of it before. */
const confirmGeneratePdf = (onConfirm: () => unknown): void =>
  showModal({
    headerVisible: false,
    handleHardwareBackButton: false,
    innerView: () => (
      <CustomText style={styles.question}>{i18n('messages.pdfGeneratingForLast30Days')}</CustomText>
    ),
    buttons: sheet => (
      <ActionButtons
        onPress={() => sheet.close(onConfirm)}
        other={{title: i18n('general.cancel'), onPress: () => sheet.close()}}
      />
    ),
  });

/** The statement as a document, in whatever the phone reads such with. `currency` is the code of its currency. */
export const generatePDF = (statement: Omit<StatementPdfRequest, 'currency'>, currency?: string) => {
  const request = {...statement, currency: currency && getCurrencyName(currency)};
  if (request.fromDate && request.toDate) return exportPdf(request);
  confirmGeneratePdf(() => exportPdf({...request, ...lastDays(DAYS)}));
};

const styles = StyleSheet.create({
  progress: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.cards},
  progressText: {...Typography.text, flexShrink: 1},
  question: {...Typography.choice, textAlign: 'center'},
});
