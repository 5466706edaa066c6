/*
 * Drives the card, deposit, IBAN and loan pickers through their text box and sheet, as a customer
 * would, and reads the result through a ref with takeAnswer or getValue. Before each test the
 * store is filled anew and a fake server is set up that picks its body by url. A test that needs
 * another store state sets it before it renders, and a sheet is opened with openSheet, whose
 * helpers read and press the offered rows.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {createRef} from 'react';
import {fakeServer} from '../../../server/testing/fakeServer';
import {GlobalStore} from '../../../store/GlobalStore';
import type {DepositItem} from '../../../domain/accounts/DepositItem';
import {takeAnswer} from '../../inputs/formField/takeAnswer';
import {CustomCardPicker} from '../CustomCardPicker';
import {CustomDepositPicker} from '../CustomDepositPicker';
import {CustomIbanPicker} from '../CustomIbanPicker';
import {CustomLoanPicker} from '../CustomLoanPicker';
import {openSheet, settle} from '../testing/openSheet';

jest.mock('../../../platform/http');

/**
 * Without the country letters: tests put IR in front where the whole IBAN is wanted.
 */
const IBAN = '620540102680020817909002';

/**
 * The click is handed over as a function because openSheet has to spy on showOverlay before the
 * sheet is asked for.
 */
const open = (name: string) => openSheet(() => void fireEvent.click(screen.getByRole('button', {name})));
/**
 * One change event replaces the whole text, so a second call doesn't append. getByRole throws if
 * more than one text box is on the page.
 */
const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), {target: {value}});

beforeEach(() => {
  // The reset comes first: it drops what an earlier test stored, such as loginParams set to null,
  // before the common values go in.
  GlobalStore.reset();
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'loginParams', value: {cif: '7'}},
  ]);
  const infoList = [
    {title: 'Rent', type: 'DEPOSIT', value: '5-5555'},
    {title: 'Home', type: 'IBAN', value: `IR${IBAN}`},
  ];
  // The two loans share these fields and differ in number and payable, which is what PAID_LOAN
  // selects on.
  const loan = {type: 'SALAF', status: 'ACTIVE', amount: 1, currency: 'EUR'};
  // The key is the url of the request; a url that isn't listed gets an undefined body.
  const bodies: Record<string, unknown> = {
    'contact/list': {contacts: [{id: 1, firstName: 'Reza', infoList}], totalRecordCount: 1},
    'loan/list': {
      contracts: [
        {...loan, loanNumber: '7-1111', payable: true},
        {...loan, loanNumber: '7-2222', payable: false},
      ],
    },
    'customers/information': {fullName: 'Sara Karimi'},
    'deposit/list': {
      depositList: [{deposit: {depositNumber: '1-3333', balance: {withdrawable: 0, total: 0}}}],
    },
    'deposit/list/lite': {depositList: []},
  };
  fakeServer(({url}) => ({body: bodies[url]}));
});

test('the server says which deposits are offered, and how long a typed number is', async () => {
  const deposit = (depositNumber: string, currency: string) =>
    ({depositNumber, currency, type: '1', balance: 0, balanceCurrency: currency}) as DepositItem;
  const data = [deposit('1-1111', 'IRR'), deposit('1-2222', 'EUR')];
  // The list counts as loaded and has no error, so 3333 from the fake server must not turn up
  // among the rows.
  GlobalStore.set({key: 'depositList', value: {data, initialized: true}});
  const field = createRef<CustomDepositPicker>();
  // An empty list accepts every deposit type, IRR leaves out 1-2222, and the text 'true' in a list
  // switches the contacts' deposits on.
  const definitions = {DEPOSIT_TYPE: [], CURRENCY: ['IRR'], CONTACT_DEPOSIT: ['true']};
  render(<CustomDepositPicker ref={field} id="from" maxLength={4} definitionValues={definitions} />);
  // The answer leaves through a variable because the callback of act returns nothing; act applies
  // the state changes that taking it causes.
  const confirm = () => {
    let answer: ReturnType<typeof takeAnswer>;
    act(() => void (answer = field.current ? takeAnswer(field.current, false) : undefined));
    return answer;
  };
  type('1234');
  // One character over maxLength: the field reports it and still answers with the 1234 from
  // before.
  type('12345');
  expect(field.current?.getErrorMessage()).toBe('maxLength');
  expect(confirm()).toMatchObject({id: 'from', value: '1234'});

  const sheet = await open('Deposit');
  expect(sheet.offered()).toEqual(['1111', '5555']);
  // Neither the small letter nor the blank at the end may keep the search from finding Rent.
  sheet.search('rent ');
  expect(sheet.offered()).toEqual(['5555']);
  sheet.press(/5555/);
  // The limit is for typed numbers: this picked one is longer than four and is still answered
  // whole.
  expect(confirm()).toMatchObject({value: '5-5555'});
  // With its dash this has five characters and is invalid; 5-55 has four and passes.
  type('5-555');
  expect(confirm()).toBe('invalid');
  type('5-55');
  expect(confirm()).toMatchObject({value: '5-55'});
});

test('a whole deposit number is the same whether it was typed or picked', () => {
  GlobalStore.set({key: 'depositPattern', value: '#-####'});
  const field = createRef<CustomDepositPicker>();
  render(<CustomDepositPicker ref={field} maxLength={5} />);
  // Persian digits become ASCII ones, and the pattern puts the dash after the first: 11111 gives
  // 1-1111.
  type('۱۱۱۱۱');
  expect(field.current && takeAnswer(field.current, true)).toMatchObject({value: '1-1111'});
});

test('deposits that could not be loaded before are asked for when they are needed', async () => {
  // The list is marked as initialized, but with an error and no rows; opening the sheet has to
  // load it, which brings 3333.
  GlobalStore.set({key: 'depositList', value: {data: [], error: 'failed', initialized: true}});
  render(<CustomDepositPicker />);
  expect((await open('Deposit')).offered()).toEqual(['3333']);
});

// Undefined offers both loans. The others are compared as texts, so true and [true] both select
// the payable loan, and ['false'] the other one.
test.each([
  [undefined, ['1111', '2222']],
  [true, ['1111']],
  [['false'], ['2222']],
  [[true], ['1111']],
])('loans with PAID_LOAN %j; a typed number has no loan', async (PAID_LOAN, offered) => {
  const field = createRef<CustomLoanPicker>();
  render(<CustomLoanPicker ref={field} definitionValues={{PAID_LOAN}} />);
  const sheet = await open('Loan');
  expect(sheet.offered()).toEqual(offered);
  sheet.press(new RegExp(`${offered[0]}$`));
  expect(field.current?.getValue()).toMatchObject({value: `7-${offered[0]}`, loanObject: {currency: 'EUR'}});
  // The blank, the Persian digits and the invisible direction mark are gone from the value, and
  // the loan that was picked before no longer belongs to it.
  type(' ۸-۱\u200e');
  expect(field.current?.getValue()).toMatchObject({value: '8-1', loanObject: undefined});
});

test('before login there is nothing to pick', async () => {
  GlobalStore.set({key: 'loginParams', value: null});
  render(<CustomDepositPicker definitionValues={{CONTACT_DEPOSIT: true}} />);
  expect((await open('Deposit')).has('There is no item to show')).toBe(true);
});

test('a card number is shown in fours, and answered without its blanks', () => {
  const field = createRef<CustomCardPicker>();
  render(<CustomCardPicker ref={field} minLength={16} maxLength={16} />);
  type('9097011045820141');
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('9097  0110  4582  0141');
  expect(field.current && takeAnswer(field.current, true)).toMatchObject({value: '9097011045820141'});
  // The constant field parts the fours with three blanks, the text box with two. String as
  // normalizer leaves them alone; the default one would collapse them and the text wouldn't match.
  render(<CustomCardPicker type="CONSTANT" defaultValue="9097011045820141" />);
  expect(screen.getByText('9097   0110   4582   0141', {normalizer: String})).toBeTruthy();
});

test('a card number is too short only once it is confirmed, unless the form sets a length', () => {
  const isTold = () => screen.queryByText('The entered value is too short') !== null;
  const field = createRef<CustomCardPicker>();
  const {rerender} = render(<CustomCardPicker ref={field} />);
  type('9');
  expect(isTold()).toBe(false);
  act(() => void (field.current && takeAnswer(field.current, true)));
  expect(isTold()).toBe(true);
  // The new key mounts a fresh field, so neither the text nor the error of the first one carries
  // over.
  rerender(<CustomCardPicker key="limited" minLength={16} />);
  type('9');
  expect(isTold()).toBe(true);
});

test('an IBAN is the same whether it was typed or picked; only a typed one is asked about', async () => {
  const field = createRef<CustomIbanPicker>();
  render(<CustomIbanPicker ref={field} definitionValues={{CONTACT_IBAN: true}} />);
  type(`IR${IBAN}`);
  // Gives the answer with the owner's name time to arrive and be drawn.
  await settle();
  expect(screen.queryByText('Sara Karimi')).toBeTruthy();
  expect(field.current?.getValue().value).toBe(`IR${IBAN}`);
  const sheet = await open('IBAN');
  sheet.press(/9002$/);
  expect(screen.queryByText('Sara Karimi')).toBeNull();
  expect(field.current?.getValue()).toMatchObject({value: `IR${IBAN}`, ibanObject: {isContact: true}});
});
