/*
 * Hosts the amount step and decides where it leads: an entered amount opens the destination
 * screen, a finished transfer opens the receipt. What the customer typed or drafted further on is
 * kept in this instance and passed along again, so it outlives the later screens.
 */
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../../core/BaseScreen';
import {KeptDraft} from '../../../core/KeptDraft';
import {i18n} from '../../../i18n/i18n';
import type {TransferDrafts, TypedDestination} from '../steps';
import {AmountStep} from './AmountStep';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.TransferAmountScreen': undefined;
  }
}

/** The first step of a transfer: the amount, or a saved transfer to repeat. */
export class TransferAmountScreen extends BaseScreen {
  /** For whoever comes back to change the amount. */
  private destination?: TypedDestination;
  /**
   * The same object goes along with every visit to the destination screen; a new one for each
   * visit would start with empty drafts.
   */
  private readonly drafts: TransferDrafts = {owner: new KeptDraft(), source: {}, payment: {}};

  override render() {
    return (
      <ScreenView paddingHorizontal={0}>
        <AmountStep
          onAmount={(amount, currency, favouriteTransfers) =>
            this.navigateTo('kolva-mobileApp.TransferDestinationScreen', {
              title: i18n('transfer.transferDestinationScreenTitle'),
              passProps: {
                amount,
                currency,
                favouriteTransfers,
                drafts: this.drafts,
                typed: this.destination,
                onTyped: this.keepDestination,
              },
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

  /**
   * An arrow property keeps `this` when the function is passed as a prop. Setting the field draws
   * nothing anew; the value is read when the customer next continues with an amount.
   */
  private readonly keepDestination = (typed: TypedDestination) => {
    this.destination = typed;
  };
}
