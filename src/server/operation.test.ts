import {clearUserDataFromGlobalStore} from '../store/customerData';
import {GlobalStore} from '../store/GlobalStore';
import {isChangeUnderWay, asOneChange} from './changesUnderWay';
import {change, changeWithResult, safeToRepeat, readByGet, readByPost, type Operation} from './operation';
import type {ServiceError} from './ServiceError';
import {fakeServer, refuse, type Behaviour} from './testing/fakeServer';

jest.mock('../platform/http');

const KINDS = {
  readByGet: readByGet('x'),
  readByPost: readByPost('x'),
  safeToRepeat: safeToRepeat('x'),
  change: change('x'),
  changeWithResult: changeWithResult('x'),
} satisfies Record<string, Operation<unknown, unknown>>;
type Kind = keyof typeof KINDS;
const kinds = Object.keys(KINDS) as Kind[];

const outcomeOf = (kind: Kind): Promise<string> =>
  KINDS[kind](undefined).then(
    () => 'done',
    (error: ServiceError) => (error.isOutcomeUnknown ? 'unknown' : 'failed'),
  );

const broken: Behaviour = () => {
  throw new Error('The connection broke.');
};

beforeEach(() => {
  GlobalStore.reset();
  GlobalStore.set({key: 'defaultLocale', value: 'en_us'});
});

test.each<[string, Behaviour, Record<Kind, string>]>([
  [
    'no answer',
    broken,
    {
      readByGet: 'failed',
      readByPost: 'failed',
      safeToRepeat: 'failed',
      change: 'unknown',
      changeWithResult: 'unknown',
    },
  ],
  [
    'an answer that broke off before its body',
    () => ({body: ''}),
    {
      readByGet: 'failed',
      readByPost: 'failed',
      safeToRepeat: 'done',
      change: 'done',
      changeWithResult: 'unknown',
    },
  ],
  [
    'a success that names an error',
    () => ({body: '{"error": {"key": "insufficient_funds"}}'}),
    {
      readByGet: 'done',
      readByPost: 'done',
      safeToRepeat: 'done',
      change: 'unknown',
      changeWithResult: 'unknown',
    },
  ],
  [
    'a word without quotes',
    () => ({body: 'OK'}),
    {
      readByGet: 'failed',
      readByPost: 'failed',
      safeToRepeat: 'done',
      change: 'done',
      changeWithResult: 'unknown',
    },
  ],
  [
    'a page of the network that the customer has to agree to first',
    () => ({body: '<html>'}),
    {
      readByGet: 'failed',
      readByPost: 'failed',
      safeToRepeat: 'failed',
      change: 'unknown',
      changeWithResult: 'unknown',
    },
  ],
  [
    'a refusal',
    () => refuse('limit_error'),
    {
      readByGet: 'failed',
      readByPost: 'failed',
      safeToRepeat: 'failed',
      change: 'failed',
      changeWithResult: 'failed',
    },
  ],
])('what %s means depends on what was asked', async (_name, behaviour, expected) => {
  fakeServer(behaviour);
  const outcomes = await Promise.all(kinds.map(async kind => [kind, await outcomeOf(kind)]));
  expect(Object.fromEntries(outcomes)).toEqual(expected);
});

test('before login only what changes nothing is sent again in a new session', async () => {
  const requests = fakeServer(({url}) =>
    url === 'login/session' ? {headers: {'set-cookie': ['id=1']}} : refuse('session_expire_error'),
  );
  const sent: Record<string, number> = {};
  for (const kind of kinds) {
    requests.length = 0;
    await outcomeOf(kind);
    sent[kind] = requests.filter(({url}) => url === 'x').length;
  }
  expect(sent).toEqual({readByGet: 2, readByPost: 2, safeToRepeat: 2, change: 1, changeWithResult: 1});
});

test('the app knows that something is being changed until its answer is there', async () => {
  const seen: boolean[] = [];
  fakeServer(() => {
    seen.push(isChangeUnderWay());
    return {};
  });
  await KINDS.readByPost(undefined);
  await Promise.all([KINDS.change(undefined), KINDS.change(undefined)]);
  fakeServer(broken);
  await outcomeOf('change');
  expect([seen, isChangeUnderWay()]).toEqual([[false, true, true], false]);
});

test('after a logout nobody waits for what the customer had begun', () => {
  const sara = {key: 'loginParams', value: {cif: '7'}} as const;
  GlobalStore.set(sara);
  void asOneChange(() => new Promise(() => undefined));
  expect(isChangeUnderWay()).toBe(true);
  clearUserDataFromGlobalStore();
  expect(isChangeUnderWay()).toBe(false);
  GlobalStore.set(sara);
  expect(isChangeUnderWay()).toBe(false);
});

test('what an answer holds in the wrong place counts as absent', async () => {
  const body = {note: null, cards: [null, {pan: '1', owner: null}, 'broken', {pan: '2'}], codes: ['a', null]};
  fakeServer(() => ({body}));
  expect((await KINDS.readByGet(undefined)).data).toEqual({cards: [{pan: '1'}, {pan: '2'}], codes: ['a']});
});
