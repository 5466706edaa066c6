import {act, fireEvent, render, screen} from '@testing-library/react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {Navigation} from '../../platform/navigation';
import {fakeServer, refuse} from '../../server/testing/fakeServer';
import {GlobalStore} from '../../store/GlobalStore';
import {ValidateCardForm} from './ValidateCardForm';

jest.mock('../../platform/http');
jest.spyOn(Navigation, 'showOverlay').mockResolvedValue('');

test('a PIN that the bank has accepted is not tried again when the next answer fails', async () => {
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
  const fields = {'Second pin': '123456', CVV2: '417', Month: '12', Year: '05'};
  for (const [label, value] of Object.entries(fields))
    fireEvent.change(screen.getByLabelText(label), {target: {value}});

  for (let time = 0; time < 2; time++) {
    await act(async () => {
      fireEvent.click(screen.getByRole('button', {name: 'Continue'}));
      await new Promise(resolve => setTimeout(resolve, 10));
    });
  }
  expect(requests.map(({url}) => url.replace('https://bank.example/', ''))).toEqual([
    'card/authenticate',
    'account/passwordStrength?channelName=MOBILE_SERVICES_GPRS&action=CREATE',
    'account/passwordStrength?channelName=MOBILE_SERVICES_GPRS&action=CREATE',
  ]);
  expect(JSON.parse(String(requests[0]?.body))).toMatchObject({cvv2: '417', expirationDate: '0512'});
});
