/*
 * Checks which rows and chips a search overlay gets as lists load, chips are pressed and the tab
 * changes. `open` joins a real `SearchUtils` to stub sliders and a container that records the
 * latest names and numbers in `shown`. The steps depend on their order, since the search remembers
 * its first kinds and the pressed chip.
 */
import type {CardItem} from '../../domain/accounts/CardItem';
import {CardUtils} from '../../domain/accounts/CardUtils';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {DepositUtils} from '../../domain/accounts/DepositUtils';
import {GlobalStore} from '../../store/GlobalStore';
import {isRtl} from '../../store/screenInView';
import {ACCOUNT_TABS, SearchUtils, type Account} from './SearchUtils';
import {numberOf} from './describeAccount';

const card = (pan: string, fields: Partial<CardItem> = {}): CardItem => ({id: pan, pan, ...fields});
const own = (pan: string, type: CardItem['type'], status: CardItem['status'] = 'OK') =>
  card(pan, {cif: '7', type, status});
const deposit = (depositNumber: string, groupType: string) =>
  ({depositNumber, groupType, status: 'OPEN'}) as DepositItem;

const open = (cards: CardItem[], deposits: DepositItem[]) => {
  const shown = {hints: '', rows: ''};
  const slider = <Item extends Account>(sorted: Item[]) => ({
    // The same order as in `ItemSlider`, so `SearchUtils` has to undo it for right to left.
    getSliderData: () => (isRtl() ? sorted : [...sorted].reverse()),
    resolveTrueIndex: (entry: number) => entry,
    snapToItem: () => {},
  });
  const search = new SearchUtils(ACCOUNT_TABS.CARDS, {
    container: () => ({
      setSearchHints: hints => (shown.hints = hints.map(({name}) => name).join(' ')),
      setSearchList: list => (shown.rows = list.map(numberOf).join(' ')),
      hideSearchView: () => {},
    }),
    cardSlider: () => slider(CardUtils.sortCardItems(cards)),
    depositSlider: () => slider(DepositUtils.sortDepositItems(deposits)),
  });
  return {search, shown};
};

beforeEach(() => {
  GlobalStore.reset();
  GlobalStore.set({key: 'loginParams', value: {cif: '7'}});
});

test.each([true, false])('each tab has its own rows and chips; right to left: %s', isRightToLeft => {
  GlobalStore.set({key: 'isRtl', value: isRightToLeft});
  const cards = [own('1', 'CREDIT'), own('2', 'LOAN'), own('3', 'BONUS', 'HOT'), card('4')];
  const deposits = [deposit('5', 'OTHERS'), deposit('6', 'PASANDAZ'), deposit('7', 'OF_ITS_OWN')];
  const {search, shown} = open(cards, deposits);
  search.onDepositListLoad(deposits);
  // The cards tab is active, so the deposits only leave their kinds behind for later.
  expect(shown).toEqual({hints: '', rows: ''});
  search.onCardListLoad(cards);
  // LOAN has a row but no chip, as it isn't in `CARD_TYPES`; the HOT card 3 gets neither.
  expect(shown).toEqual({hints: 'all CREDIT', rows: '1 2 4'});
  search.onCardListLoad([...cards, own('8', 'DEBIT')]);
  // Card 8 gets a row, but DEBIT no chip: the first list fixed the kinds.
  expect(shown).toEqual({hints: 'all CREDIT', rows: '8 1 2 4'});

  search.onHintPress('CREDIT');
  expect(shown.rows).toBe('1');
  search.onCardListLoad([...cards, own('9', 'CREDIT')]);
  expect(shown.rows).toBe('9 1');
  search.onHintPress('all');
  // These rows come from the slider, which still holds only the cards given to `open`, so 9 is
  // gone.
  expect(shown.rows).toBe('1 2 4');

  search.prepare(ACCOUNT_TABS.DEPOSITS);
  // Chips follow the order of `DEPOSIT_GROUPS`, not of the rows.
  expect(shown).toEqual({hints: 'all PASANDAZ OTHERS', rows: '7 6 5'});
  search.onDepositListLoad(deposits);
  expect(shown.rows).toBe('7 6 5');
  search.onHintPress('OTHERS');
  expect(shown.rows).toBe('5');
});
