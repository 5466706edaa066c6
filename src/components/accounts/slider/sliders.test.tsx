/*
 * Drives the card and deposit sliders through a rendered page and their refs, with fake timers in
 * place of real delays. Most checks compare what a position, a scroll or a redraw yields with the
 * card that is meant, in both directions of writing. The store, the direction and the timers are
 * set anew before each test, because they are shared by the whole module.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {createRef} from 'react';
import {Platform} from 'react-native';
import type {CardItem} from '../../../domain/accounts/CardItem';
import type {DepositItem} from '../../../domain/accounts/DepositItem';
import {forceRtl} from '../../../platform/layoutDirection';
import {GlobalStore} from '../../../store/GlobalStore';
import {CardSlider} from '../CardSlider';
import {DepositSlider} from '../DepositSlider';
import {itemWidth} from './SliderStyles';

/**
 * The cif is the one that beforeEach logs in with; `saved` below has none. Fields passed in
 * override the defaults.
 */
const own = (pan: string, fields: Partial<CardItem> = {}): CardItem => ({
  id: pan,
  pan,
  cif: '7',
  status: 'OK',
  type: 'DEBIT',
  ...fields,
});
/**
 * However the tests pass these three, the slider sorts them as best, loan, saved. Places 0, 1 and
 * 2 below refer to that order.
 */
const saved = {id: 1, pan: '6037991122334455', nickname: 'Rent'};
const loan = own('9097010000001005', {type: 'LOAN', nickname: 'Car'});
const best = own('9097010000001013', {nickname: 'Shopping', balance: 1000, balanceCurrency: 'IRR'});

/**
 * The direction is kept in the store and in the platform layer, and a test needs both to agree.
 */
const setDirection = (rtl: boolean) => {
  GlobalStore.set({key: 'isRtl', value: rtl});
  forceRtl(rtl);
};

// The reset comes first, so that the values set after it are what every test starts from.
beforeEach(() => {
  jest.useFakeTimers();
  GlobalStore.reset();
  GlobalStore.set({key: 'defaultLocale', value: 'en_us'});
  GlobalStore.set({key: 'loginParams', value: {cif: '7'}});
  setDirection(false);
});
// This also puts back Platform.OS where a test has replaced it.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/** What isn't in sight at first is drawn a little later. */
const wait = () => act(() => void jest.advanceTimersByTime(500));

/**
 * One ref and one element type serve all draws, so `redraw` updates the mounted slider instead of
 * making a new one, and `slider` stays valid. Only the first draw is followed by a wait.
 */
const renderCards = (cards: CardItem[], onSnapToItem?: (card: CardItem) => void) => {
  const slider = createRef<CardSlider>();
  const draw = (items: CardItem[]) => (
    <CardSlider ref={slider} cardSliderItems={items} rotatable onSnapToItem={onSnapToItem} />
  );
  const {rerender} = render(draw(cards));
  wait();
  return {slider: slider.current!, redraw: (items: CardItem[]) => rerender(draw(items))};
};

/** Places count from the left. */
const swipeTo = (place: number) => {
  // Setting scrollLeft alone tells the component nothing, hence the event. Place 2 lies at twice
  // the item width.
  const list = screen.getByRole('list');
  list.scrollLeft = place * itemWidth;
  fireEvent.scroll(list);
  wait();
};

// Off Android, right-to-left positions count from the right: of three cards, place 0 has position
// 3 - 1 - 0 = 2. On Android, positions equal places in both directions.
test.each([
  ['web', false, 0, 2],
  ['web', true, 2, 0],
  ['android', false, 0, 2],
  ['android', true, 0, 2],
] as const)('on %s, right to left: %s, the best card has the first position', (os, rtl, first, last) => {
  jest.replaceProperty(Platform, 'OS', os as typeof Platform.OS);
  setDirection(rtl);
  const {slider} = renderCards([best, saved, loan]);
  expect([slider.getFirstIndex(), slider.getLastIndex(), slider.getCurrentSliderIndex()]).toEqual([
    first,
    last,
    first,
  ]);
  expect(slider.getCardItem(first)).toBe(best);
  expect(slider.getCardItem(last)).toBe(saved);
});

test.each([
  ['web', false],
  ['web', true],
  ['android', false],
  ['android', true],
] as const)(
  'on %s, right to left: %s, the cards open at the one that is meant, while it is there',
  (os, rtl) => {
    jest.replaceProperty(Platform, 'OS', os as typeof Platform.OS);
    setDirection(rtl);
    // Each list gets a newly mounted slider, so the opening place isn't carried over. The card is
    // read before unmounting, because React empties the ref then.
    const opensWith = (cards: CardItem[]) => {
      const slider = createRef<CardSlider>();
      const {unmount} = render(
        <CardSlider ref={slider} cardSliderItems={cards} opensAt={({pan}) => pan === loan.pan} />,
      );
      const card = slider.current?.getCardItem(slider.current.getCurrentSliderIndex());
      unmount();
      return card;
    };
    // The second list lacks the loan, so the slider falls back to its first card.
    expect([opensWith([best, loan, saved]), opensWith([best, saved])]).toEqual([loan, best]);
  },
);

test('while the list still moves, the card in the middle is the one that is meant', () => {
  const onSnapToItem = jest.fn();
  renderCards([best, saved, loan], onSnapToItem);
  const list = screen.getByRole('list');
  // 0.6 of a width is nearer to place 1 than to place 0. swipeTo isn't used, since its wait would
  // let the movement end.
  list.scrollLeft = 0.6 * itemWidth;
  fireEvent.scroll(list);
  expect(onSnapToItem).toHaveBeenLastCalledWith(loan);
});

test('a card that comes into the middle while a finger moves the list is the one that is meant', () => {
  const onSnapToItem = jest.fn();
  const {redraw} = renderCards([best, saved], onSnapToItem);
  const list = screen.getByRole('list');
  list.scrollLeft = 0.6 * itemWidth;
  fireEvent.scroll(list);
  expect(onSnapToItem).toHaveBeenLastCalledWith(saved);
  // The loan sorts in between the two and takes place 1, which pushes the saved card to place 2.
  redraw([best, loan, saved]);
  swipeTo(1);
  expect(onSnapToItem).toHaveBeenLastCalledWith(loan);
});

test.each([false, true])('a new nickname goes to the card that it was given to; right to left: %s', rtl => {
  setDirection(rtl);
  const onSnapToItem = jest.fn();
  const {slider} = renderCards([best, saved, loan], onSnapToItem);
  // The loading state begins while the best card is in view, which ties the coming nickname to
  // that card. The swipe then brings the loan into view, yet "Food" must replace "Shopping" and
  // leave "Car" alone.
  act(() => slider.setNicknameLoading(true));
  expect(screen.queryByText('Shopping')).toBeNull();
  swipeTo(1);
  expect(onSnapToItem).toHaveBeenLastCalledWith(loan);

  act(() => {
    slider.setNicknameLoading(false);
    slider.setNicknameValueOnCard('Food');
  });
  expect(screen.getByText('Food')).toBeTruthy();
  expect(screen.getByText('Car')).toBeTruthy();
});

test('no other card gets the nickname of one that has gone meanwhile', () => {
  const {slider, redraw} = renderCards([best, loan]);
  act(() => slider.setNicknameLoading(true));
  // The card that the nickname was meant for is gone, and the loan now stands in its place.
  redraw([loan]);
  act(() => slider.setNicknameValueOnCard('Food'));
  expect(screen.getByText('Car')).toBeTruthy();
});

test('a name that the bank tells later shows', () => {
  const {redraw} = renderCards([best]);
  redraw([{...best, nickname: 'Food'}]);
  expect(screen.getByText('Food')).toBeTruthy();
});

test.each([false, true])(
  'a card that comes before the one in view doesn’t take its place; right to left: %s',
  rtl => {
    setDirection(rtl);
    const onSnapToItem = jest.fn();
    const {slider, redraw} = renderCards([loan, saved], onSnapToItem);
    swipeTo(1);
    // The best card sorts first and moves the saved one from place 1 to place 2, so the slider has
    // to follow the card and not the number.
    redraw([best, loan, saved]);
    expect(onSnapToItem).toHaveBeenLastCalledWith(saved);
    expect(slider.getCardItem(slider.getCurrentSliderIndex())).toBe(saved);
  },
);

test('after a jump to either end, the last step has its cards at once', () => {
  // 10 + index runs from 10 to 69, so each pan keeps sixteen digits and each name is unique.
  const pans = Array.from({length: 60}, (_, index) => `90970100000020${10 + index}`);
  const {slider} = renderCards(pans.map(pan => own(pan, {nickname: `Card ${pan.slice(-2)}`})));
  const namesAt = (...places: number[]) => places.map(place => slider.getCardItem(place)!.nickname!);
  const areDrawn = (names: string[]) => names.every(name => screen.queryByText(name));
  // No wait follows the jump: the last two cards must be there without the delayed drawing.
  act(() => slider.snapToLastIndex());
  expect(areDrawn(namesAt(58, 59))).toBe(true);
  act(() => slider.snapToFirstIndex());
  expect(areDrawn(namesAt(0, 1))).toBe(true);
});

test('fresh balances show, and the order stays until cards come or go', () => {
  // A copy, because the balance is changed in place below and `best` is shared by the tests.
  const used = {...best};
  const {slider, redraw} = renderCards([used, loan]);
  slider.setBalanceUpdated(true);
  GlobalStore.set({key: 'sortedCards', value: [used.pan, loan.pan]});
  // The slider gets the same object again, so a comparison by identity alone would miss the new
  // balance.
  used.balance = 2000;
  redraw([used, loan]);
  expect(screen.getByText(/2,000/)).toBeTruthy();
  expect(slider.getSliderData()).toEqual([used, loan]);
  // A third card changes the set, and only now does the loan move ahead of the used card.
  redraw([used, loan, saved]);
  expect(slider.getSliderData()).toEqual([loan, used, saved]);
});

test('the caller learns which card has taken the place of a removed one', () => {
  const onSnapToItem = jest.fn();
  const {redraw} = renderCards([best, saved, loan], onSnapToItem);
  swipeTo(2);
  expect(onSnapToItem).toHaveBeenLastCalledWith(saved);
  // Place 2 no longer exists with two cards left, so the last one, the loan, comes into view.
  redraw([best, loan]);
  expect(onSnapToItem).toHaveBeenLastCalledWith(loan);
});

test('records with gaps: no row says "undefined", and nothing that is missing can be copied', async () => {
  // It has no IBAN, branch, status, nickname or blocked amount, while its total is a real 0.
  const bare: DepositItem = {
    depositNumber: '1',
    type: '',
    groupType: 'unheard of',
    total: 0,
    balance: 0,
    balanceCurrency: 'IRR',
    currency: 'IRR',
    canBeSource: true,
    canBeDestination: true,
  };
  const {container} = render(
    <>
      <CardSlider cardSliderItems={[own('12')]} rotatable />
      <DepositSlider depositList={[bare]} rotatable />
    </>,
  );
  // Unlike `wait`, this also lets promises settle between the timers.
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(container.textContent).not.toMatch(/undefined|NaN|missing|Blocked/);
  expect(screen.getAllByText('- - -')).toHaveLength(6);
  // `hidden` includes buttons on a side that is kept from screen readers, so a copy button for the
  // missing IBAN would be found too.
  const copies = screen.getAllByRole('button', {name: /^Copy/, hidden: true});
  expect(copies.map(button => button.getAttribute('aria-label'))).toEqual(['Copy Card', 'Copy Deposit']);
});
