import {createRef} from 'react';
import {Keyboard} from 'react-native';
import {outcomeOf} from '../../core/tellOutcome';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showAlert, showError, showModal} from '../../core/overlays/show';
import {BalanceUtils} from '../../domain/accounts/BalanceUtils';
import {doubtAbout, forgetDoubt, rememberDoubt} from '../../domain/payment/doubts';
import {paidFrom} from '../../domain/payment/paidFrom';
import type {PaymentInfo} from '../../domain/payment/PaymentInfo';
import type {PaymentOptions} from '../../domain/payment/PaymentOptions';
import {SigningFailure} from '../../domain/signing/SigningFailure';
import {i18n} from '../../i18n/i18n';
import {asOneChange} from '../../server/changesUnderWay';
import {afterPassword} from '../../server/afterPassword';
import {appError, outcomeUnknownError} from '../../server/errors';
import {ServiceError} from '../../server/ServiceError';
import {Colors} from '../../theme/Colors';
import {accountSearch} from '../accounts/accountSearch';
import type {CardSlider} from '../accounts/CardSlider';
import type {DepositSlider} from '../accounts/DepositSlider';
import {ACCOUNT_TABS, SearchUtils, type SearchPlaces} from '../accounts/SearchUtils';
import {getMainButtonTitle} from './getMainButtonTitle';
import {PaymentSheet, type ChosenSource} from './PaymentSheet';
import type {PaymentModalProps} from './props';

const refreshBalances = () => afterPassword(() => BalanceUtils.getDepositListLite());

/**
 * The sheet in which the customer chooses what a payment comes from, and confirms it:
 *
 *     new PaymentModal({amount, currency, onDoPayment: async payment => onPaid(await payOrder(order, payment))}).show();
 *
 * The way of a payment: the button of the last step sends its form (`usePaymentForm`); `pay` hands what was typed to the
 * opener, which sends it to the bank and opens the receipt; then the sheet closes.
 */
export class PaymentModal {
  private sheet?: OpenModal;
  /** Since the bank hasn't answered, a payment may have been made: says so until one has been made for certain. */
  private unheard?: {message: string; payment: PaymentInfo};
  /** What the bank has said of each card or deposit that was chosen, by its number. */
  private readonly prepared = new Map<string, Partial<PaymentOptions>>();
  /** Ends the waiting for an opener that returns no promise. */
  private stopWaiting?: () => void;
  /** The opener has said in the sheet what went wrong: the customer reads it there, and tries again. */
  private hasToldError = false;

  constructor(private readonly options: PaymentModalProps) {}

  readonly show = (): void => {
    if (this.sheet && !this.sheet.isClosing()) return;
    Keyboard.dismiss();
    const cardSlider = createRef<CardSlider>();
    const depositSlider = createRef<DepositSlider>();
    const places: SearchPlaces = {
      container: () => this.sheet,
      cardSlider: () => cardSlider.current,
      depositSlider: () => depositSlider.current,
    };
    const firstTab = this.options.sourceType === 'DEPOSIT' ? ACCOUNT_TABS.DEPOSITS : ACCOUNT_TABS.CARDS;
    const search = new SearchUtils(firstTab, places);
    let opened: OpenModal | undefined;
    showModal({
      // For a screen reader: each step has a header of its own.
      title: getMainButtonTitle(this.options),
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
            payment={this.options}
            pay={this.pay}
            prepare={this.prepare}
            sheet={sheet}
            warning={this.unheard?.message ?? doubtAbout(this.options)}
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
        this.remind();
        this.options.onClose?.();
      },
    });
  };

  readonly isOpen = (): boolean => this.sheet !== undefined && !this.sheet.isClosing();

  readonly hide = (): void => this.sheet?.close();

  readonly showLoading = (): void => this.sheet?.showLoading();

  readonly hideLoading = (): void => {
    this.stopWaiting?.();
    this.sheet?.hideLoading();
  };

  /** In the sheet; once that has gone, in a notice. */
  readonly showError = (message: string): void => {
    this.hasToldError = true;
    this.hideLoading();
    if (this.sheet) this.sheet.tell({message, isUnknown: false});
    else showError(i18n('general.error'), message);
  };

  readonly updateModalInnerView = (): void => this.sheet?.updateInnerView();

  /**
   * Runs when a card or deposit has been chosen. While a payment may have been made, the bank isn't asked again, and only
   * the same source can pay: the bank would take the next attempt for another payment, and make both.
   */
  private readonly prepare = async (source: ChosenSource): Promise<Partial<PaymentOptions>> => {
    const {beforeContinuePromiseCall: ask, bankRefusesRepeat, amount} = this.options;
    const deposit = 'deposit' in source ? source.deposit : undefined;
    const number = 'card' in source ? source.card.pan : source.deposit.depositNumber;
    if (this.unheard && !bankRefusesRepeat) {
      if (number !== paidFrom(this.unheard.payment).value) throw appError('perhapsPaid');
      return this.prepared.get(number) ?? {};
    }
    const options = (await ask?.(deposit ? 'DEPOSIT' : 'CARD', deposit, amount)) ?? {};
    this.prepared.set(number, options);
    return options;
  };

  private readonly pay = async (payment: PaymentInfo): Promise<void> => {
    const {sheet} = this;
    let isPaid: boolean;
    try {
      // The customer stays from the press on, also while a preview or a signature comes before the payment.
      isPaid = await asOneChange(() => this.callOpener(payment));
    } catch (error) {
      const isToldWhy = error instanceof ServiceError || error instanceof SigningFailure;
      // The app itself has failed, perhaps after the bank has paid.
      const failure = isToldWhy ? error : outcomeUnknownError();
      this.keepUnheard(failure, payment);
      throw failure;
    }
    if (!isPaid) return;
    this.unheard = undefined;
    forgetDoubt(this.options);
    sheet?.close();
  };

  /** False when the opener has told an error, or returns no promise: that one closes the sheet itself. */
  private async callOpener(payment: PaymentInfo): Promise<boolean> {
    this.hasToldError = false;
    // The opener may end it before it returns.
    const ended = new Promise<void>(resolve => (this.stopWaiting = resolve));
    const work = this.options.onDoPayment(payment);
    await (work instanceof Promise ? work : ended);
    return work instanceof Promise && !this.hasToldError;
  }

  private keepUnheard(failure: unknown, payment: PaymentInfo): void {
    const {isUnknown, message} = outcomeOf(failure, this.options.texts);
    if (!isUnknown) return;
    this.unheard = {message, payment};
    if (!this.options.bankRefusesRepeat) rememberDoubt(this.options, message);
    if (!this.sheet) return this.remind();
    this.updateModalInnerView();
    // The balances on the screen are from before it.
    refreshBalances();
  }

  /** Whoever leaves the sheet, or loses it with the session, reads once more that they may have paid. */
  private remind(): void {
    if (!this.unheard) return;
    showAlert({
      title: i18n('general.alert'),
      message: this.unheard.message,
      mustBeRead: true,
      buttons: [{text: i18n('general.close'), style: 'warning'}],
    });
    this.unheard = undefined;
    // It may have been made since.
    refreshBalances();
  }
}
