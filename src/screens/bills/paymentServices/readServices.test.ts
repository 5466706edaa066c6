import type {PaymentServices} from '../../../server/services/paymentServices';
import {readServices} from './readServices';

test('a service that asks for nothing has no inputs, and one that can’t be named to the bank takes no other with it', () => {
  const charity = {id: 1, title: 'خیریه', foreignTitle: 'Charity'};
  const answer = {payments: [charity, {title: 'x'}], serviceGroups: [{payments: [charity], title: {}}]};
  const service = {...charity, inputParameters: []};
  expect(readServices(answer as unknown as PaymentServices)).toEqual({
    payments: [service],
    serviceGroups: [{payments: [service], title: '', foreignTitle: ''}],
  });
});
