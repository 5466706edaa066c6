/*
 * Checks the texts for failed requests and the facts shown about a request's operation, with the
 * English texts loaded. The details are given as the JSON string that the bank would send, so
 * parsing, cleaning, describing and filtering are tested together. Many cases hold broken or
 * missing parts on purpose, since these must not hide what is readable.
 */
import type {KartablDetail} from '../../server/services/kartabl';
import {loadTexts} from '../../i18n/i18n';
import {GlobalStore} from '../../store/GlobalStore';
import {describeFailure} from './failureText';
import {describeService} from './serviceDetails';

// The expected values are English texts and amounts in Rial, so the locale and currency are set
// and the texts awaited before the first test runs.
beforeAll(async () => {
  GlobalStore.multiSet([
    {key: 'currentLocale', value: 'en_us'},
    {key: 'defaultCurrency', value: 'IRR'},
  ]);
  await loadTexts('en_us');
});

/**
 * Stands in for Jest's own `describe` in this file. `detail` is unknown so that a test can pass
 * shapes that the types forbid.
 */
const describe = (serviceName: KartablDetail['serviceName'], detail: unknown) =>
  describeService({
    serviceName,
    serviceDetail: JSON.stringify(detail),
    kartablUsers: [],
    amount: 5_000_000,
    currency: 'IRR',
  });

/**
 * A standing transfer keeps its date among the named params, not in a field of its own.
 */
const on = (date: string) => ({params: [{receiptParameterName: 'TRANSACTION_DATE', value: date}]});

test('numbers, a zero among them, are facts like texts; what is missing or no text is none', () => {
  const {facts} = describe('PAY_LOAN', {
    loanNumber: 0,
    applyAmount: 1500,
    customDepositNumber: {},
    loanInfo: null,
  });
  // PAY_LOAN hands no currency to the formatter, so "Rial" doesn't come from the request here. The
  // empty object and the name missing from the null loanInfo leave no fact.
  expect(facts).toEqual([
    {label: 'loanNumber', value: 0},
    {label: 'applyAmount', value: '1,500 Rial'},
  ]);
});

test.each([
  ['AUTO_TRANSFER', {balance: 1500, destinations: null}, ['1,500 Rial']],
  [
    'BATCH_TRANSFER',
    {sourceDescription: 'Salaries', destinations: [null, {amount: 'x', params: 'x'}]},
    ['Salaries'],
  ],
  ['ADD_CORPORATE_GROUP_SCHEDULE_JOB', {scheduleId: 4, members: null, memberIds: {}, dates: 'x'}, [4]],
] as const)('one wrong part of %s hides nothing else', (serviceName, detail, values) => {
  // A describer that throws yields no facts at all, so these values also prove that the wrong part
  // was passed over without an exception.
  expect(describe(serviceName, detail).facts.map(({value}) => value)).toEqual(values);
});

test('the dates of a standing transfer stand in order, whatever else they say; one without a date comes last', () => {
  // The date stands behind another param here, so it has to be found by its name and not by its
  // position.
  const other = {params: [{receiptParameterName: 'NOTE', value: 'x'}, ...on('2024-01-05T09:00:00Z').params]};
  const {lists = []} = describe('AUTO_TRANSFER', {
    destinations: [on('2024-03-10T09:00:00Z'), {}, other, on('2024-02-20T09:00:00Z')],
  });
  // The date is looked up by label because an entry without one has no such fact.
  const dates = lists[0]!.entries.map(entry => entry.find(({label}) => label === 'date')?.value);
  expect(dates).toEqual(['05 January 2024', '20 February 2024', '10 March 2024', undefined]);
});

test('a date of a standing transfer has the payment id that the bank has filled in', () => {
  const destinations = [
    {factorNumber: '', factorId: '55'},
    {factorNumber: '66', factorId: '55'},
  ];
  const {lists = []} = describe('AUTO_TRANSFER', {destinations});
  // A number of the entry's own, 66, wins over factorId; an empty one gives way to it.
  const ids = lists[0]!.entries.map(entry => entry.find(({label}) => label === 'factorNumber')?.value);
  expect(ids).toEqual(['55', '66']);
});

test('a schedule shows no hour for a date that the bank has sent without one', () => {
  const {lists = []} = describe('ADD_CORPORATE_GROUP_SCHEDULE_JOB', {
    dates: ['2026-12-22', '2026-12-23T12:10:00'],
  });
  expect(lists[0]!.entries.map(entry => entry.map(({value}) => value))).toEqual([
    ['22 December 2026', undefined],
    ['23 December 2026', '12:10'],
  ]);
});

test('a schedule names those members whom it concerns', () => {
  const members = [
    {memberId: 1, memberTitle: 'Ali'},
    {memberId: 2, memberTitle: 'Sara'},
  ];
  // Both members are sent but only id 2 is among memberIds, so Ali is left out.
  const {lists} = describe('ADD_CORPORATE_GROUP_SCHEDULE_JOB', {members, memberIds: [2]});
  expect(lists?.map(({entries}) => entries.map(([name]) => name?.value))).toEqual([['Sara']]);
});

test.each([
  ['no JSON', {serviceName: 'PAY_LOAN', serviceDetail: '{'}],
  ['nothing', {serviceName: 'PAY_LOAN', serviceDetail: 'null'}],
  ['a kind of the future', {serviceName: 'UNHEARD_OF', serviceDetail: '{}'}],
])('%s has no facts', (_, detail) => {
  // The cast lets in details without users or with an unknown service name.
  expect(describeService(detail as unknown as KartablDetail)).toEqual({facts: [], lists: []});
});

test.each([
  [
    'policy_violated_error',
    {CorePolicyType: 'TX_AMOUNT_MIN_POLICY', transactionAmountMin: '1000'},
    /less than.*\. \nMinimum Allowed Amount: 1000$/s,
  ],
  ['policy_violated_error', {}, /^The rules of the bank do not allow/],
  ['invalid_deposit_error', {depositNumber: '12-3'}, /: \u200e12-3$/],
  ['insufficient_funds_error', undefined, /\w/],
])('%s with %j reads %s', (key, details, text) => {
  // The patterns pin the limit or number at the end of the text; for a key without parameters, any
  // readable text will do.
  expect(describeFailure(key, details)).toMatch(text);
});
