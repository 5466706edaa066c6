/** @jest-environment node */
import {codeIn, connect, logIn, resume, Services} from '../testing/connect';

import type {TransferType} from '../../src/server/services/transferPreviews';
import type {ServerAnswer} from '../../src/server/ServerAnswer';
import type {TransferResult} from '../../src/server/services/transfers';
import {createRequest, createSignature} from '../../src/platform/signing/standardForms';
import type {Bank} from '../Bank';
import {printedExpiry} from '../cardExpiry';
import {CURRENT, RESERVE} from '../data/customers/bamdad';
import {DEMO_CARDS, DEMO_SECOND_PASSWORD} from '../data/customers/DemoCustomer';
import {PARISAS_SAVINGS} from '../data/customers/parisa';
import {SALARY, SAVINGS, TRAVEL} from '../data/customers/sara';
import {outsiders} from '../data/outsiders';
import {transferReasons} from '../data/transferReasons';
import {withdrawable} from '../ledger';
import {watchMoney} from '../testing/watchMoney';
import {runAchCycles} from './achCycles';
import type {TransferFields} from './transfers';

/**
 * What a test chooses; `requestFor` derives the rest of the request from it. The type also tells
 * which kind of number `source` and `destination` are.
 */
interface Transfer {
  type: TransferType;
  source: string;
  destination: string;
  amount: string;
}

/**
 * Any reason from the bank's list will do. It is sent with each deposit to IBAN transfer, and the
 * case "no reason" takes it out again.
 */
const reason = {code: transferReasons[0]!.code, description: ''};
const secondPassword = {secondPassword: DEMO_SECOND_PASSWORD};

/**
 * Sara's first card draws on `SALARY`, which is why the tests that pay with it look for changes
 * there.
 */
const cardOf = (bank: Bank, username: string) => bank.customers.find(username)!.cards[0]!;
/**
 * Some tests close this deposit by setting its status, so they need the bank's own object and not
 * a copy.
 */
const depositOfParisa = (bank: Bank) => bank.customers.findDeposit(({number}) => number === PARISAS_SAVINGS)!;

/**
 * More than a question: the bank refuses a deposit transfer that had no preview with
 * `invalid_reference_error`. A test that calls `send` itself has to call this first.
 */
const preview = ({type, ...transfer}: Transfer) =>
  Services.getTransferPreview({transferType: type, ...transfer});

/** What the app sends after the preview; a card's secrets are those of all the sandbox's cards. */
const requestFor = (
  {type, source, destination, amount}: Transfer,
  bank: Bank,
  twoPhaseReferenceCode: string | undefined,
): TransferFields => {
  // Undefined when the source is a deposit number, and that decides below how the payer is named
  // and proves who they are. Outsiders are looked up too, since their cards can pay here.
  const card =
    bank.customers.findCard(source) ?? Object.values(outsiders).find(({card}) => card.pan === source)?.card;
  // A condition that is false spreads nothing, so only the fields of this type get in. For
  // `cardToIban` these are the card's fields, `destinationIbanNumber` and the reference from the
  // preview; `reason` stays out, as the type doesn't start with `depositToIban`. The reference is
  // dropped for deposits, except when they pay to a card, so tests of the other deposit types can
  // pass undefined.
  return {
    ...(card
      ? {pan: source, ...DEMO_CARDS, expirationDate: printedExpiry(card.expires)}
      : {depositNumber: source, constraints: secondPassword}),
    ...(type.endsWith('Card') && {destinationPan: destination}),
    ...(type.endsWith('Deposit') && {destinationDepositNumber: destination}),
    ...(type.includes('Iban') && {destinationIbanNumber: destination}),
    ...(type.startsWith('depositToIban') && {reason}),
    ...(type === 'depositToIbanRtgs' && {firstName: 'Reza', lastName: 'Mohammadi'}),
    ...(/Ach|Pol/.test(type) && {fullName: 'Reza Mohammadi'}),
    ...((card ?? type === 'depositToCard') && {twoPhaseReferenceCode}),
    amount,
  };
};

/** Sends requests that the types of `Services` forbid, too. */
const send = (type: TransferType, request: TransferFields) =>
  (Services[`${type}Transfer`] as (request: TransferFields) => Promise<ServerAnswer<TransferResult>>)(
    request,
  );

/**
 * Goes the whole way of the app: preview, request, sending. `changes` come last and touch only
 * what is sent, not what was previewed; the case "another amount than was previewed" relies on
 * that. A field changed to undefined counts as left out. Since each call makes a new preview,
 * calling this twice means two payments, not one repeated.
 */
const transfer = async (bank: Bank, wanted: Transfer, changes: Partial<TransferFields> = {}) => {
  const {data} = await preview(wanted);
  const request = {...requestFor(wanted, bank, data.twoPhaseReferenceCode), ...changes};
  return {request, answer: (await send(wanted.type, request)).data};
};

/**
 * The plain case that most tests start from and vary. Its fee is the flat 5,000, so 1,505,000
 * leaves the deposit.
 */
const toParisa = {
  type: 'depositToDeposit',
  source: SALARY,
  destination: PARISAS_SAVINGS,
  amount: '1500000',
} as const;

/**
 * Each row has the type, the two ends with the amount, and the expected change of each account.
 * The ends are a function because card numbers are known only once there is a bank. The changes in
 * a row add up to zero: in the first, 250,001 and a fee of 7,200 make the 257,201 that leave
 * `SALARY`. Accounts that stay as they were must not be listed, because `watchMoney` leaves them
 * out. A row without `fees` expects a free transfer, like the one to Sara's own savings.
 */
const KINDS: [TransferType, (bank: Bank) => Omit<Transfer, 'type'>, Record<string, number>][] = [
  [
    'cardToCard',
    bank => ({source: cardOf(bank, 'sara').pan, destination: cardOf(bank, 'navid').pan, amount: '250001'}),
    {[SALARY]: -257_201, '0104-201-9100147-1': 250_001, fees: 7_200},
  ],
  [
    'cardToCard',
    bank => ({source: outsiders.reza.card.pan, destination: cardOf(bank, 'sara').pan, amount: '250001'}),
    {[SALARY]: 250_001, clearing: -257_201, fees: 7_200},
  ],
  [
    'cardToDeposit',
    bank => ({source: cardOf(bank, 'sara').pan, destination: PARISAS_SAVINGS, amount: '99999'}),
    {[SALARY]: -99_999, [PARISAS_SAVINGS]: 99_999},
  ],
  [
    'cardToIban',
    bank => ({source: cardOf(bank, 'sara').pan, destination: outsiders.ali.iban, amount: '100000'}),
    {[SALARY]: -109_600, clearing: 100_000, fees: 9_600},
  ],
  ['depositToDeposit', () => toParisa, {[SALARY]: -1_505_000, [PARISAS_SAVINGS]: 1_500_000, fees: 5_000}],
  [
    'depositToDeposit',
    () => ({...toParisa, destination: SAVINGS}),
    {[SALARY]: -1_500_000, [SAVINGS]: 1_500_000},
  ],
  [
    'depositToCard',
    () => ({source: SALARY, destination: outsiders.reza.card.pan, amount: '10000'}),
    {[SALARY]: -17_200, clearing: 10_000, fees: 7_200},
  ],
  [
    'depositToIbanPol',
    () => ({source: SALARY, destination: outsiders.reza.iban, amount: '50000099'}),
    {[SALARY]: -50_010_099, clearing: 50_000_099, fees: 10_000},
  ],
];

test.each(KINDS)('%s: both sides, and the fee, to the last rial', async (type, endsOf, changes) => {
  const bank = await connect();
  await logIn('sara');
  // Must come before the transfer, as it remembers the balances of this moment.
  const changed = watchMoney(bank.ledger);
  const {answer} = await transfer(bank, {type, ...endsOf(bank)});
  expect(changed()).toEqual(changes);
  // Arrays have to agree in length here, so this also shows that no second payment was recorded.
  expect(bank.payments.all).toMatchObject([{reference: answer.referenceNumber, state: 'DONE'}]);
  // A free transfer must say 0: if `commissionInfo` were missing, this would be undefined and
  // fail.
  expect(answer.commissionInfo?.amount).toBe(changes.fees ?? 0);
});

// A session from `cardLogin` belongs to no customer. It is enough for a card, but a deposit is
// refused with `permission_error`, and the count of one shows that the refused payment left no
// trace.
test('nobody has to log in to pay by card', async () => {
  const bank = await connect();
  const {headers} = await Services.cardLogin();
  // The header is a list of cookies, joined here because `resume` takes one string.
  resume(headers['set-cookie']?.join(';') ?? '');
  await transfer(bank, {...toParisa, type: 'cardToDeposit', source: cardOf(bank, 'sara').pan});
  await expect(transfer(bank, toParisa)).rejects.toThrow('permission_error');
  expect(bank.payments.all).toHaveLength(1);
});

test('the customer is told what the bank will hold to', async () => {
  const bank = await connect();
  await logIn('sara');
  const {data} = await Services.transferInformation({serviceNames: ['ACH', 'DEPOSIT_TO_DEPOSIT']});
  // Sorted, as the order of the keys doesn't matter; still, no service may appear that wasn't
  // asked for.
  expect(Object.keys(data).sort()).toEqual(['ACH', 'DEPOSIT_TO_DEPOSIT']);
  // The first number is `most` of the ACH kind; the second is the customer's own limit, which the
  // test of the daily limit shows at work.
  expect(data.ACH).toMatchObject({
    toOwn: {maxTransferAmount: 2_000_000_000},
    toOther: {maxDailyAmount: bank.customers.find('sara')!.dailyLimit},
  });
  expect((await Services.commissionResult({serviceName: 'DEPOSIT_TO_DEPOSIT'})).data.result).toBe(true);
  const {reasons} = (await Services.transferReasons({transferType: 'depositToIbanPol'})).data;
  expect(reasons).toContainEqual({code: 'RNPA', description: 'Rent'});
});

// The amount is exactly the least that RTGS takes. Two ten-thousandths of it are 200,000, between
// the bounds of 35,000 and 350,000, so the share itself is the fee.
test('a company sends a large amount by RTGS, confirmed by its device', async () => {
  const bank = await connect();
  await logIn('bamdad');
  const {token} = bank.customers.find('bamdad')!;
  const changed = watchMoney(bank.ledger);
  const wanted = {
    type: 'depositToIbanRtgs',
    source: CURRENT,
    destination: outsiders.ali.iban,
    amount: '1000000000',
  } as const;
  const {data} = await preview(wanted);
  const request = requestFor(wanted, bank, undefined);
  // Sends the same request with another proof each time. One preview serves both attempts, because
  // a refused one doesn't use it up.
  const withAnswers = (constraints: TransferFields['constraints']) =>
    send(wanted.type, {...request, constraints});
  // A code that the device didn't show is refused, and the empty record after it shows that
  // nothing was booked.
  await expect(withAnswers({otpCounter: '00000000'})).rejects.toThrow('otp_authentication_error');
  expect(changed()).toEqual({});
  // The device works out its answer from the challenge in the preview, so the two belong together.
  await withAnswers({otpChallenge: token!.answer(data.otpChallengeValues!.first)});
  expect(changed()).toEqual({[CURRENT]: -1_000_200_000, clearing: 1_000_000_000, fees: 200_000});

  // The other way to confirm is a code without a challenge, and it works once. The second
  // `transfer` has a preview of its own, so it isn't taken for a repetition of the first: it is
  // the used code that gets it refused.
  const code = token!.showNext();
  await transfer(bank, wanted, {constraints: {otpCounter: code}});
  await expect(transfer(bank, wanted, {constraints: {otpCounter: code}})).rejects.toThrow(
    'otp_authentication_error',
  );
  // One payment by challenge and one by code; the two refused attempts aren't among them.
  expect(bank.payments.all).toHaveLength(2);
});

describe('an ACH transfer', () => {
  // Orders the transfer for the tests below and checks the state they start from: no total has
  // changed, but 1,503,000 is held. That is the amount and the least ACH fee, since the share
  // would be only 150. The receiver is a deposit at this same bank, so the arrival shows on
  // Parisa's deposit instead of the clearing account.
  const order = async () => {
    const bank = await connect();
    await logIn('sara');
    // Two watchers, because holding money changes `held` but not `total`.
    const [moved, held] = [watchMoney(bank.ledger), watchMoney(bank.ledger, 'held')];
    const {iban} = depositOfParisa(bank);
    const {answer} = await transfer(bank, {...toParisa, type: 'depositToIbanAch', destination: iban});
    expect([moved(), held()]).toEqual([{}, {[SALARY]: 1_503_000}]);
    return {bank, moved, held, referenceId: answer.referenceNumber};
  };

  test('waits for its cycle with the money kept back', async () => {
    const {bank, moved, held, referenceId} = await order();
    // With `Infinity` as the time, the cycle of any waiting payment has come, so the test doesn't
    // depend on the hour at which it runs.
    runAchCycles(bank.payments, Infinity);
    // The empty second record means that the hold is gone; otherwise the money would be both paid
    // and kept back.
    expect([moved(), held()]).toEqual([
      {[SALARY]: -1_503_000, [PARISAS_SAVINGS]: 1_500_000, fees: 3_000},
      {},
    ]);
    // Once carried out, the payment is still found, but its state no longer allows calling it off.
    await expect(Services.achCancel({referenceId})).rejects.toThrow('Improper_transaction_state_error');
  });

  test('can be called off by its sender until then', async () => {
    const {bank, moved, held, referenceId} = await order();
    await logIn('bamdad');
    // Another customer gets the answer for a payment that doesn't exist, and the order stays as it
    // is.
    await expect(Services.achCancel({referenceId})).rejects.toThrow('entity_not_found_error');
    await logIn('sara');
    await Services.achCancel({referenceId});
    // Run after calling off, to show that the payment is no longer waiting: if it were, this would
    // carry it out and the totals would change.
    runAchCycles(bank.payments, Infinity);
    expect([moved(), held()]).toEqual([{}, {}]);
  });

  test('fails, and frees the money, when the receiver’s deposit was closed', async () => {
    const {bank, moved, held} = await order();
    // Closed after the order was accepted, so it is the check at the time of the cycle that has to
    // notice.
    depositOfParisa(bank).status = 'CLOSE';
    // Doesn't throw although the payment fails; the failure is found in its state.
    runAchCycles(bank.payments, Infinity);
    expect([moved(), held()]).toEqual([{}, {}]);
    expect(bank.payments.all).toMatchObject([{state: 'FAILED'}]);
  });
});

describe('the same payment', () => {
  // The card's case is a function because the card number needs a bank; the loop body accepts both
  // forms.
  test.each<[string, Transfer | ((bank: Bank) => Transfer)]>([
    ['from a deposit', toParisa],
    ['from a card', bank => ({...toParisa, type: 'cardToDeposit', source: cardOf(bank, 'sara').pan})],
  ])('%s moves once, however often and how quickly it is sent', async (_name, wanted) => {
    const bank = await connect();
    await logIn('sara');
    const wish = typeof wanted === 'function' ? wanted(bank) : wanted;
    const {data} = await preview(wish);
    const request = requestFor(wish, bank, data.twoPhaseReferenceCode);
    // Three sendings start without waiting for one another, and a fourth follows when they are
    // done. This covers both repetitions that overlap and one that comes later.
    const answers = await Promise.all([1, 2, 3].map(() => send(wish.type, request)));
    answers.push(await send(wish.type, request));
    // The repeated ones aren't refused: all four get the same reference number.
    expect(new Set(answers.map(answer => answer.data.referenceNumber)).size).toBe(1);
    // The same preview with other contents is no repetition, so it is an error and not answered
    // with the old result.
    await expect(send(wish.type, {...request, payId: '1'})).rejects.toThrow('DuplicateTransactionException');
    expect(bank.payments.all).toHaveLength(1);
    // A second transfer that is meant needs a preview of its own.
    await transfer(bank, wish);
    expect(bank.payments.all).toHaveLength(2);
  });

  test('after a lost answer is still the same, and a refused one can be tried again', async () => {
    const bank = await connect();
    await logIn('sara');
    await preview(toParisa);
    const request = requestFor(toParisa, bank, undefined);
    // Sets how the bank's next `doTransfer` ends. It counts for one call: the sending after this
    // one is already refused for a reason of its own, the missing password.
    bank.next = {call: 'doTransfer', outcome: {key: 'issuer_error', reason: 'source'}};
    await expect(send('depositToDeposit', request)).rejects.toThrow('issuer_error');
    await expect(send('depositToDeposit', {...request, constraints: undefined})).rejects.toThrow(
      'second_password_error',
    );
    // Neither refusal has left a payment, so the same request may be sent again.
    expect(bank.payments.all).toHaveLength(0);
    bank.next = {call: 'doTransfer', outcome: 'answerLost'};
    // The sender can't tell whether the money has moved. Sending the same request again is the way
    // to find out, and there is one payment in the end.
    await expect(send('depositToDeposit', request)).rejects.toMatchObject({isOutcomeUnknown: true});
    await send('depositToDeposit', request);
    expect(bank.payments.all).toHaveLength(1);
  });

  test('outlives a session that expired between preview and confirmation', async () => {
    const bank = await connect();
    await logIn('sara');
    await preview(toParisa);
    const request = requestFor(toParisa, bank, undefined);
    bank.next = {call: 'doTransfer', outcome: 'sessionExpired'};
    await expect(send('depositToDeposit', request)).rejects.toThrow('session_expire_error');
    // Somebody else with the same request gets nowhere, because the source is looked up among the
    // caller's own deposits.
    await logIn('bamdad');
    await expect(send('depositToDeposit', request)).rejects.toThrow('deposit_number_error');
    expect(bank.payments.all).toHaveLength(0);
    // The preview was made in the earlier session, yet it still serves after a new login of the
    // same customer.
    await logIn('sara');
    await send('depositToDeposit', request);
    expect(bank.payments.all).toHaveLength(1);
  });
});

test('two payments at once can’t spend the same money', async () => {
  const bank = await connect();
  await logIn('sara');
  const all = withdrawable(bank.ledger.get(SALARY));
  // Rounded up, so that both together can't fit. Of 1,000,001 each half is 500,001, one rial too
  // much in sum; of an even balance the halves fit exactly, but the transfer to Parisa costs a fee
  // of 5,000 besides.
  const half = String(Math.ceil(all / 2));
  const wishes = [SAVINGS, PARISAS_SAVINGS].map(destination => ({...toParisa, destination, amount: half}));
  // Previewed one after the other beforehand, so that only the payments themselves compete.
  for (const wish of wishes) await preview(wish);
  // `Promise.all` would reject with the one that is refused; here both outcomes are needed.
  const outcomes = await Promise.allSettled(
    wishes.map(wish => send(wish.type, requestFor(wish, bank, undefined))),
  );
  expect(outcomes.filter(({status}) => status === 'fulfilled')).toHaveLength(1);
  // No fee is missing from what is left, so it was the transfer to the own savings, sent first,
  // that went through.
  expect(withdrawable(bank.ledger.get(SALARY))).toBe(all - Number(half));
});

/**
 * The same amount to the same receiver, paid by the card of the same deposit. `as const` is needed
 * because `type` would otherwise become a mere `string`.
 */
const fromCard = (bank: Bank) => ({
  ...toParisa,
  type: 'cardToDeposit' as const,
  source: cardOf(bank, 'sara').pan,
});
const toOtherBank = {...toParisa, type: 'depositToIbanAch', destination: outsiders.reza.iban} as const;
/**
 * Read when the case runs, so it counts money that is already held. Alone it covers the amount but
 * not the fee; with a 0 appended it is ten times too much.
 */
const allOf = (bank: Bank) => String(withdrawable(bank.ledger.get(SALARY)));

/**
 * Each row has a name, the key of the expected refusal and the act that provokes it. The acts get
 * a bank on which Sara is logged in, and may change it first. Several amounts lie just past a
 * bound: 500,000,001 is one rial more than POL takes. For RTGS the usual 1,500,000 is far below
 * its least, 1,000,000,000.
 */
const REFUSALS: [string, string, (bank: Bank) => Promise<unknown>][] = [
  ['a wrong second password', 'second_password_error', bank => transfer(bank, toParisa, {constraints: {}})],
  ['no code by SMS', 'ticket_error', bank => transfer(bank, {...toParisa, amount: '100000000'})],
  ['a wrong PIN', 'authentication_error', bank => transfer(bank, fromCard(bank), {pin: '11111'})],
  ['a wrong CVV2', 'authentication_error', bank => transfer(bank, fromCard(bank), {cvv2: '000'})],
  [
    'too little money',
    'insufficient_funds_error',
    bank => transfer(bank, {...toParisa, amount: `${allOf(bank)}0`}),
  ],
  [
    'too little for the fee',
    'insufficient_fund_for_commission_error',
    bank => transfer(bank, {...toParisa, amount: allOf(bank)}),
  ],
  [
    'a card with too little money',
    'insufficient_funds_error',
    bank => {
      // Holds everything, so nothing can be withdrawn while the total stays the same. That matters
      // because the test below compares totals.
      bank.ledger.hold(bank.ledger.get(SALARY), Number(allOf(bank)));
      return transfer(bank, fromCard(bank));
    },
  ],
  [
    'a blocked card',
    'invalid_source_card_status_error',
    bank => {
      // The card isn't put right afterwards, so the tests count on `connect` to start with fresh
      // data.
      cardOf(bank, 'sara').status = 'HOT';
      return transfer(bank, fromCard(bank));
    },
  ],
  [
    'a closed deposit of the receiver',
    'illegal_deposit_state_error',
    bank => {
      // Closed before the preview, unlike in the ACH test, where it happens between order and
      // cycle.
      depositOfParisa(bank).status = 'CLOSE';
      return transfer(bank, toParisa);
    },
  ],
  ['nobody’s deposit', 'deposit_number_error', bank => transfer(bank, {...toParisa, destination: '1-1-1-1'})],
  [
    'an account of the bank itself',
    'deposit_number_error',
    bank => transfer(bank, {...toParisa, destination: 'fees'}),
  ],
  [
    'nobody’s card',
    'invalid_card_error',
    bank => transfer(bank, {...fromCard(bank), type: 'cardToCard', destination: '6037991234567890'}),
  ],
  [
    'an IBAN with a slip',
    'invalid_iban_error',
    bank => transfer(bank, {...toOtherBank, destination: `IR${'1'.repeat(24)}`}),
  ],
  ['somebody else’s money', 'deposit_number_error', bank => transfer(bank, {...toParisa, source: CURRENT})],
  ['rials into euros', 'invalid_currency_error', bank => transfer(bank, {...toParisa, destination: TRAVEL})],
  ['itself', 'deposit_type_error', bank => transfer(bank, {...toParisa, destination: SALARY})],
  [
    'no payment id',
    'payment_id_is_required_error',
    bank => transfer(bank, {...toParisa, destination: RESERVE}),
  ],
  [
    'no reason',
    'invalid_transaction_reason_code_error',
    bank => transfer(bank, toOtherBank, {reason: undefined}),
  ],
  [
    'less than RTGS takes',
    'transfer_min_amount_error',
    bank => transfer(bank, {...toOtherBank, type: 'depositToIbanRtgs'}),
  ],
  [
    'more than POL takes',
    'transfer_max_amount_error',
    bank => transfer(bank, {...toOtherBank, type: 'depositToIbanPol', amount: '500000001'}),
  ],
  [
    'no preview',
    'invalid_reference_error',
    bank => send(toParisa.type, requestFor(toParisa, bank, undefined)),
  ],
  [
    'another amount than was previewed',
    'invalid_reference_error',
    bank => transfer(bank, toParisa, {amount: '1500001'}),
  ],
];

// The watcher starts before the act, and since it looks at totals, the preparations in the rows
// don't disturb it. The last check makes sure that a refusal isn't kept as a failed payment
// either.
test.each(REFUSALS)('refused, and every balance is as it was: %s', async (_what, key, act) => {
  const bank = await connect();
  await logIn('sara');
  const moved = watchMoney(bank.ledger);
  await expect(act(bank)).rejects.toThrow(key);
  expect(moved()).toEqual({});
  expect(bank.payments.all).toEqual([]);
});

// Of the limit of 4,000,000, the 9,000,000 to the own savings use nothing. Parisa's 1,500,000 and
// the 2,500,000 by ACH fill it exactly, so fees don't count, while an ACH transfer counts as soon
// as it is ordered. After that even 1,000, the least for a deposit, is too much.
test('the limit counts what has gone to others on the same day', async () => {
  const bank = await connect();
  await logIn('sara');
  const customer = bank.customers.find('sara')!;
  customer.dailyLimit = 4_000_000;
  // Hour 36 of today is noon tomorrow. The time is worked out once, and `Date.now` then stands
  // still at it until the mocks are restored.
  const tomorrow = () => jest.spyOn(Date, 'now').mockReturnValue(new Date().setHours(36));
  await transfer(bank, {...toParisa, destination: SAVINGS, amount: '9000000'});
  await transfer(bank, toParisa);
  await transfer(bank, {...toOtherBank, amount: '2500000'});
  await expect(transfer(bank, {...toParisa, amount: '1000'})).rejects.toThrow(
    'transfer_max_daily_amount_error',
  );
  tomorrow();
  // The whole limit is there again on the new day.
  await transfer(bank, {...toParisa, amount: '4000000'});
  jest.restoreAllMocks();
  // Back on the first day the limit is still used up: payments count for the day on which they
  // were made.
  await expect(transfer(bank, {...toParisa, amount: '1000'})).rejects.toThrow(
    'transfer_max_daily_amount_error',
  );
});

test('a code by SMS pays one amount to one receiver', async () => {
  const bank = await connect();
  await logIn('sara');
  // Large enough to need a code by SMS; without one this amount is refused with `ticket_error`, as
  // the refusals above show.
  const wanted = {...toParisa, amount: '100000000'};
  const [source, destination] = [
    {type: 'DEPOSIT', value: SALARY},
    {type: 'DEPOSIT', value: PARISAS_SAVINGS},
  ] as const;
  const type = 'DEPOSIT_TO_DEPOSIT_TRANSFER';
  // A code for the right deposits but for 1,000 only, which mustn't pay 100,000,000.
  await Services.generateCheckedTicket({serviceInfo: {type, amount: '1000', source, destination}});
  // A function, so that `codeIn` reads the code when it is called; the second call thus uses the
  // newer one. Each call also makes its own preview.
  const pay = () => transfer(bank, wanted, {constraints: {...secondPassword, ticket: codeIn(bank)}});
  await expect(pay()).rejects.toThrow('ticket_error');
  await Services.generateCheckedTicket({serviceInfo: {type, amount: wanted.amount, source, destination}});
  await pay();

  const byCard = fromCard(bank);
  // Cards have the same rule with another proof: a PIN asked for a certain amount and receiver,
  // sent in place of the fixed one.
  const askPin = (amount: string) =>
    Services.requestOtp({
      pan: byCard.source,
      amount,
      processDetailType: 'DEPOSIT_NUMBER',
      processDetailValue: PARISAS_SAVINGS,
    });
  await askPin('1000');
  // A PIN for another amount is refused just like a wrong one.
  await expect(transfer(bank, byCard, {pin: codeIn(bank)})).rejects.toThrow('authentication_error');
  await askPin(byCard.amount);
  await transfer(bank, byCard, {pin: codeIn(bank)});
  expect(bank.payments.all).toHaveLength(2);
});

test('a signature is good for the transfer that was signed', async () => {
  const bank = await connect();
  await logIn('sara');
  const customer = bank.customers.find('sara')!;
  // Makes this customer sign even small amounts and asks for no other proof, so that the signature
  // alone decides.
  Object.assign(customer, {signsFrom: 0, paymentFactors: []});
  // False makes the private key impossible to export, though it can still sign. The public key can
  // be exported in any case, so a certificate can be requested for it.
  const keys = await crypto.subtle.generateKey({name: 'ECDSA', namedCurve: 'P-256'}, false, ['sign']);
  const certificate = await bank.signing.authority.issue(await createRequest(customer.mobileNumber, keys));
  const serviceName = 'DEPOSIT_TO_DEPOSIT_TRANSFER';
  // The bank turns the details into the data to sign, and the signature is made over exactly that.
  const sign = async (serviceInfo: object) => {
    const {data} = await Services.generateDigitalSignatureRawData({serviceName, serviceInfo});
    return createSignature(data.digitalSignatureInfo!.rawData, certificate!, keys.privateKey);
  };
  await preview(toParisa);
  // Taken without constraints, because the signature can be added only after the rest has been
  // signed.
  const request = {...requestFor(toParisa, bank, undefined), constraints: undefined};
  // Keeps apart what is signed and what is sent: the request that goes out is the same both times,
  // only the signed details differ.
  const sendSigned = async (signed: object) =>
    send(toParisa.type, {...request, constraints: {digitalSignature: await sign(signed)}});
  await expect(sendSigned({...request, amount: '1000'})).rejects.toThrow('digital_signature_error');
  // The refused attempt hasn't used up the preview, so the right signature still finds it.
  await sendSigned(request);
  expect(bank.payments.all).toHaveLength(1);
});

test('the favourite that was used last comes first', async () => {
  const bank = await connect();
  await logIn('sara');
  const {source, destination} = toParisa;
  // The amount is the only difference between the two favourites, so it has to decide which one a
  // transfer has used.
  const save = async (amount: string) => {
    const favourite = {
      title: amount,
      type: 'NORMAL_TRANSFER',
      currency: 'IRR',
      destinationName: 'Parisa',
    } as const;
    return (await Services.saveFavouriteTransfer({...favourite, source, destination, amount})).data.id;
  };
  const list = async () =>
    (await Services.getFavouriteTransfers({types: ['NORMAL_TRANSFER'], order: 'LAST_USAGE_TIME'})).data
      .favorites;
  // Saved in this order, the unused one is the newer, so sorting by time of saving, newest first,
  // would fail the test.
  const [used, unused] = [await save(toParisa.amount), await save('2000')];
  // Moves the clock on by a second, so that the use is later than both savings even if all happens
  // within one millisecond.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  await transfer(bank, toParisa);
  jest.restoreAllMocks();
  // The request names no favourite: the bank recognises it by what was paid, from where and to
  // whom.
  expect((await list()).map(({id}) => id)).toEqual([used, unused]);
  expect((await list())[0]?.uniqueId).toBe(`${source}${destination}${toParisa.amount}`);
  await Services.removeFavouriteTransfer(used);
  expect((await list()).map(({id}) => id)).toEqual([unused]);
});
