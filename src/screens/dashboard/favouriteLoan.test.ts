import {fakeServer} from '../../server/testing/fakeServer';
import {GlobalStore} from '../../store/GlobalStore';
import {loadFavouriteLoan} from './favouriteLoan';

jest.mock('../../platform/http');

test('the instalments of a loan are loaded once, though saving the favourite ends meanwhile', async () => {
  GlobalStore.set({key: 'defaultLocale', value: 'en_us'});
  const requests = fakeServer(async ({url}) => {
    if (url === 'loan/list') return {body: {contracts: [{loanNumber: '7', payCount: 1}]}};
    if (url === 'loan/details') {
      await new Promise(resolve => setTimeout(resolve, 20));
      return {body: {rows: [{status: 'PAID'}]}};
    }
    return {};
  });
  await loadFavouriteLoan();
  await loadFavouriteLoan();
  expect(requests.filter(({url}) => url === 'loan/details')).toHaveLength(1);
});
