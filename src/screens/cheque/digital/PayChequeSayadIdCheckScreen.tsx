import {BaseScreen} from '../../../core/BaseScreen';
import {KeptDraft} from '../../../core/KeptDraft';
import {i18n} from '../../../i18n/i18n';
import type {ChequeInquiryType} from '../../../server/services/digitalCheques';
import {ChequePreview} from './ChequePreview';
import {Decision} from './Decision';
import {inquireCheque, type KnownCheque} from './inquireCheque';
import type {ShownCheque} from './readCheque';
import type {WrittenRejection} from './RejectTransferForm';
import {SayadIdForm} from './SayadIdForm';
import {ChequePage, showChequePage} from './ChequePage';
import type {WrittenTransfer} from './TransferForm';

interface SayadIdCheckProps {
  /**
   * What the customer has come for: to issue the cheque (by issuer), to accept or refuse it (by holder), or to pass it
   * on.
   */
  inquiry: ChequeInquiryType;
  /** The number that the field starts with. */
  sayadId?: string;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.PayChequeSayadIdCheckScreen': SayadIdCheckProps;
  }
}

/** The first step of every action on a digital cheque: the customer enters its number and sees what the bank knows. */
export class PayChequeSayadIdCheckScreen extends BaseScreen<SayadIdCheckProps> {
  /** What was written of a cheque to be issued, for whoever comes back to correct its number. */
  private written = {};
  /** The cheque that may have been issued: another one doesn't begin with what was written on it. */
  private unheard?: string;
  /** What was written to pass a cheque on, or to turn it down, for whoever comes back to look at it. */
  private readonly transfer = new KeptDraft<WrittenTransfer>();
  private readonly rejection = new KeptDraft<WrittenRejection>();

  override render() {
    const {inquiry, sayadId} = this.props;
    return <SayadIdForm inquiry={inquiry} sayadId={sayadId} onFound={this.goOn} />;
  }

  private readonly goOn = (sayadId: string, {cheque, reasons}: KnownCheque, askAgain: () => void) => {
    const {inquiry} = this.props;
    if (!cheque) {
      if (this.unheard !== undefined && this.unheard !== sayadId) {
        this.written = {};
        this.unheard = undefined;
      }
      this.navigateTo('kolva-mobileApp.PayChequeRegisterScreen', {
        title: i18n('payCheque.screens.register.title'),
        passProps: {
          sayadId,
          reasons,
          draft: this.written,
          onDone: this.returnToOpener,
          onUnheard: () => {
            this.unheard = sayadId;
          },
        },
      });
    } else if (inquiry === 'inquiryChequeByHolder')
      showChequePage(i18n('payCheque.mainMenuItems.approveOrDeny.title'), sheet => (
        <Decision
          {...{sayadId, cheque, sheet}}
          onDone={this.returnToOpener}
          onUnheard={askAgain}
          inquireAgain={async () => (await inquireCheque(inquiry, sayadId)).cheque ?? cheque}
        />
      ));
    else if (inquiry === 'inquiryChequeByIssuer')
      showChequePage(i18n('payCheque.screens.register.registeredChequeInformation'), sheet => (
        <ChequePage
          leadsOn
          title={i18n('general.closeAndBack')}
          onPress={() => sheet.close(this.returnToOpener)}
        >
          <ChequePreview cheque={cheque} />
        </ChequePage>
      ));
    else this.showTransferred(sayadId, cheque, reasons);
  };

  private showTransferred(sayadId: string, cheque: ShownCheque, reasons: KnownCheque['reasons']) {
    const {allowedTransferActionType: allowed} = cheque;
    const onDone = this.returnToOpener;
    showChequePage(i18n('payCheque.screens.transfer.transferredChequeInformation'), sheet => {
      const back = {title: i18n('general.closeAndBack'), onPress: () => sheet.close(onDone)};
      const title = i18n('payCheque.screens.transfer.title');
      const cancelTitle = i18n('payCheque.screens.cancelTransfer.title');
      const transfer = () =>
        sheet.close(() =>
          this.navigateTo('kolva-mobileApp.PayChequeTransferScreen', {
            title,
            passProps: {sayadId, reasons, draft: this.transfer.about(sayadId), onDone},
          }),
        );
      const cancel = () =>
        sheet.close(() =>
          this.navigateTo('kolva-mobileApp.PayChequeCancelTransferScreen', {
            title: cancelTitle,
            passProps: {cheque: {...cheque, sayadId}, draft: this.rejection.about(sayadId), onDone},
          }),
        );
      const buttons =
        allowed === 'NO_ACTION'
          ? back
          : {
              title,
              onPress: transfer,
              other: allowed === 'TRANSFER_OR_REJECT' ? {title: cancelTitle, onPress: cancel} : back,
            };
      return (
        <ChequePage leadsOn {...buttons}>
          <ChequePreview cheque={cheque} />
        </ChequePage>
      );
    });
  }
}
