/*
 * Renders CardInfo inside a small real form and drives it through the DOM: which ways to a second
 * password are offered, what a failed SMS request shows, how month and year hand the cursor on,
 * and which entries the form refuses. Stored settings decide what is offered. beforeEach lays down
 * a bank, permissions and a generator profile, then a case changes what differs, and rendering
 * comes last. That order matters, because CardSecondPasswordInput reads the SMS permission once,
 * when it mounts.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {useForm} from '../../core/Form';
import {ownCards} from '../../domain/accounts/CachedList';
import {findProofFault, NO_PROOF, type CardProof} from '../../domain/accounts/cardProof';
import en_us from '../../i18n/en_us';
import {i18n} from '../../i18n/i18n';
import type {TextKey} from '../../i18n/keys';
import {platformStorage} from '../../platform/storage';
import {sentCodes} from '../../server/sentCodes';
import {Services} from '../../server/Services';
import {ServiceError} from '../../server/ServiceError';
import {GlobalStore} from '../../store/GlobalStore';
import {KeyStoreUtils} from '../../store/KeyStoreUtils';
import {CardInfo, type CardInfoProps} from './CardInfo';

jest.mock('../../core/overlays/show');

/**
 * Has to count as a card of the bank that bankId sets below. 6037990000000000 is the card of
 * another bank.
 */
const OWN_CARD = '9097010000000000';
const SMS = 'Receive second password via SMS';
const GENERATOR = 'Get second password via OTP generator';

const done = jest.fn();

interface Shown extends Omit<Partial<CardInfoProps>, 'form'> {
  typed?: CardProof;
}

/**
 * The spread stands between the two attributes on purpose: a case may replace the pan, even by an
 * empty one, but the form stays the one that the Pay button sends.
 */
const CardForm = ({typed = NO_PROOF, ...props}: Shown) => {
  const form = useForm({first: typed, check: findProofFault, done});
  return (
    <>
      <CardInfo pan={OWN_CARD} {...props} form={form} />
      <button onClick={form.send}>Pay</button>
    </>
  );
};

/**
 * The timer lets promises that are already resolved, such as the mocked storage reads, finish
 * inside act, so that a check right after it sees the settled screen.
 */
const show = async (props: Shown) => {
  render(<CardForm {...props} />);
  await act(() => new Promise(resolve => setTimeout(resolve)));
};

beforeEach(async () => {
  GlobalStore.reset();
  sentCodes.change({areRefused: false});
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'bankId', value: 'narvan'},
    {key: 'internalOtpEnabled', value: true},
    {key: 'permissions', value: ['requestOtp']},
    {key: 'cardPaymentConfigs', value: {cvv2AndExp: {public: {show: true}}}},
  ]);
  const profile = {otpGenerationPeriod: 30_000, otpLength: 6};
  // The generator profile lies in the platform's storage, not in GlobalStore, so it has to be
  // written anew here after noGenerator has removed it.
  await platformStorage.setItem('activeItems', JSON.stringify({CARD_SECOND_PASSWORD: profile}));
  jest.spyOn(KeyStoreUtils, 'get').mockResolvedValue('3132');
});

interface Case {
  offered: string[];
  /** What the bank has said of the customer's own card. */
  status?: 'ACTIVE' | 'INACTIVE';
  props?: Shown;
  arrange?: () => unknown;
}

/**
 * Marks the list of own cards as loaded without putting OWN_CARD into it. The app then knows that
 * the card isn't the customer's, whereas before login it can't tell and offers both ways.
 */
const logInWithoutCards = () => {
  GlobalStore.multiSet([
    {key: 'loginParams', value: {username: 'sara'}},
    {key: 'private_permissions', value: ['requestOtp']},
  ]);
  ownCards.change({initialized: true});
};

const noGenerator = () => platformStorage.removeItem('activeItems');

it.each<[string, Case]>([
  ['a card for which the device makes codes', {offered: [GENERATOR], status: 'ACTIVE'}],
  [
    'a card whose generator is on another device',
    {offered: [SMS, GENERATOR], status: 'ACTIVE', arrange: noGenerator},
  ],
  [
    'a card that takes no codes, though the device makes them for another',
    {offered: [SMS], status: 'INACTIVE'},
  ],
  ['a card of the bank, before login', {offered: [SMS, GENERATOR]}],
  ['somebody else’s card of the bank, after login', {offered: [SMS], arrange: logInWithoutCards}],
  [
    'a card whose codes the bank has refused: another phone may make them now',
    {
      offered: [SMS, GENERATOR],
      status: 'ACTIVE',
      // The status stays ACTIVE here, yet SMS comes back beside the generator: a refusal outweighs
      // what the bank's list says.
      arrange: () => sentCodes.change({areRefused: true}),
    },
  ],
  ['a card of another bank', {offered: [SMS], props: {pan: '6037990000000000'}}],
  [
    'the bank doesn’t want its generator here',
    {offered: [SMS], arrange: () => GlobalStore.set({key: 'internalOtpEnabled', value: false})},
  ],
  ['the lasting password is wanted', {offered: [], props: {onlyStaticPin: true}}],
  ['an SMS won’t do', {offered: [], props: {showQuillo: false, pan: '6037990000000000'}}],
  [
    'nobody may ask for an SMS',
    {offered: [], props: {pan: ''}, arrange: () => GlobalStore.set({key: 'permissions', value: []})},
  ],
])('offers the right ways to a second password: %s', async (_, {offered, status, props = {}, arrange}) => {
  await arrange?.();
  if (status) ownCards.change({data: [{id: OWN_CARD, pan: OWN_CARD, secondOtpStatus: status}]});
  await show(props);
  // filter keeps the order of this array, so a case that expects both must name SMS first.
  expect([SMS, GENERATOR].filter(title => screen.queryByRole('button', {name: title}))).toEqual(offered);
});

test('tells why no SMS is sent, and lets the customer ask again', async () => {
  const refusal = {response: {status: 400, data: {error: {key: 'invalid_card_error'}}}};
  jest.spyOn(Services, 'requestOtp').mockRejectedValue(new ServiceError(refusal.response));
  await show({pan: '6037990000000000'});
  fireEvent.click(screen.getByRole('button', {name: SMS}));
  // Checked without waiting: the loader takes the button's place as soon as the request starts.
  // The button found below is therefore a new one, shown after the failure.
  expect(screen.queryByRole('button', {name: SMS})).toBeNull();
  await screen.findByRole('button', {name: SMS});
  expect(screen.getByRole('alert').textContent).toContain('second password');
});

// The third digit of 123 moves on: the month keeps 12 and the year gets 3. Backspace in the
// emptied year then goes back and takes the 2 of 12 along, which leaves 1.
test('after two digits of the month comes the year', async () => {
  await show({});
  const year = screen.getByLabelText('Year');
  fireEvent.change(screen.getByLabelText('Month'), {target: {value: '1'}});
  expect(document.activeElement).not.toBe(year);
  fireEvent.change(screen.getByLabelText('Month'), {target: {value: '12'}});
  expect(document.activeElement).toBe(year);
  // Quick keys still arrive in the month.
  fireEvent.change(screen.getByLabelText('Month'), {target: {value: '123'}});
  expect(screen.getByLabelText<HTMLInputElement>('Year').value).toBe('3');
  fireEvent.change(year, {target: {value: ''}});
  fireEvent.keyDown(year, {key: 'Backspace'});
  expect(screen.getByLabelText<HTMLInputElement>('Month').value).toBe('1');
});

// Month 13 makes the form refuse even where the CVV2 has an acceptable length. With 4175, the next
// key would make 41753, but the field starts over with 3, then 32, then 321.
test.each(['4', '41', '417', '4175'])('after a refusal, the CVV2 %s is typed anew', async refused => {
  await show({typed: {...TYPED, expireMonth: '13', cvv2: ''}});
  const cvv2 = screen.getByLabelText<HTMLInputElement>('CVV2');
  fireEvent.input(cvv2, {target: {value: refused}});
  fireEvent.click(screen.getByText('Pay'));
  fireEvent.mouseDown(cvv2);
  for (const digit of '321') fireEvent.input(cvv2, {target: {value: cvv2.value + digit}});
  expect(cvv2.value).toBe('321');
});

/**
 * The test above may use this constant because its body runs after the whole module is evaluated.
 * A table of cases up there couldn't.
 */
const TYPED = {pin: '12345', cvv2: '321', expireMonth: '5', expireYear: '08'};

// Each case spoils one value of TYPED, so the fault can come from that field alone.
it.each<[string, Partial<CardProof>, TextKey, 'month' | 'year' | 'cvv2']>([
  ['month 13', {expireMonth: '13'}, 'paymentScreen.invalidExpireDate', 'month'],
  ['a year of one digit', {expireYear: '8'}, 'paymentScreen.invalidExpireDate', 'year'],
  ['a missing CVV2', {cvv2: ''}, 'validation.fillBlankInputs', 'cvv2'],
  ['a CVV2 of two digits', {cvv2: '41'}, 'paymentScreen.invalidCvv2', 'cvv2'],
])(
  '%s is refused: its field says so until it changes, and has the cursor',
  async (_, typed, fault, label) => {
    await show({typed: {...TYPED, ...typed}});
    fireEvent.click(screen.getByText('Pay'));
    expect(done).not.toHaveBeenCalled();
    const field = screen.getByLabelText(en_us.paymentScreen[label]);
    expect(document.activeElement).toBe(field);
    expect(screen.queryByText(i18n(fault))).toBeTruthy();
    // The message goes with the change itself, not with a valid value: a year of 1 is as short as
    // the refused 8.
    fireEvent.change(field, {target: {value: '1'}});
    expect(screen.queryByText(i18n(fault))).toBeNull();
  },
);
