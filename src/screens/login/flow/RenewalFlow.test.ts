import {secureStore} from '../../../platform/secureStore';
import {fakeServer, refuse} from '../../../server/testing/fakeServer';
import {SessionManager} from '../../../server/SessionManager';
import {GlobalStore} from '../../../store/GlobalStore';
import {ownsBiometricLogin, RenewalFlow} from './RenewalFlow';

jest.mock('../../../platform/http');
jest.mock('../../../platform/secureStore');

const teller = {showError: jest.fn()};

beforeEach(() => {
  GlobalStore.reset();
  GlobalStore.set({
    key: 'loginParams',
    value: {username: 'Sara', fullName: 'Sara Ahmadi', loginType: 'otp', channelKey: 'internetBank'},
  });
});

test('the customer of another channel logs in to it again, in the way of the first login', async () => {
  const requests = fakeServer(() => ({
    headers: {'set-cookie': ['id=new']},
    body: {username: null, fullName: {en_us: 'Sara'}},
  }));
  const onRenewed = jest.fn();
  await new RenewalFlow(teller, onRenewed).submitPassword('123 456');
  expect(JSON.parse(requests[0]?.body as string)).toEqual({
    username: 'Sara',
    password: '123456',
    type: 'otp',
    channelKey: 'internetBank',
  });
  expect(SessionManager.getLoginParams()).toMatchObject({
    username: 'Sara',
    fullName: 'Sara Ahmadi',
    loginType: 'otp',
    channelKey: 'internetBank',
  });
  expect(onRenewed).toHaveBeenCalled();
});

test('whoever stops waiting for the bank is let in by no late answer, and can try again', async () => {
  fakeServer(() => ({headers: {'set-cookie': ['id=new']}}));
  const onRenewed = jest.fn();
  const flow = new RenewalFlow(teller, onRenewed);
  void flow.submitPassword('123456');
  flow.cancel();
  expect(flow.state).toMatchObject({step: 'userPass', busy: false});
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(onRenewed).not.toHaveBeenCalled();
  await flow.submitPassword('123456');
  expect(onRenewed).toHaveBeenCalledTimes(1);
});

test('nobody else gets to the screens below, though their name and password are right', async () => {
  GlobalStore.set({key: 'loginParams', value: {username: 'sara', nationalCode: '11'}});
  fakeServer(() => ({headers: {'set-cookie': ['id=new']}, body: {username: 'sara', nationalCode: '22'}}));
  const onRenewed = jest.fn();
  await new RenewalFlow(teller, onRenewed).submitPassword('123456');
  expect(onRenewed).not.toHaveBeenCalled();
  expect(SessionManager.getLoginParams()).toMatchObject({nationalCode: '11'});
  expect(teller.showError).toHaveBeenCalledTimes(1);
});

test('a finger that brings a password which is no longer right is not asked again', async () => {
  await secureStore.set('ownerUsername', 'sara');
  fakeServer(() => refuse('invalid_credential_error'));
  const onBiometricDisabled = jest.fn();
  const flow = new RenewalFlow({...teller, onBiometricDisabled}, jest.fn());
  await flow.submitPassword('mistyped');
  expect(await ownsBiometricLogin()).toBe(true);
  await flow.submitBiometric({username: 'sara', password: 'old'});
  expect(await ownsBiometricLogin()).toBe(false);
  expect(onBiometricDisabled).toHaveBeenCalledTimes(1);
});

test('the password alone does not count as a login while the code by SMS is owed', async () => {
  fakeServer(() => ({headers: {'set-cookie': ['id=new']}, body: {constraints: 'ticket'}}));
  const flow = new RenewalFlow(teller, jest.fn());
  await flow.submitPassword('123456');
  expect([flow.state.step, SessionManager.isTemporarySession()]).toEqual(['ticket', true]);
  await flow.submitTicket('654321');
  expect(SessionManager.isTemporarySession()).toBe(false);
});

test.each([
  [' SARA ', true],
  ['bamdad', false],
  ['', false],
])('the finger is asked for with credentials of "%s" on the phone: %s', async (kept, isAsked) => {
  await secureStore.set('ownerUsername', kept);
  expect(await ownsBiometricLogin()).toBe(isAsked);
});
