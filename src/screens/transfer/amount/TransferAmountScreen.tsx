import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../../core/BaseScreen';
import {i18n} from '../../../i18n/i18n';
import {AmountStep} from './AmountStep';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.TransferAmountScreen': undefined;
  }
}

/** The first step of a transfer: the amount, or a saved transfer to repeat. */
export class TransferAmountScreen extends BaseScreen {
  override render() {
    return (
      <ScreenView paddingHorizontal={0}>
        <AmountStep
          onAmount={(amount, currency, favouriteTransfers) =>
            this.navigateTo('kolva-mobileApp.TransferDestinationScreen', {
              title: i18n('transfer.transferDestinationScreenTitle'),
              passProps: {amount, currency, favouriteTransfers},
            })
          }
          onTransferred={(receiptInfo, favouriteTransfers) =>
            this.navigateTo('kolva-mobileApp.TransferReceiptScreen', {
              title: i18n('transfer.title'),
              isModal: true,
              isLastScreen: true,
              passProps: {receiptInfo, favouriteTransfers},
            })
          }
        />
      </ScreenView>
    );
  }
}
