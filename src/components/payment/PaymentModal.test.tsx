import {render} from '@testing-library/react';
import {createRef, type ReactElement} from 'react';
import type {ModalOptions, OpenModal} from '../../core/overlays/modalOptions';
import type {PaymentInfo} from '../../domain/payment/PaymentInfo';
import {Navigation} from '../../platform/navigation';
import {isActing} from '../../server/acting';
import {PaymentModal} from './PaymentModal';
import type {PaymentStepProps} from './props';

const PAYMENT: PaymentInfo = {paymentSource: 'DEPOSIT', depositNumber: '1', payId: ''};

/** Opens the sheet as its owner does, and gives what the host of overlays would draw. */
const openSheet = (onDoPayment: () => unknown) => {
  const showOverlay = jest.spyOn(Navigation, 'showOverlay').mockClear().mockResolvedValue('');
  const modal = createRef<PaymentModal>();
  render(<PaymentModal ref={modal} onDoPayment={onDoPayment} />);
  const show = () => {
    modal.current?.show();
    const options = showOverlay.mock.lastCall?.[0].passProps as ModalOptions;
    const close = jest.fn();
    const isClosing = () => close.mock.calls.length > 0;
    const sheet = {close, isClosing, tell: jest.fn(), hideLoading: jest.fn(), showLoading: jest.fn()};
    const draw = () =>
      options.innerView?.(sheet as unknown as OpenModal) as ReactElement<Pick<PaymentStepProps, 'payment'>>;
    return {sheet, draw, pay: () => draw().props.payment.onDoPayment(PAYMENT), onClose: options.onClose};
  };
  return {modal, show, showOverlay};
};

test('the sheet closes when the payment has been made, and stays when it has not', async () => {
  const results = [Promise.reject(new Error('refused')), Promise.resolve()];
  const {sheet, pay} = openSheet(() => results.shift()).show();
  await expect(pay()).rejects.toThrow('refused');
  expect(sheet.close).not.toHaveBeenCalled();
  await pay();
  expect(sheet.close).toHaveBeenCalledTimes(1);
});

type Refuse = () => void;

test.each<[string, (refuse: Refuse) => unknown]>([
  ['at once', refuse => refuse()],
  ['later', refuse => void setTimeout(refuse)],
  ['before its promise ends', refuse => Promise.resolve().then(refuse)],
])('an opener that says %s what went wrong ends the waiting, and the sheet stays', async (_, pay) => {
  const refuse = () => opened.modal.current?.showError('Too little money');
  const opened = openSheet(() => pay(refuse));
  const {sheet, pay: press} = opened.show();
  await press();
  expect(isActing()).toBe(false);
  expect(sheet.tell).toHaveBeenCalledWith({message: 'Too little money', isUnknown: false});
  expect(sheet.close).not.toHaveBeenCalled();
});

test('there is one open sheet at most, and one on its way out takes nothing from the next', () => {
  const {modal, show, showOverlay} = openSheet(() => undefined);
  const first = show();
  first.draw();
  modal.current?.show();
  expect(showOverlay).toHaveBeenCalledTimes(1);
  modal.current?.hide();
  const second = show();
  second.draw();
  first.draw();
  first.onClose?.();
  modal.current?.hide();
  expect(second.sheet.close).toHaveBeenCalled();
});
