/*
 * Runs the loading and caching of cards, deposits and balances against a scripted server. Each
 * test lists the answers per path, starts loads and changes in a chosen order, and then looks at
 * the cache, the callbacks and the requests that went out. Answers can be held back, which is how
 * the tests let an old answer arrive after a newer one. Store and device storage are shared by the
 * code under test, so both are emptied before each test.
 */
import type {HttpRequest} from '../../platform/http/types';
import {platformStorage} from '../../platform/storage';
import {getFirstOwnCardNumber} from '../../server/ownCards';
import type {OwnCard} from '../../server/services/cards';
import type {OwnDeposit} from '../../server/services/deposits';
import {fakeServer, refuse} from '../../server/testing/fakeServer';
import {clearUserDataFromGlobalStore} from '../../store/customerData';
import {GlobalStore} from '../../store/GlobalStore';
import {subscribe} from '../../store/topics';
import {getDestinationFault} from '../transfers/destinations';
import {AccountUtils} from './AccountUtils';
import {loadCards as loadAllCards} from './allCards';
import {ageOfOld} from './balances';
import {BalanceUtils} from './BalanceUtils';
import type {CardItem} from './CardItem';
import {CardUtils} from './CardUtils';
import {DepositUtils} from './DepositUtils';
import {loadDeposits} from './loadDeposits';
import {blockCard} from './blockCard';
import {expireAccounts} from './CachedList';
import {savedCardsAfterLogin} from './savedCardsAfterLogin';

// Jest lifts this call above the imports, so the modules under test get the mocked HTTP layer from
// the start.
jest.mock('../../platform/http');

/**
 * Cards share the deposit "d1" unless told otherwise, so one balance can show on several of them.
 */
const card = (pan: string, depositNumber = 'd1'): OwnCard => ({
  card: {pan, depositNumber, expirationDate: 0, type: 'DEBIT', status: 'OK'},
  customer: {cif: '7', firstName: 'Sara'},
});

/**
 * The total is 5 above the withdrawable amount, so a test can tell which was read: 70 gives a
 * `balance` of 70 and a `total` of 75.
 */
const deposit = (depositNumber: string, withdrawable = 10): OwnDeposit => ({
  deposit: {depositNumber, type: '1', status: 'OPEN', balance: {withdrawable, total: withdrawable + 5}},
  groupType: 'PASANDAZ',
  currency: 'IRR',
  canBeSource: true,
  canBeDestination: true,
});

/** Answers each path as told; the answers of one path in their turn. */
const answers = (byPath: Record<string, unknown[]>) =>
  fakeServer(({url}: HttpRequest) => {
    // Takes the next answer off the list. A path without a script, a list that is used up and an
    // explicit `undefined` all end in a refusal, so tests write `undefined` where the bank should
    // refuse.
    const answer = byPath[url]?.shift();
    // A promise is passed on as it is, so it must resolve to a whole response with a `body`, or
    // reject like a broken connection. Plain answers are wrapped below.
    if (answer instanceof Promise) return answer as Promise<object>;
    return answer === undefined ? refuse('general_availability') : {body: answer};
  });

/** An answer that comes when it is told to. */
const later = () => {
  // The promise's executor runs at once, so the real `arrive` has replaced this placeholder before
  // `later` returns.
  let arrive: (body: unknown) => void = () => undefined;
  const answer = new Promise(resolve => (arrive = body => resolve({body})));
  return {answer, arrive};
};

/**
 * Waits 10 real milliseconds, enough for the chained promises to run as far as they can. Answers
 * from `later` stay open meanwhile.
 */
const settle = () => new Promise(resolve => setTimeout(resolve, 10));
const login = (cif: string) => GlobalStore.set({key: 'loginParams', value: {cif}});
/**
 * Turns the callbacks into a promise; "user" asks for own cards only.
 */
const loadCards = () =>
  new Promise<CardItem[]>((resolve, reject) =>
    CardUtils.getUserCardsAndSavedCards(({data}) => resolve(data), reject, 'user'),
  );
const pans = (cards: CardItem[]) => cards.map(({pan}) => pan);

// The login comes last because the reset would wipe it. The locale is set because some tests
// compare English texts.
beforeEach(async () => {
  GlobalStore.reset();
  await platformStorage.clear();
  GlobalStore.set({key: 'defaultLocale', value: 'en_us'});
  login('7');
});

test('nobody knows whether a card is blocked when no answer came: the bank is asked for the cards again', async () => {
  const blocked = {...card('1'), card: {...card('1').card, status: 'HOT'}};
  // The request to block rejects instead of being refused: the bank may have acted on it, though
  // no answer came.
  answers({
    'card/list': [{cards: [card('1')]}, {cards: [blocked]}],
    'card/easyRevoke': [Promise.reject(new Error('The connection broke.'))],
  });
  const [cardItem] = await loadCards();
  await expect(blockCard({cardItem: cardItem!})).rejects.toThrow();
  // This load doesn't ask to skip the cache, so "HOT" proves that the broken request made the
  // cached list outdated.
  expect(await loadCards()).toMatchObject([{pan: '1', status: 'HOT'}]);
});

test('a card that was saved while the list was on its way stands in it', async () => {
  const before = later();
  answers({
    'card/favorite/v2/list': [before.answer, [{id: 9, pan: '9'}]],
    'card/favorite/v2/save': [{id: 9}],
  });
  const load = savedCardsAfterLogin.load();
  await savedCardsAfterLogin.save('9', 'Ali');
  // The held list is from before the save and arrives empty. Were it taken as final, the new card
  // would vanish from the result.
  before.arrive([]);
  expect(pans(await load)).toEqual(['9']);
});

test('saved cards stay if the bank can’t be reached when they are outdated: one of them may be about to pay', async () => {
  answers({'card/favorite/v2/list': [[{id: 9, pan: '9'}]]});
  await savedCardsAfterLogin.load();
  // Makes the cached lists outdated. No second answer is scripted, so the next request for saved
  // cards is refused.
  expireAccounts();
  const {data, error} = await loadAllCards();
  expect(pans(data)).toEqual(['9']);
  expect(error?.favoriteCardsError).toBeDefined();
});

test('cards show their deposits’ balances, and each later one', async () => {
  // Cards 1 and 2 hang on "d1", card 3 on a deposit that isn't in the list, and card 9 is a saved
  // one without a deposit.
  answers({
    'deposit/list': [{depositList: [deposit('d1')]}],
    'card/list': [{cards: [card('1'), card('2'), card('3', 'unknown')]}],
    'card/favorite/v2/list': [[{id: 9, pan: '9', nickName: 'Ali'}]],
    'deposit/list/lite': [{depositList: [deposit('d1', 70)]}],
  });
  // Returns nothing to wait for, hence `settle`.
  AccountUtils.loadDepositsAndCardsFromServer();
  await settle();
  const {data: cards, initialized} = CardUtils.getAfterLoginCardsFromCache();
  expect(initialized).toBe(true);
  // No order is saved, so the saved card stands first. The own cards are of one type and keep the
  // bank's order.
  expect(cards.map(({pan, balance}) => [pan, balance])).toEqual([
    ['9', undefined],
    ['1', 10],
    ['2', 10],
    ['3', undefined],
  ]);
  // The saved card 9 heads the combined list, but the first own card is taken from `ownCards`
  // alone.
  expect(getFirstOwnCardNumber()).toBe('1');

  const listener = subscribe(['balanceList'], ({data}) => {
    CardUtils.updateCardListWithNewBalanceList(cards, data);
  });
  BalanceUtils.getDepositListLite();
  await settle();
  listener.unsubscribe();
  // One new balance for "d1" reaches both cards that hang on it; the others stay without one.
  expect(cards.map(({balance}) => balance)).toEqual([undefined, 70, 70, undefined]);
  expect(DepositUtils.getDepositsFromCache().data[0]).toMatchObject({balance: 70, total: 75});
});

test('a card learns of its deposit whenever that is known; until then nobody says what it may not do', async () => {
  // The first request for deposits is refused, so the card is loaded while its deposit is unknown.
  answers({
    'card/list': [{cards: [card('1')]}],
    'deposit/list': [undefined, {depositList: [{...deposit('d1'), canBeDestination: false}]}],
  });
  AccountUtils.loadDepositsAndCardsFromServer();
  await settle();
  const [own] = CardUtils.getAfterLoginCardsFromCache('user').data;
  // Undefined and not false: a card with an unknown deposit must not be turned down as a
  // destination.
  expect(own).toMatchObject({balance: undefined, depositCanBeDestination: undefined});
  expect(getDestinationFault('CARD', '1', 'IRR')).toBeUndefined();

  await loadDeposits({}, true);
  // `own` is still the object from before the deposits came. Its getters find the deposit now,
  // with no new request for cards.
  expect(own).toMatchObject({balance: 10, balanceCurrency: 'IRR', depositCanBeDestination: false});
  expect(getDestinationFault('CARD', '1', 'IRR')).toBe('transfer.validation.cardCanNotBeDestination');
});

test('balances are asked for once by all who want them now, and anew after something has changed', async () => {
  const [before, after] = [later(), later()];
  const requests = answers({
    'deposit/list/lite': [before.answer, after.answer],
    'deposit/nickname': [{}],
  });
  // Both calls come before any answer, so they must share one request.
  const refreshes = [BalanceUtils.refreshBalances(), BalanceUtils.refreshBalances()];
  const balanceRequests = () => requests.filter(({url}) => url === 'deposit/list/lite');
  await settle();
  expect(balanceRequests()).toHaveLength(1);
  // A change at the bank outdates the request under way: whoever asks from now on must not be
  // given its answer.
  await DepositUtils.updateDepositNickname({depositNumber: 'd1'}, 'rent');
  refreshes.push(BalanceUtils.refreshBalances());
  await settle();
  expect(balanceRequests()).toHaveLength(2);
  // Both answers are released, as otherwise `Promise.all` would wait forever.
  before.arrive({depositList: []});
  after.arrive({depositList: []});
  await Promise.all(refreshes);
});

describe('balances that were asked for before a payment', () => {
  const known = () => DepositUtils.getDepositsFromCache();

  // The outdated answer ends in two ways, with an old balance of 99 or with no list at all.
  test.each([
    [
      'come after the fresh ones',
      (old: ReturnType<typeof later>) => old.arrive({depositList: [deposit('d1', 99)]}),
    ],
    ['fail after the fresh ones', (old: ReturnType<typeof later>) => old.arrive({})],
  ])('%s and change nothing', async (_, end) => {
    const before = later();
    answers({
      'deposit/list': [{depositList: [deposit('d1', 99)]}],
      'deposit/list/lite': [before.answer, {depositList: [deposit('d1', 50)]}],
      'deposit/nickname': [{}],
    });
    await loadDeposits({}, true);
    const old = BalanceUtils.refreshBalances();
    // The nickname is changed here because any such change makes earlier requests outdated, like a
    // payment.
    await DepositUtils.updateDepositNickname({depositNumber: 'd1'}, 'rent');
    await BalanceUtils.refreshBalances();
    end(before);
    // There is no catch here, so even the ending without a list must not reject. The 50 from the
    // newer request has to stay, and to count as fresh.
    await old;
    expect(known()).toMatchObject({data: [{balance: 50}], oldBalances: undefined});
  });
});

test('a list that was asked for before a payment does not pass for fresh when newer balances have failed', async () => {
  const before = later();
  answers({
    'deposit/list': [{depositList: [deposit('d1', 99)]}, before.answer],
    'deposit/list/lite': [{}],
  });
  await loadDeposits({}, true);
  // `loadDeposits` doesn't look whether the list is known, so this second call sends a request,
  // which is held until the balances have failed.
  const list = loadDeposits({}, true);
  await BalanceUtils.refreshBalances().catch(() => undefined);
  before.arrive({depositList: [deposit('d1', 99)]});
  await list;
  // The list was requested before the failed refresh, so its arrival must not clear the error.
  expect(DepositUtils.getDepositsFromCache().oldBalances?.error).toBeDefined();
});

// Each answer lacks the balance at another level: the list, the deposit in it, or the amounts of
// the deposit.
test.each([
  ['no list', {}],
  ['no deposit', {depositList: []}],
  ['no balance', {depositList: [{deposit: {depositNumber: 'd1'}}]}],
])('an answer with %s leaves the balance as it was known, and old', async (_, answer) => {
  answers({'deposit/list': [{depositList: [deposit('d1', 70)]}], 'deposit/list/lite': [answer]});
  await loadDeposits({}, true);
  // Whether the refresh rejects is not the point here; what counts is the state that it leaves
  // behind.
  await BalanceUtils.refreshBalances().catch(() => undefined);
  const {data, oldBalances} = DepositUtils.getDepositsFromCache();
  expect(data).toMatchObject([{balance: 70, total: 75}]);
  expect(oldBalances?.error).toBeDefined();
});

// Unlike in the next test, the deposit that is missing from the balances is closed, so nothing is
// owed for it.
test('balances are fresh though a closed deposit is no longer among them', async () => {
  const closed = deposit('d2', 0);
  closed.deposit.status = 'CLOSE';
  answers({
    'deposit/list': [{depositList: [deposit('d1'), closed]}],
    'deposit/list/lite': [{depositList: [deposit('d1', 50)]}],
  });
  await loadDeposits({}, true);
  await BalanceUtils.refreshBalances();
  expect(DepositUtils.getDepositsFromCache().oldBalances).toBeUndefined();
});

test('a balance that the bank leaves out is old, and only that one', async () => {
  answers({
    'deposit/list': [{depositList: [deposit('d1'), deposit('d2')]}],
    'deposit/list/lite': [{depositList: [deposit('d1', 50)]}, {depositList: [deposit('d1', 40)]}],
  });
  await loadDeposits({}, true);
  const {balancesOf} = DepositUtils.getDepositsFromCache();
  // The second refresh leaves "d2" out as well. Its age must stay that of the full list and not
  // move on to the first refresh.
  for (let refreshes = 0; refreshes < 2; refreshes++) {
    // The pause sets the times of the requests apart, so that a wrong one would show in the
    // comparison.
    await settle();
    await BalanceUtils.refreshBalances();
  }
  const known = DepositUtils.getDepositsFromCache();
  // "d1" alone is fresh and has no age. Together with "d2" the answer is the time of the full
  // list, from which the balance of "d2" still comes.
  expect([ageOfOld(known, ['d1']), ageOfOld(known, ['d1', 'd2'])]).toEqual([undefined, balancesOf]);
});

test('own cards are asked for once by all who want them now; after a change anew, and that answer counts', async () => {
  const [first, second] = [later(), later()];
  const requests = answers({'card/list': [first.answer, second.answer], 'deposit/nickname': [{}]});
  // These two share the first request. The third load, after the change, sends the second.
  const loads = [loadCards(), loadCards()];
  await DepositUtils.updateDepositNickname({depositNumber: 'd1'}, 'rent');
  loads.push(loadCards());
  await settle();
  expect(requests.filter(({url}) => url === 'card/list')).toHaveLength(2);
  second.arrive({cards: [card('new')]});
  await settle();
  // The older answer arrives last and must be ignored, also by the two loads that were waiting for
  // it.
  first.arrive({cards: [card('old')]});
  expect((await Promise.all(loads)).map(pans)).toEqual([['new'], ['new'], ['new']]);
  expect(pans(CardUtils.getAfterLoginCardsFromCache('user').data)).toEqual(['new']);
});

test('own cards are there while the bank keeps the saved ones to itself', async () => {
  const saved = later();
  answers({'card/list': [{cards: [card('own')]}], 'card/favorite/v2/list': [saved.answer]});
  // Gets the cards that are there already, while the rest is still awaited.
  const showPart = jest.fn();
  const all = loadAllCards('all', false, showPart);
  await settle();
  expect(showPart).toHaveBeenCalledWith([expect.objectContaining({pan: 'own'})]);
  saved.arrive([{id: 4, pan: 'saved'}]);
  expect(pans((await all).data)).toEqual(['saved', 'own']);
});

test('a failure keeps the cards, is told, and is mended by the next load', async () => {
  // The `undefined` in the middle is a refusal, which the forced load below runs into.
  answers({'card/list': [{cards: [card('1')]}, undefined, {cards: [card('2')]}]});
  await loadCards();
  // The last argument skips the cache; otherwise the known card would be returned and nothing
  // could fail.
  const fresh = new Promise((_resolve, reject) =>
    CardUtils.getUserCardsAndSavedCards(() => undefined, reject, 'user', true),
  );
  await expect(fresh).rejects.toMatchObject({message: 'general_availability'});
  const cache = CardUtils.getAfterLoginCardsFromCache('user');
  // The old list stays usable and `initialized`, with the error noted beside it.
  expect([pans(cache.data), cache.initialized, Boolean(cache.error)]).toEqual([['1'], true, true]);

  // Neither a balance nor a changed card makes the failure forgotten.
  CardUtils.updateCardListWithNewBalanceList([], [{depositNumber: 'd1', balance: 1, total: 1}]);
  CardUtils.updateCardPropertyInCache('1', 'otpCardStatus', 'ACTIVE', 'user');
  // Card 2 can come only from the bank: the noted error keeps the cache from answering with card
  // 1.
  expect(pans(await loadCards())).toEqual(['2']);
  expect(CardUtils.getAfterLoginCardsFromCache('user').error).toBeUndefined();
});

test('a balance that comes before the lists doesn’t pass for them', () => {
  DepositUtils.updateDepositListWithNewBalanceList([], [{depositNumber: 'd1', balance: 1, total: 1}]);
  // If the stray balance were stored as a deposit or marked the list as loaded, later readers
  // would take that for everything the customer has. `toEqual` passes over properties that are
  // undefined.
  expect(DepositUtils.getDepositsFromCache()).toEqual({data: [], initialized: false});
  expect(CardUtils.getAfterLoginCardsFromCache().initialized).toBe(false);
});

// "7" is the same customer again, so comparing the `cif` wouldn't be enough to recognise an answer
// from the earlier login.
test.each(['8', '7'])('answers to a customer who has left reach nobody, also when %s logs in', async cif => {
  const [cards, deposits, balances, name] = [later(), later(), later(), later()];
  answers({
    'card/list': [cards.answer, {cards: [card('mine')]}],
    'deposit/list': [deposits.answer],
    'deposit/list/lite': [balances.answer],
    'deposit/nickname': [name.answer],
  });
  const heard = jest.fn();
  const called = jest.fn();
  // The same mock is given for success and failure: neither may be called once the customer has
  // left.
  CardUtils.getUserCardsAndSavedCards(called, called, 'user');
  DepositUtils.getFullDepositList(called, called);
  BalanceUtils.getDepositListLite(called);
  void DepositUtils.updateDepositNickname({depositNumber: 'd1'}, 'rent').then(called, called);
  await settle();

  clearUserDataFromGlobalStore();
  login(cif);
  await loadCards();
  // Subscribes only after the new customer's cards are loaded, so that their own message isn't
  // counted.
  const listener = subscribe(['userCardItems', 'userDepositItems', 'balanceList'], heard);
  cards.arrive({cards: [card('theirs')]});
  deposits.arrive({depositList: [deposit('theirs')]});
  balances.arrive({depositList: [deposit('theirs')]});
  name.arrive({});
  await settle();
  listener.unsubscribe();

  expect(heard).not.toHaveBeenCalled();
  expect(called).not.toHaveBeenCalled();
  // The new customer has cards but never asked for deposits, so that list must still be empty.
  expect(pans(CardUtils.getAfterLoginCardsFromCache('user').data)).toEqual(['mine']);
  expect(DepositUtils.getDepositsFromCache().data).toEqual([]);
});

test('only the customer’s whole list of deposits is kept and told', async () => {
  const heard = jest.fn();
  const listener = subscribe(['userDepositItems'], heard);
  answers({
    'deposit/list': [{depositList: [deposit('cheques')]}, {depositList: [deposit('a'), deposit('b')]}],
  });
  const numbers = (filter?: {depositWithdrawalMethods: string[]}) =>
    new Promise((resolve, reject) =>
      DepositUtils.getFullDepositList(
        items => resolve(items.map(({depositNumber}) => depositNumber)),
        reject,
        filter,
      ),
    );
  // A filtered list goes to its caller alone: no message, and the cache stays uninitialized.
  expect(await numbers({depositWithdrawalMethods: ['CHEQUE']})).toEqual(['cheques']);
  expect(heard).not.toHaveBeenCalled();
  expect(DepositUtils.getDepositsFromCache().initialized).toBe(false);

  GlobalStore.set({key: 'isRtl', value: true});
  // From right to left the list is reversed, so "a", "b" comes back as "b", "a".
  expect(await numbers()).toEqual(['b', 'a']);
  expect(heard).toHaveBeenCalledTimes(1);
  listener.unsubscribe();
});

test('before login the bank isn’t asked for deposits or balances', async () => {
  GlobalStore.set({key: 'loginParams', value: null});
  const requests = answers({});
  const failed = jest.fn();
  // Both calls get the same mock, so the count below says that exactly one of them reports a
  // failure.
  DepositUtils.getFullDepositList(undefined, failed);
  BalanceUtils.getDepositListLite(failed);
  await settle();
  expect(requests).toEqual([]);
  expect(failed).toHaveBeenCalledTimes(1);
});

test('an order saved while the device’s is read stays', async () => {
  // The order lies on the device as JSON. The first load brings it into the store.
  await platformStorage.setItem('sortedCards', '["old"]');
  const slow = later();
  answers({'card/list': [{cards: []}, slow.answer]});
  await loadCards();
  expect(GlobalStore.get('sortedCards')).toEqual(['old']);
  // This load reads the order along with the held list and applies it only when both are there. By
  // then the customer has saved a newer order, which the older one must not replace.
  CardUtils.getUserCardsAndSavedCards(() => undefined, undefined, 'user', true);
  CardUtils.saveSortedCardItems(['new']);
  slow.arrive({cards: []});
  await settle();
  expect(GlobalStore.get('sortedCards')).toEqual(['new']);
});

describe('saved cards', () => {
  // Resolves with the card or with the error text, so a test can compare either without a catch.
  const save = (pan: string) =>
    new Promise<CardItem | string>(resolve => void CardUtils.saveNewCard(pan, 'Ali', resolve, resolve));
  const remove = (pan: string) =>
    new Promise<CardItem[]>(resolve => CardUtils.removeItemFromUserSavedListCard(pan, resolve));
  const loadAll = () =>
    new Promise<CardItem[]>(resolve => CardUtils.getUserCardsAndSavedCards(({data}) => resolve(data)));

  test('before login live on the device, each once', async () => {
    GlobalStore.set({key: 'loginParams', value: null});
    const requests = answers({});
    // Both saves start before either is done, so the second must wait for the first or notice it
    // in some other way.
    const [card, again] = await Promise.all([save('1'), save('1')]);
    expect(again).toBe('The card has already been saved');
    await save('2');
    await CardUtils.updateCardNickname(card as CardItem, 'Dad');
    CardUtils.updateSavedCardExpireDate('1', '08', '05');
    expect(pans(await remove('2'))).toEqual(['1']);
    // Emptying the store forces the next load to read the device, which proves that nickname and
    // expiry were written there.
    GlobalStore.set({key: 'cardItems', value: null});
    expect(await loadAll()).toMatchObject([{pan: '1', nickname: 'Dad', expireYear: '08', expireMonth: '05'}]);
    expect(requests).toEqual([]);
  });

  test('after login are asked for again when nobody knows whether one was saved or renamed', async () => {
    const lost = () => Promise.reject(new Error('The connection broke.'));
    // The lists follow the course of the test: nothing saved, a refusal, card 1, both cards, and
    // card 1 with its nickname.
    answers({
      'card/list': [{cards: []}],
      'card/favorite/v2/list': [
        [],
        undefined,
        [{id: 4, pan: '1'}],
        [
          {id: 4, pan: '1'},
          {id: 5, pan: '2'},
        ],
        [{id: 4, pan: '1', nickName: 'Dad'}],
      ],
      'card/favorite/v2/save': [lost(), lost(), lost()],
    });
    await loadAll();
    // The save is lost and the list that could settle the matter is refused, so the customer is
    // told to try again.
    expect(await save('1')).toContain('Please try again');
    // Trying again doesn't save it twice.
    expect(await save('1')).toMatchObject({id: '4'});
    // This save is lost too, but the list that is asked for next holds card 2. The id "5" comes
    // from there, and the save counts as done.
    expect(await save('2')).toMatchObject({id: '5'});
    const [saved] = await loadAll();
    expect(saved).toMatchObject({pan: '1'});
    // The caller hears of the failure, though the next list shows that the bank had taken the
    // nickname.
    await expect(CardUtils.updateCardNickname(saved!, 'Dad')).rejects.toThrow();
    expect(await loadAll()).toMatchObject([{pan: '1', nickname: 'Dad'}]);
  });

  test('after login the bank keeps what is printed on them', async () => {
    const requests = answers({
      'card/list': [{cards: []}],
      'card/favorite/v2/list': [[{id: 4, pan: '1'}]],
      'card/favorite/v2/save': [{id: 4}],
    });
    await loadAll();
    CardUtils.updateSavedCardExpireDate('1', '08', '05');
    await settle();
    // The last request must be the save, with the expiry in its JSON body.
    const saved: unknown = JSON.parse(String(requests.at(-1)?.body));
    expect(saved).toMatchObject({pan: '1', expireYear: '08', expireMonth: '05'});
  });

  test('a damaged one on the device takes no other with it', async () => {
    GlobalStore.multiSet([
      {key: 'loginParams', value: null},
      {key: 'cardItems', value: null},
    ]);
    // Besides the good card there are an empty entry, a card without a number and something that
    // is no card at all.
    await platformStorage.setItem('cardItems', JSON.stringify([null, {id: '1'}, 5, {id: '2', pan: '2'}]));
    expect(pans(await loadAll())).toEqual(['2']);
  });

  test('one that the bank couldn’t remove stays hidden until it is saved again', async () => {
    const saved = [{id: 4, pan: '1'}];
    // Removal has no scripted answer and is refused, so the bank's list goes on holding card 1.
    answers({
      'card/list': [{cards: [card('own')]}],
      'card/favorite/v2/list': [saved, saved, saved],
      'card/favorite/v2/save': [{id: 5}],
    });
    expect(pans(await loadAll())).toEqual(['1', 'own']);
    CardUtils.removeCardItem(4, '1');
    expect(pans(await remove('1'))).toEqual(['own']);
    await settle();
    // Drops the cached saved cards, so the next load takes the bank's list, in which card 1 still
    // stands. It must be hidden by what the app remembers.
    GlobalStore.set({key: 'favoriteSourceCards', value: null});
    expect(pans(await loadAll())).toEqual(['own']);

    expect(await save('own')).toBe('The card has already been saved');
    // Saving ends the hiding: after the cache is dropped again, card 1 comes back with the bank's
    // list.
    expect(await save('1')).toMatchObject({id: '5', pan: '1'});
    await settle();
    GlobalStore.set({key: 'favoriteSourceCards', value: null});
    expect(pans(await loadAll())).toEqual(['1', 'own']);
  });

  test('one that is saved again while its removal is under way stays, though that fails', async () => {
    const removal = later();
    // The refusal comes only when the removal is released, which is after the card has been saved
    // again.
    answers({
      'card/list': [{cards: []}],
      'card/favorite/v2/list': [[{id: 4, pan: '1'}], [{id: 5, pan: '1'}]],
      'card/favorite/v2/remove': [removal.answer.then(() => refuse('general_availability'))],
      'card/favorite/v2/save': [{id: 5}],
    });
    await loadAll();
    CardUtils.removeCardItem(4, '1');
    await remove('1');
    await save('1');
    // The late failure belongs to the removal of the former entry and must not hide the new one.
    removal.arrive({});
    await settle();
    GlobalStore.set({key: 'favoriteSourceCards', value: null});
    expect(pans(await loadAll())).toEqual(['1']);
  });

  test('a new one doesn’t pass for the list that is still to be loaded', async () => {
    const saved = ['1', '2'].map(pan => ({id: pan, pan}));
    answers({
      'card/list': [{cards: []}],
      'card/favorite/v2/list': [undefined, saved],
      'card/favorite/v2/save': [{id: 1}],
    });
    // The first request for the list is refused, so card 1 is all that can be known after this.
    // Taken for the whole list, it would hide card 2.
    await save('1');
    expect(pans(await loadAll())).toEqual(['1', '2']);
  });
});

test('an account is known by its number: whatever else is missing or wrong takes neither it nor another with it', async () => {
  // A title or currency of the wrong kind is treated as missing: the title becomes undefined, the
  // currency the default from the store.
  const odd = {...deposit('d1'), title: [], currency: {en_us: 'Rial'}};
  // Only the withdrawable amount is unreadable, so the total of 1 must survive.
  const unbalanced = {
    ...deposit('d2'),
    deposit: {depositNumber: 'd2', balance: {withdrawable: {}, total: 1}},
  };
  GlobalStore.set({key: 'defaultCurrency', value: 'IRR'});
  // The first card and the first two deposits have no number and are dropped; those after them
  // must still be read.
  answers({
    'card/list': [{cards: [{card: {}, customer: {}}, card('1')]}],
    'deposit/list': [{depositList: [{deposit: {balance: {}}}, {}, odd, unbalanced]}],
  });
  expect(pans(await loadCards())).toEqual(['1']);
  expect(await loadDeposits({}, true)).toMatchObject([
    {depositNumber: 'd1', title: undefined, currency: 'IRR', balance: 10},
    {depositNumber: 'd2', balance: undefined, total: 1},
  ]);
});

test('a list that the bank leaves out is empty; one of another kind is a failure', async () => {
  answers({'card/list': [{}, {cards: {}}]});
  expect(await loadCards()).toEqual([]);
  // The empty list from the first load counts as known, so it is dropped to make the second load
  // ask the bank.
  GlobalStore.set({key: 'userCards', value: null});
  await expect(loadCards()).rejects.toMatchObject({name: 'ServiceError'});
});
