import {createRef} from 'react';
import {Keyboard} from 'react-native';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showAlert, showError, showModal} from '../../core/overlays/show';
import {seenIn} from '../../core/seenIn';
import {outcomeOf} from '../../core/tellOutcome';
import {BalanceUtils} from '../../domain/accounts/BalanceUtils';
import {doubtAbout, loadDoubts, warningAbout} from '../../domain/payment/doubts';
import {paidFrom} from '../../domain/payment/paidFrom';
import type {PaymentInfo} from '../../domain/payment/PaymentInfo';
import type {PaymentOptions} from '../../domain/payment/PaymentOptions';
import {payInDoubt} from '../../domain/payment/payInDoubt';
import {listOfPayment} from '../../domain/payment/seenIn';
import {SigningFailure} from '../../domain/signing/SigningFailure';
import {i18n} from '../../i18n/i18n';
import type {SeenIn} from '../../i18n/keys';
import {announce} from '../../platform/announce';
import {asOneChange} from '../../server/changesUnderWay';
import {afterPassword} from '../../server/afterPassword';
import {appError, outcomeUnknownError} from '../../server/errors';
import {ServiceError} from '../../server/ServiceError';
import {Colors} from '../../theme/Colors';
import {isPromise} from '../../util/isPromise';
import {accountSearch} from '../accounts/accountSearch';
import type {CardSlider} from '../accounts/CardSlider';
import type {DepositSlider} from '../accounts/DepositSlider';
import {ACCOUNT_TABS, SearchUtils, type SearchPlaces} from '../accounts/SearchUtils';
import {keepTab, openFor} from './paymentDraft';
import {getMainButtonTitle} from './getMainButtonTitle';
import {PaymentSheet, type ChosenSource} from './PaymentSheet';
import type {PaidBefore, PaymentModalProps} from './props';

/** "failed": the opener has told an error, or returns no promise; that one closes the sheet itself. */
type Ending = 'paid' | PaidBefore | 'failed';

const refreshBalances = () => afterPassword(() => BalanceUtils.getDepositListLite());

/**
 * The sheet in which the customer chooses what a payment comes from, and confirms it:
 *
 *     new PaymentModal({amount, currency, paymentDraft, onDoPayment: async payment => onPaid(await payOrder(order, payment))}).show();
 *
 * The way of a payment: the button of the last step sends its form (`usePaymentForm`); `pay` hands what was typed to the
 * opener, which sends it to the bank and opens the receipt; then the sheet closes.
 */
export class PaymentModal {
  private sheet?: OpenModal;
  /** Since the bank hasn't answered, a payment may have been made: says so until one has been made for certain. */
  private perhapsPaid?: {message: string; payment: PaymentInfo};
  /** An equal payment may have been made before this sheet opened: the warning about it. */
  private doubt?: string;
  /** The kind of source that was used last. */
  private source: PaymentInfo['paymentSource'];
  /** What the bank has said of each card or deposit that was chosen, by its number. */
  private readonly prepared = new Map<string, Partial<PaymentOptions>>();
  /** Ends the waiting for an opener that returns no promise. */
  private stopWaiting?: () => void;
  /** The opener has said in the sheet what went wrong: the customer reads it there, and tries again. */
  private hasToldError = false;

  constructor(private readonly options: PaymentModalProps) {
    this.source = options.sourceType ?? 'DEPOSIT';
  }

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
    const {sourceType, paymentDraft} = this.options;
    openFor(this.options, paymentDraft);
    const onlyTab = sourceType && (sourceType === 'DEPOSIT' ? ACCOUNT_TABS.DEPOSITS : ACCOUNT_TABS.CARDS);
    const tab = onlyTab ?? paymentDraft.tab ?? ACCOUNT_TABS.CARDS;
    // A deposit that was chosen because only deposits could pay is in front again when cards can pay, too.
    keepTab(paymentDraft, tab);
    const search = new SearchUtils(tab, places);
    let opened: OpenModal | undefined;
    this.lookForDoubt();
    void loadDoubts().then(this.lookForDoubt);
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
            payment={{...this.options, texts: this.texts}}
            pay={this.pay}
            prepare={this.prepare}
            sheet={sheet}
            warning={this.perhapsPaid?.message ?? this.doubt}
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

  /** The opener's texts; whoever may have paid also reads where to look. */
  private readonly texts = (error: unknown): string =>
    seenIn(listOfPayment(this.options, this.source), this.options.texts)(error);

  private readonly lookForDoubt = (): void => {
    const doubt = warningAbout(this.options);
    if (doubt === this.doubt) return;
    this.doubt = doubt;
    this.updateModalInnerView();
  };

  /**
   * Runs when a card or deposit has been chosen. While a payment may have been made, the bank isn't asked again, and only
   * the same source can pay: the bank would take the next attempt for another payment, and make both.
   */
  private readonly prepare = async (source: ChosenSource): Promise<Partial<PaymentOptions>> => {
    const {beforeContinuePromiseCall: ask, bankRefusesRepeat, amount} = this.options;
    const deposit = 'deposit' in source ? source.deposit : undefined;
    const number = 'card' in source ? source.card.pan : source.deposit.depositNumber;
    if (this.perhapsPaid && !bankRefusesRepeat) {
      if (number !== paidFrom(this.perhapsPaid.payment).value) throw appError('perhapsPaid');
      return this.prepared.get(number) ?? {};
    }
    const options = (await ask?.(deposit ? 'DEPOSIT' : 'CARD', deposit, amount)) ?? {};
    this.prepared.set(number, options);
    return options;
  };

  private readonly pay = async (payment: PaymentInfo): Promise<void> => {
    const {sheet} = this;
    this.source = payment.paymentSource;
    let ending: Ending;
    try {
      // The customer stays from the press on, also while a preview or a signature comes before the payment.
      ending = await asOneChange(() => this.send(payment));
    } catch (error) {
      const isToldWhy = error instanceof ServiceError || error instanceof SigningFailure;
      // The app itself has failed, perhaps after the bank has paid.
      const failure = isToldWhy ? error : outcomeUnknownError();
      const earlier = this.perhapsPaid?.message ?? this.doubt;
      // An earlier attempt may have paid, perhaps from a sheet before this one: `remind` says so when the end of the session
      // closes this one, and nobody is asked to confirm it again.
      if (earlier !== undefined && failure instanceof ServiceError && failure.isNotDone) {
        this.perhapsPaid = {message: `${i18n('messages.notDoneNow')}\n${earlier}`, payment};
        return;
      }
      this.keepDoubtful(failure, payment);
      throw failure;
    }
    if (ending === 'failed') return;
    this.perhapsPaid = undefined;
    sheet?.close();
  };

  private async send(payment: PaymentInfo): Promise<Ending> {
    const {options, perhapsPaid} = this;
    const earlier = perhapsPaid
      ? listOfPayment(options, perhapsPaid.payment.paymentSource)
      : doubtAbout(options)?.seenIn;
    const callOpener = () => this.callOpener(payment, earlier);
    // Whoever pays a bill once more pays nothing.
    if (options.bankRefusesRepeat) return callOpener();
    return payInDoubt(options, listOfPayment(options, this.source), callOpener, ending => ending === 'paid');
  }

  private async callOpener(payment: PaymentInfo, earlier?: SeenIn): Promise<Ending> {
    this.hasToldError = false;
    // The opener may end it before it returns.
    const ended = new Promise<void>(resolve => (this.stopWaiting = resolve));
    const work = this.options.onDoPayment(payment, earlier);
    if (!isPromise(work)) {
      await ended;
      return 'failed';
    }
    const result = await work;
    if (this.hasToldError) return 'failed';
    return result === 'paidBefore' ? result : 'paid';
  }

  private keepDoubtful(failure: unknown, payment: PaymentInfo): void {
    const {isUnknown, message} = outcomeOf(failure, this.texts);
    if (!isUnknown) return;
    // The sheet reads out a new warning itself.
    if (this.sheet && message === this.perhapsPaid?.message) announce(message);
    this.perhapsPaid = {message, payment};
    this.options.onUnheard?.();
    if (!this.sheet) return this.remind();
    this.updateModalInnerView();
    // The balances on the screen are from before it.
    refreshBalances();
  }

  /** Whoever leaves the sheet, or loses it with the session, reads once more that they may have paid. */
  private remind(): void {
    if (!this.perhapsPaid) return;
    showAlert({
      title: i18n('general.alert'),
      message: this.perhapsPaid.message,
      mustBeRead: true,
      buttons: [{text: i18n('general.close'), style: 'warning'}],
    });
    this.perhapsPaid = undefined;
    // It may have been made since.
    refreshBalances();
  }
}
