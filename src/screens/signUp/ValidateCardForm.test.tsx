import {act, fireEvent, render, screen} from '@testing-library/react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {Navigation} from '../../platform/navigation';
import {onceSeen} from '../../platform/reach/testing/onceSeen';
import {fakeServer, refuse} from '../../server/testing/fakeServer';
import {GlobalStore} from '../../store/GlobalStore';
import {ValidateCardForm} from './ValidateCardForm';

jest.mock('../../platform/http');
const notice = jest.spyOn(Navigation, 'showOverlay').mockResolvedValue('');
/** Makes the form count as open: without navigation its id is empty. */
jest.spyOn(Navigation, 'stack').mockReturnValue([{id: '', name: 'kolva-mobileApp.ValidateCardForm'}]);

const type = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), {target: {value}});
const goOn = async () => {
  const button = await onceSeen(screen.getByRole('button', {name: 'Continue'}));
  await act(async () => {
    fireEvent.click(button);
    await new Promise(resolve => setTimeout(resolve, 10));
  });
};

/** Fills all fields but the month. The bank accepts the card and refuses the next request. */
const show = () => {
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'serverUrl', value: 'https://bank.example/'},
    {key: 'cardPaymentConfigs', value: {cvv2AndExp: {public: {show: true}}}},
  ]);
  const requests = fakeServer(({url}) => (url.includes('authenticate') ? {} : refuse('server_busy_error')));
  render(
    <SafeAreaInsetsContext value={{top: 0, bottom: 0, left: 0, right: 0}}>
      <ValidateCardForm channelInfo={{isPasswordAvailable: false}} panNumber="9097011049100367" />
    </SafeAreaInsetsContext>,
  );
  type('Second password', '123456');
  type('CVV2', '417');
  type('Year', '05');
  return requests;
};

test('a PIN that the bank has accepted is not tried again when the next answer fails', async () => {
  const requests = show();
  type('Month', '12');
  await goOn();
  await goOn();
  expect(requests.map(({url}) => url.replace('https://bank.example/', ''))).toEqual([
    'card/authenticate',
    'account/passwordStrength?channelName=MOBILE_SERVICES_GPRS&action=CREATE',
    'account/passwordStrength?channelName=MOBILE_SERVICES_GPRS&action=CREATE',
  ]);
  expect(JSON.parse(String(requests[0]?.body))).toMatchObject({cvv2: '417', expirationDate: '0512'});
});

test('a month that no card has is not tried; a month of one digit goes out with two', async () => {
  const requests = show();
  type('Month', '13');
  await goOn();
  expect(requests).toEqual([]);
  expect(notice.mock.lastCall?.[0].passProps).toMatchObject({message: 'The expiration date is invalid'});

  type('Month', '5');
  await goOn();
  expect(JSON.parse(String(requests[0]?.body))).toMatchObject({expirationDate: '0505'});
});
