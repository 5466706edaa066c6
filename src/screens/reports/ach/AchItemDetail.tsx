import {createRef} from 'react';
import {CustomConfirm} from '../../../components/overlays/CustomConfirm';
import {BaseScreen} from '../../../core/BaseScreen';
import {showSuccess} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import {ServiceError} from '../../../server/ServiceError';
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
  private readonly question = createRef<CustomConfirm>();

  override render() {
    const {item} = this.props;
    // The bank needs the reference number to cancel the transfer.
    const mayCancel = item.referenceNumber && (item.cancelable || item.changeable);
    return (
      <>
        <ReportItemView
          item={achFacts(item)}
          footerButtons={
            mayCancel
              ? [
                  {
                    text: i18n('transferReport.achCancel'),
                    style: 'secondary',
                    onPress: () => this.question.current?.show(),
                  },
                ]
              : undefined
          }
        />
        <CustomConfirm
          ref={this.question}
          confirmIcon={Images.modalImages.recycleBin}
          confirmDescription={[i18n('transferReport.cancelAchConfirmation')]}
          texts="exceptions.cancellation"
          onConfirm={this.cancel}
        />
      </>
    );
  }

  private readonly cancel = async () => {
    try {
      await Services.achCancel({referenceId: this.props.item.referenceNumber});
    } catch (error) {
      if (error instanceof ServiceError && error.isOutcomeUnknown) {
        // It may have been cancelled: close the question and show the list, which has the present state.
        this.question.current?.hide();
        this.returnToOpener();
      }
      throw error;
    } finally {
      // Also after a refusal: the banks may have exchanged it meanwhile.
      this.props.getReport();
    }
    showSuccess(i18n('general.success'), i18n('transferReport.achCancelMsg'));
    this.returnToOpener();
  };
}
