/*
 * Drives PaymentModal without rendering it: the overlay host is replaced by a spy, and the tests
 * call the inner view themselves and use the props of the element it returns. The sheet is a set
 * of mocks, so closing it and telling an error can be checked. The cases follow payments that
 * succeed, are refused or end without an answer, and what the next attempt, source or sheet then
 * meets. Doubts about unanswered payments outlive a modal, so sheets opened one after another in a
 * test share them.
 */
import type {ComponentProps, ReactElement} from 'react';
import type {ModalOptions, OpenModal} from '../../core/overlays/modalOptions';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import type {PaymentInfo} from '../../domain/payment/PaymentInfo';
import {i18n} from '../../i18n/i18n';
import {Navigation} from '../../platform/navigation';
import {isChangeUnderWay} from '../../server/changesUnderWay';
import {refusalError} from '../../server/errors';
import type {ServiceError} from '../../server/ServiceError';
import {GlobalStore} from '../../store/GlobalStore';
import {PaymentModal} from './PaymentModal';
import type {PaymentSheet} from './PaymentSheet';
import type {PaymentModalProps} from './props';

jest.mock('../../platform/secureStore');

// Some tests compare English words of the warnings, such as "The same payment".
beforeAll(() => GlobalStore.set({key: 'currentLocale', value: 'en_us'}));

const PAYMENT: PaymentInfo = {paymentSource: 'DEPOSIT', depositNumber: '1', payId: ''};

/** Opens the sheet, and gives what the host of overlays would draw. */
const openSheet = (onDoPayment: () => unknown, course: Partial<PaymentModalProps> = {}) => {
  // The same spy serves each opening; clearing it keeps the calls of an earlier sheet out of the
  // counts.
  const showOverlay = jest.spyOn(Navigation, 'showOverlay').mockClear().mockResolvedValue('');
  const modal = new PaymentModal({paymentDraft: {}, ...course, onDoPayment} as PaymentModalProps);
  const show = () => {
    modal.show();
    const options = showOverlay.mock.lastCall?.[0].passProps as ModalOptions;
    const close = jest.fn();
    // The mocked close doesn't lead to onClose, so a closed sheet stays "on its way out" until the
    // test calls onClose itself.
    const isClosing = () => close.mock.calls.length > 0;
    const [tell, hideLoading, updateInnerView] = [jest.fn(), jest.fn(), jest.fn()];
    const sheet = {close, isClosing, tell, hideLoading, updateInnerView};
    // The first call also hands the sheet to the modal, which until then has none to close or to
    // tell an error in. The props are those of the moment, so a changed warning takes another
    // draw.
    const draw = () =>
      options.innerView?.(sheet as unknown as OpenModal) as ReactElement<
        Pick<ComponentProps<typeof PaymentSheet>, 'pay' | 'prepare' | 'search' | 'warning'>
      >;
    return {sheet, draw, pay: () => draw().props.pay(PAYMENT), onClose: options.onClose};
  };
  return {modal, show, showOverlay};
};

test('the sheet closes when the payment has been made, and stays when it has not', async () => {
  const refusal = refusalError({data: {error: {key: 'refused'}}, headers: {}, status: 400});
  const results = [() => Promise.reject(refusal), () => Promise.resolve()];
  const {sheet, pay} = openSheet(() => results.shift()?.()).show();
  await expect(pay()).rejects.toThrow('refused');
  expect(sheet.close).not.toHaveBeenCalled();
  await pay();
  expect(sheet.close).toHaveBeenCalledTimes(1);
});

test('a deposit that was in front because only deposits could pay is there again when cards can pay, too', () => {
  // Both openings share this draft. The first, for deposits only, writes its tab there; the second
  // has no sourceType and reads it back instead of falling back to cards.
  const paymentDraft = {};
  const openAgain = (course: Partial<PaymentModalProps>) =>
    openSheet(jest.fn(), {paymentDraft, ...course})
      .show()
      .draw().props.search.activeTab;
  expect(openAgain({sourceType: 'DEPOSIT'})).toBe(openAgain({}));
});

type Refuse = () => void;

// The first two openers return no promise, so the payment waits until showError ends it, in the
// first case even before onDoPayment has returned. The third returns a promise that succeeds, and
// only the told error keeps it from counting as paid.
test.each<[string, (refuse: Refuse) => unknown]>([
  ['at once', refuse => refuse()],
  ['later', refuse => void setTimeout(refuse)],
  ['before its promise ends', refuse => Promise.resolve().then(refuse)],
])('an opener that says %s what went wrong ends the waiting, and the sheet stays', async (_, pay) => {
  // Reads `opened` when it is called, which is after the next line has set it.
  const refuse = () => opened.modal.showError('Too little money');
  const opened = openSheet(() => pay(refuse));
  const {sheet, pay: press} = opened.show();
  await press();
  expect(isChangeUnderWay()).toBe(false);
  expect(sheet.tell).toHaveBeenCalledWith({message: 'Too little money', isUnknown: false});
  expect(sheet.close).not.toHaveBeenCalled();
});

test.each([
  ['who leaves reads it once more', false, 1],
  ['who has paid since does not', true, 0],
])('when the app itself fails at an answer, it may have been paid: %s', async (_, paysAgain, alerts) => {
  // A TypeError is neither a ServiceError nor a SigningFailure, so pay puts an error of unknown
  // outcome in its place. The second result is used only where the customer pays again.
  const results = [() => Promise.reject(new TypeError('source is undefined')), () => Promise.resolve()];
  const {show, showOverlay} = openSheet(() => results.shift()?.());
  const {sheet, draw, pay, onClose} = show();
  await expect(pay()).rejects.toMatchObject({isOutcomeUnknown: true});
  expect(draw().props.warning).toContain(i18n('exceptions.outcomeUnknown'));
  if (paysAgain) await pay();
  // Opening the sheet was an overlay, too; from here the spy counts only the alert that closing
  // may bring.
  showOverlay.mockClear();
  onClose?.();
  expect(showOverlay).toHaveBeenCalledTimes(alerts);
  expect(sheet.tell).not.toHaveBeenCalled();
});

// The third column lists the deposits that the bank is asked about. In the first case the two
// choices after the failure add nothing: deposit 1 is answered from what was kept, and deposit 2
// is turned away.
test.each([
  [
    'only the source that may have paid can pay again, without another preview',
    false,
    ['1', '2'],
    'perhapsPaid',
  ],
  ['what is paid only once can be paid from another source', true, ['1', '2', '1', '2'], 'asked'],
])('after a payment without an answer %s', async (_, bankRefusesRepeat, asked, other) => {
  const ask = jest.fn((_kind: string, deposit?: DepositItem) =>
    Promise.resolve({destination: deposit?.depositNumber}),
  );
  const {draw, pay} = openSheet(() => Promise.reject(new TypeError('unheard')), {
    bankRefusesRepeat,
    beforeContinuePromiseCall: ask,
  }).show();
  const choose = (depositNumber: string) => draw().props.prepare({deposit: {depositNumber} as DepositItem});
  // Both are prepared before the payment. PAYMENT names deposit 1, so that is the source in doubt,
  // although 2 was chosen last.
  await choose('1');
  await choose('2');
  await pay().catch(() => undefined);
  expect(await choose('1')).toEqual({destination: '1'});
  const outcome = await choose('2').then(
    () => 'asked',
    (error: ServiceError) => error.message,
  );
  expect(outcome).toBe(other);
  expect(ask.mock.calls.map(([, deposit]) => deposit?.depositNumber)).toEqual(asked);
});

test('after a payment without an answer no other card can pay either, also where the bank is asked nothing before', async () => {
  const {draw} = openSheet(() => Promise.reject(new TypeError('unheard'))).show();
  const card = {paymentSource: 'CARD', pan: '1', pin: '2', payId: ''} as const;
  await draw()
    .props.pay(card)
    .catch(() => undefined);
  const choose = (pan: string) => draw().props.prepare({card: {id: pan, pan}});
  // Nothing was kept for this card, as it was not prepared before; being the one that may have
  // paid, it gets empty options and not a refusal.
  expect(await choose('1')).toEqual({});
  await expect(choose('2')).rejects.toThrow('perhapsPaid');
});

test('a new sheet warns of an equal payment without an answer, until one has succeeded', async () => {
  const transfer = {transactionType: 'depositToDeposit', destination: '7', amount: 100} as const;
  const open = (amount = 100, onDoPayment: () => unknown = () => Promise.resolve()) =>
    openSheet(onDoPayment, {...transfer, amount}).show();
  const warningOf = ({draw}: ReturnType<typeof open>) => draw().props.warning;
  await open(100, () => Promise.reject(new TypeError('unheard')))
    .pay()
    .catch(() => undefined);
  // Another amount makes it another payment, so there is no warning.
  expect(warningOf(open(200))).toBeUndefined();
  // The kind of transfer doesn't make it another payment: by card, the same amount to the same
  // destination is warned of, too.
  const byCard = openSheet(() => Promise.resolve(), {...transfer, transactionType: 'cardToDeposit'}).show();
  expect(warningOf(byCard)).toContain('The same payment');
  const again = open();
  expect(warningOf(again)).toContain('The same payment');
  await again.pay();
  expect(warningOf(open())).toBeUndefined();
});

test('that somebody has paid before does not end the doubt about an own payment', async () => {
  const service = {transactionType: 'depositThirdPartyPayment', amount: 100} as const;
  const open = (onDoPayment: (payment: PaymentInfo, earlier?: string) => unknown) =>
    openSheet(onDoPayment as () => unknown, service).show();
  await open(() => Promise.reject(new TypeError('unheard')))
    .pay()
    .catch(() => undefined);
  // "paidBefore" closes the sheet like a success, but only "paid" counts as the end of a doubt, so
  // the warning is there again in the next sheet.
  const onDoPayment = jest.fn().mockResolvedValue('paidBefore');
  const {pay, sheet, onClose} = open(onDoPayment);
  await pay();
  // The second argument comes from the doubt that the first sheet left: it names the list in which
  // that attempt would be seen.
  expect(onDoPayment).toHaveBeenCalledWith(PAYMENT, 'statement');
  expect(sheet.close).toHaveBeenCalled();
  onClose?.();
  expect(open(jest.fn()).draw().props.warning).toContain('The same payment');
});

test('whoever misses an ACH transfer in the statement is not led to make it twice', async () => {
  const ach = {transactionType: 'depositToIbanAch', destination: 'IR1', amount: 100} as const;
  const {draw, pay} = openSheet(() => Promise.reject(new TypeError('unheard')), ach).show();
  await pay().catch(() => undefined);
  expect(draw().props.warning).toContain(i18n('exceptions.seenIn.achReport'));
  // The way doesn't matter to the warning, but it does to where the first attempt is seen.
  const instant = openSheet(() => undefined, {...ach, transactionType: 'depositToIbanPol'}).show();
  expect(instant.draw().props.warning).toContain(i18n('exceptions.seenIn.achReport'));
});

test('there is one open sheet at most, and one on its way out takes nothing from the next', () => {
  const {modal, show, showOverlay} = openSheet(() => undefined);
  const first = show();
  first.draw();
  // Does nothing, because the first sheet is open and not closing; the count below stays at one.
  modal.show();
  expect(showOverlay).toHaveBeenCalledTimes(1);
  modal.hide();
  const second = show();
  second.draw();
  // The first sheet is drawn again while closing, and its onClose comes late. Neither may replace
  // or clear the second sheet, or the last hide would not reach it.
  first.draw();
  first.onClose?.();
  modal.hide();
  expect(second.sheet.close).toHaveBeenCalled();
});
