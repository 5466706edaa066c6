/*
 * Checks which copy of a card reaches the payment sheet when the saved list and the own list both
 * hold its number. The sheet is replaced by a mock, so the test reads the options given to its
 * constructor.
 */
import {PaymentModal} from '../../components/payment/PaymentModal';
import {ownCards, savedCards} from '../../domain/accounts/CachedList';
import {GlobalStore} from '../../store/GlobalStore';
import {openTransferPayment} from './openTransferPayment';

jest.mock('../../components/payment/PaymentModal', () => ({
  PaymentModal: jest.fn(() => ({show: jest.fn()})),
}));

test('an own card pays with its own expiry, not with that of an old copy', () => {
  GlobalStore.set({key: 'loginParams', value: {username: 'sara'}});
  // Both lists hold pan '1' and differ in expiry year, '05' here and '09' below, so the year shows
  // from which list the source was taken.
  savedCards.change({data: [{id: 1, pan: '1', expireYear: '05', expireMonth: '01'}]});
  const card = {id: '1', pan: '1', cif: '7', expireYear: '09', expireMonth: '01'};
  ownCards.change({data: [card]});
  const owner = {firstName: 'Ali', lastName: 'Amini', fullName: 'Ali Amini'};
  const transfer = {source: '1', destination: '2', amount: '5', currency: 'IRR'};
  openTransferPayment({...transfer, transferType: 'cardToCard'}, {currency: 'IRR'}, owner, {
    paymentDraft: {},
    onTransferred: jest.fn(),
  });
  expect(jest.mocked(PaymentModal).mock.lastCall?.[0]).toMatchObject({source: card});
});
