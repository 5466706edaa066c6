import type {PaymentInfo} from '../../../domain/payment/PaymentInfo';
import {fakeServer} from '../../../server/testing/fakeServer';
import {payLoan} from './loanPayment';

jest.mock('../../../platform/http');

const order = {destination: '1043', amount: '1250000', currency: 'IRR'};

test.each<[string, PaymentInfo, string]>([
  ['a card', {paymentSource: 'CARD', pan: '9097', pin: '1', payId: ''}, '9097'],
  ['a deposit', {paymentSource: 'DEPOSIT', depositNumber: '0104', payId: ''}, '0104'],
])('paid from %s, the receipt says so however little the bank answers', async (_, payment, source) => {
  fakeServer(() => ({body: {referenceNumber: '7'}}));
  await expect(payLoan(order, {}, payment)).resolves.toMatchObject({...order, source, referenceNumber: '7'});
});
