import {askBefore} from '../../../components/overlays/askBefore';
import {BaseScreen} from '../../../core/BaseScreen';
import {showSuccess} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import type {AchReportItem} from '../../../server/services/reportItems';
import {Images} from '../../../theme/Images';
import {ReportItemView} from '../ReportItemView';
import {achFacts} from './achFacts';

interface AchItemDetailProps {
  item: AchReportItem;
  /** Loads the list again. */
  getReport: () => unknown;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.AchReportItemDetail': AchItemDetailProps;
  }
}

/** One transfer. It can be cancelled until the banks have exchanged it. */
export class AchItemDetail extends BaseScreen<AchItemDetailProps> {
  override render() {
    const {item} = this.props;
    // The bank needs the reference number to cancel the transfer.
    const mayCancel = item.referenceNumber && (item.cancelable || item.changeable);
    return (
      <ReportItemView
        item={achFacts(item)}
        footerButtons={
          mayCancel
            ? [{text: i18n('transferReport.achCancel'), style: 'secondary', onPress: this.askToCancel}]
            : undefined
        }
      />
    );
  }

  private readonly askToCancel = () => {
    const {item, getReport} = this.props;
    askBefore({
      picture: Images.modalImages.recycleBin,
      question: i18n('transferReport.cancelAchConfirmation'),
      // The list is loaded again also after a refusal: the banks may have exchanged it meanwhile.
      act: () => Services.achCancel({referenceId: item.referenceNumber}).finally(() => void getReport()),
      texts: 'exceptions.cancellation',
      done: () => {
        showSuccess(i18n('general.success'), i18n('transferReport.achCancelMsg'));
        this.returnToOpener();
      },
      // It may have been cancelled, and the list has the present state.
      unanswered: () => this.returnToOpener(),
    });
  };
}
