import {smsCapture} from '../../platform/smsCapture';
import {GlobalStore} from '../../store/GlobalStore';
import {findSmsCode, waitForSmsCodes} from './smsCodes';

const settle = () => new Promise(resolve => setTimeout(resolve));
const receive = async (text: string) => {
  window.dispatchEvent(new CustomEvent('sms', {detail: text}));
  await settle();
};

it.each([
  ['behind the pattern', 'Bank 24h. Code: 48213 valid 2 min', ['Code:'], '48213'],
  ['between the pattern and its repetition', 'Code: none. Code: 48213', ['Code:'], undefined],
  ['of the pattern that comes first in the list', 'PIN 11 Code 22', ['Code', 'PIN'], '22'],
  ['whichever keyboard wrote the letters', 'كد امنيتي: 48213', ['کد امنیتی:'], '48213'],
  ['never by an empty pattern', 'Call 1234', ['', ' '], undefined],
  ['only of digits', 'Code: soon', ['Code:'], undefined],
])('finds the code %s', (_, message, patterns, code) => {
  expect(findSmsCode(message, patterns)).toBe(code);
});

describe('fields that wait for a code', () => {
  beforeEach(() => GlobalStore.set({key: 'otpSmsPatternsList', value: ['Code:']}));
  afterEach(() => jest.restoreAllMocks());

  it('get each code once, and only when they have asked for it: the last one that did', async () => {
    const [ticket, pin] = [jest.fn(), jest.fn()];
    const ticketCodes = waitForSmsCodes(ticket);
    const pinCodes = waitForSmsCodes(pin);
    await receive('Code: 0');
    pinCodes.prefer();
    await receive('Code: 0');
    pinCodes.expect();
    await receive('Code: 1');
    await receive('Nothing for the app');
    ticketCodes.expect();
    await receive('Code: 2');
    ticketCodes.stop();
    await receive('Code: 3');
    pinCodes.stop();
    await receive('Code: 4');
    expect(pin.mock.calls).toEqual([['1'], ['3']]);
    expect(ticket.mock.calls).toEqual([['2']]);
  });

  it('give up after five failures, and a new field tries again', async () => {
    const read = jest.spyOn(smsCapture, 'read').mockRejectedValue(new Error('No consent'));
    const first = waitForSmsCodes(jest.fn());
    await settle();
    expect(read).toHaveBeenCalledTimes(5);
    first.stop();
    read.mockRestore();
    const onCode = jest.fn();
    const second = waitForSmsCodes(onCode);
    second.expect();
    await receive('Code: 5');
    expect(onCode).toHaveBeenCalledWith('5');
    second.stop();
  });
});
