import {Component, createRef} from 'react';
import {Keyboard} from 'react-native';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showError, showModal} from '../../core/overlays/show';
import type {PaymentInfo} from '../../domain/payment/PaymentInfo';
import {i18n} from '../../i18n/i18n';
import {keepingCustomer} from '../../server/acting';
import {Colors} from '../../theme/Colors';
import {accountSearch} from '../accounts/accountSearch';
import type {CardSlider} from '../accounts/CardSlider';
import type {DepositSlider} from '../accounts/DepositSlider';
import {ACCOUNT_TABS, SearchUtils, type SearchPlaces} from '../accounts/SearchUtils';
import {PaymentSheet} from './PaymentSheet';
import type {PaymentModalProps} from './props';

/**
 * The sheet in which the customer chooses what a payment comes from, and confirms it. It draws nothing until `show` is
 * called; while it is open, it follows its properties.
 */
export class PaymentModal extends Component<PaymentModalProps> {
  private sheet?: OpenModal;
  /** Ends the waiting for an opener that returns no promise. */
  private stopWaiting?: () => void;
  /** The opener has said in the sheet what went wrong: the customer reads it there, and tries again. */
  private hasToldError = false;

  override componentDidUpdate() {
    this.updateModalInnerView();
  }

  show = () => {
    if (this.sheet && !this.sheet.isClosing()) return;
    Keyboard.dismiss();
    const cardSlider = createRef<CardSlider>();
    const depositSlider = createRef<DepositSlider>();
    const places: SearchPlaces = {
      container: () => this.sheet,
      cardSlider: () => cardSlider.current,
      depositSlider: () => depositSlider.current,
    };
    const firstTab = this.props.sourceType === 'DEPOSIT' ? ACCOUNT_TABS.DEPOSITS : ACCOUNT_TABS.CARDS;
    const search = new SearchUtils(firstTab, places);
    let opened: OpenModal | undefined;
    showModal({
      bottomSheet: true,
      draggable: false,
      closeOnBackdropClick: false,
      headerVisible: false,
      useScrollView: false,
      innerViewPadding: 0,
      backgroundColor: Colors.grayBackGround,
      innerView: sheet => {
        // One that is on its way out is drawn again, too.
        if (!opened) this.sheet = opened = sheet;
        return (
          <PaymentSheet
            payment={{...this.props, beforeContinuePromiseCall: this.prepare, onDoPayment: this.pay}}
            sheet={sheet}
            search={search}
            cardSlider={cardSlider}
            depositSlider={depositSlider}
          />
        );
      },
      ...accountSearch(search, places),
      onClose: () => {
        if (this.sheet !== opened) return;
        this.sheet = undefined;
        this.stopWaiting?.();
        this.props.onClose?.();
      },
    });
  };

  hide = () => this.sheet?.close();

  showLoading = () => this.sheet?.showLoading();

  hideLoading = () => {
    this.stopWaiting?.();
    this.sheet?.hideLoading();
  };

  /** In the sheet; once that has gone, in a notice. */
  showError = (message: string) => {
    this.hasToldError = true;
    this.hideLoading();
    if (this.sheet) this.sheet.tell({message, isUnknown: false});
    else showError(i18n('general.error'), message);
  };

  updateModalInnerView = () => this.sheet?.updateInnerView();

  override render() {
    return null;
  }

  /** What follows in the sheet begins with what the opener has learnt now, so it is drawn with that before. */
  private readonly prepare: PaymentModalProps['beforeContinuePromiseCall'] = async (...source) => {
    const {beforeContinuePromiseCall} = this.props;
    if (!beforeContinuePromiseCall) return;
    await beforeContinuePromiseCall(...source);
    await new Promise<void>(resolve => this.forceUpdate(resolve));
  };

  /** The customer stays from the first press on, also while a preview or a signature comes before the payment. */
  private readonly pay = (payment: PaymentInfo): Promise<void> =>
    keepingCustomer(async () => {
      const {sheet} = this;
      this.hasToldError = false;
      // The opener may end it before it returns.
      const ended = new Promise<void>(resolve => (this.stopWaiting = resolve));
      const work = this.props.onDoPayment(payment);
      if (!(work instanceof Promise)) return ended;
      await work;
      if (!this.hasToldError) sheet?.close();
    });
}
