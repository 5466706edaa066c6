/*
 * Drives the navigation through its public entry: calls on `Navigation` change the state, a
 * rendered `NavigationRoot` draws it, and the tests read the headings in the DOM, the names in the
 * stack and a log of listener events. Each test starts with A as the root screen and an empty log.
 * The navigation state belongs to a module and isn't created anew for a test, so the setup
 * replaces the root.
 */
import {act, cleanup, fireEvent, render, screen} from '@testing-library/react';
import {Profiler, useEffect} from 'react';
import {Text, View} from 'react-native';
import {Navigation, NavigationRoot, type HostedProps} from './';

const events: string[] = [];

/**
 * The name is closed over, so the heading and the log tell which screen it is, whatever id it was
 * given.
 */
const createScreen = (name: string) =>
  function Screen({componentId}: HostedProps) {
    useEffect(() => {
      Navigation.setScreenListener(componentId, {
        onAppear: () => events.push(`${name} appears`),
        onDisappear: () => events.push(`${name} disappears`),
        onRemove: cause => events.push(`${name} removed by ${cause}`),
      });
    }, [componentId]);
    return <Text role="heading">{name}</Text>;
  };

/** What a screen reader finds. */
const inReach = () => screen.queryAllByRole('heading').map(heading => heading.textContent);
/**
 * With `hidden` the query also finds headings outside the accessibility tree. What is listed here
 * but not by `inReach` is covered yet still alive.
 */
const mounted = () => screen.queryAllByRole('heading', {hidden: true}).map(heading => heading.textContent);
const names = () => Navigation.stack().map(({name}) => name);
/**
 * Resolves to true once the screen has moved in, and to false if it was dropped.
 */
const push = (name: string, from?: string) => act(() => Navigation.push({name}, from));

beforeEach(async () => {
  for (const name of ['A', 'B', 'C', 'D']) {
    Navigation.registerScreen(name, () => Promise.resolve(createScreen(name)));
  }
  render(<NavigationRoot backgroundColor="white" />);
  await act(() => Navigation.setRoot({screen: {name: 'A'}}));
  // Drops what the setup has logged. The array is emptied in place because the listeners push to
  // this same one.
  events.length = 0;
});

afterEach(cleanup);

test('a pushed screen covers the one below, which stays mounted and comes back', async () => {
  expect(await push('B')).toBe(true);
  expect([inReach(), mounted()]).toEqual([['B'], ['A', 'B']]);
  await act(() => Navigation.pop());
  expect([inReach(), mounted()]).toEqual([['A'], ['A']]);
  // The view changes as soon as the stack is cut, but the removal is reported when B unmounts
  // after its way out, hence last.
  expect(events).toEqual(['A disappears', 'B appears', 'B disappears', 'A appears', 'B removed by pop']);
});

test('whoever has something to say waits for the sheet above, but not for another screen', async () => {
  const id = Navigation.stack()[0]!.id;
  const sheet = await act(() => Navigation.showOverlay({name: 'B', modal: true}));
  const said = jest.fn();
  const first = Navigation.uncovered(id).then(said);
  // Gives pending promises a turn; without it, an answer that comes too early could go unnoticed.
  await act(() => Promise.resolve());
  expect(said).not.toHaveBeenCalled();
  await act(() => Navigation.dismissOverlay(sheet));
  await first;
  expect(said).toHaveBeenCalledWith(true);

  const next = await act(() => Navigation.showOverlay({name: 'B', modal: true}));
  const second = Navigation.uncovered(id);
  await push('C');
  // C is now last in the stack, which ends the wait with false although the sheet is still open.
  expect(await second).toBe(false);
  // `setRoot` keeps the overlays, so the test removes its own.
  await act(() => Navigation.dismissOverlay(next));
});

test('what lies below is not drawn again when a screen or an overlay comes and goes', async () => {
  const onRender = jest.fn();
  const Below = () => (
    <Profiler id="below" onRender={onRender}>
      <View />
    </Profiler>
  );
  Navigation.registerScreen('below', () => Promise.resolve(Below));
  await push('below');
  // Forgets the renders of its own opening. From here on, a commit inside the profiler would count
  // as a needless one.
  onRender.mockClear();
  await push('B');
  await act(() => Navigation.pop());
  await act(async () => Navigation.dismissOverlay(await Navigation.showOverlay({name: 'C', modal: true})));
  expect(onRender).not.toHaveBeenCalled();
});

test('going back to a screen or to the first removes all above it', async () => {
  for (const name of ['B', 'C', 'D']) await push(name);
  // B has index 1 in a stack that includes the root, which is also the number of pushed screens to
  // keep: C and D go.
  await act(() => Navigation.popTo(Navigation.stack()[1]!.id));
  expect([names(), mounted()]).toEqual([
    ['A', 'B'],
    ['A', 'B'],
  ]);
  await act(() => Navigation.popToRoot());
  // With nothing pushed, this resolves at once and leaves the root.
  await act(() => Navigation.pop());
  expect([names(), mounted()]).toEqual([['A'], ['A']]);
});

test('a new root replaces everything, also what was about to open', async () => {
  await push('B');
  let arrive = () => {};
  Navigation.registerScreen(
    'late',
    () => new Promise(resolve => (arrive = () => resolve(createScreen('late')))),
  );
  // Not awaited, since it can't finish before `arrive` is called.
  const late = Navigation.push({name: 'late'});
  expect(await act(() => Navigation.setRoot({screen: {name: 'C'}}))).toBe(true);
  arrive();
  // `setRoot` has raised `movements` during the load, so the push discards its scene.
  expect(await act(() => late)).toBe(false);
  expect(mounted()).toEqual(['C']);
  // B wasn't popped but left out of the new state, so the cause is a reset.
  expect(events).toContain('B removed by reset');
});

test('a screen that has gone neither opens nor closes another', async () => {
  await push('B');
  const gone = Navigation.stack()[1]!.id;
  await act(() => Navigation.pop());
  await push('C');
  // B is no longer in the stack, so a pop in its name does nothing and C stays.
  await act(() => Navigation.pop(gone));
  expect(await push('D', gone)).toBe(false);
  expect(names()).toEqual(['A', 'C']);
});

test('nothing that happens behind a guard takes it away', async () => {
  await push('B');
  const behind = Navigation.stack()[1]!.id;
  expect(await act(() => Navigation.showGuard({name: 'C'}))).toBe(true);
  expect(inReach()).toEqual(['C']);
  await push('D', behind);
  await act(() => Navigation.pop(behind));
  await act(() => Navigation.popToRoot());
  // Without `keepsGuard` the new root would send the guard on its way out.
  await act(() => Navigation.setRoot({screen: {name: 'D'}}, {keepsGuard: true}));
  expect([names(), inReach()]).toEqual([['D'], ['C']]);
  await act(() => Navigation.dismissGuard());
  expect(inReach()).toEqual(['D']);
  // `dismissGuard` marks the guard as popped before it leaves, which decides the cause.
  expect(events).toContain('C removed by pop');
});

test('a guard that comes after everything was replaced stays away', async () => {
  let arrive = () => {};
  Navigation.registerScreen(
    'late',
    () => new Promise(resolve => (arrive = () => resolve(createScreen('late')))),
  );
  const late = Navigation.showGuard({name: 'late'});
  // This alone wouldn't turn the guard away: a push raises `movements`, whereas a guard compares
  // `dismissals`, which the `setRoot` below raises.
  await push('B');
  await act(() => Navigation.setRoot({screen: {name: 'C'}}));
  arrive();
  expect(await act(() => late)).toBe(false);
  expect(inReach()).toEqual(['C']);
});

test('nothing is at rest between the press and the new screen', async () => {
  let inPlace: string[] = [];
  await act(async () => {
    const opening = Navigation.push({name: 'B'});
    // The push has already raised `awaited` before its first wait, so this can't resolve until B
    // is on top and settled.
    await Navigation.atRest();
    inPlace = names();
    await opening;
  });
  expect(inPlace).toEqual(['A', 'B']);
});

test('a screen whose code is missing leaves the stack as it was, and can be tried again', async () => {
  let offline = true;
  Navigation.registerScreen('remote', () =>
    offline ? Promise.reject(new Error('offline')) : Promise.resolve(createScreen('remote')),
  );
  await expect(Navigation.push({name: 'remote'})).rejects.toThrow('offline');
  // The base is loaded before the state is touched, so a failure leaves A in place.
  await expect(Navigation.setRoot({screen: {name: 'remote'}})).rejects.toThrow('offline');
  expect([names(), inReach()]).toEqual([['A'], ['A']]);
  offline = false;
  await push('remote');
  expect(inReach()).toEqual(['remote']);
});

test('a screen whose code never comes is given up, and can be opened when it has come', async () => {
  let arrive = () => {};
  Navigation.registerScreen(
    'late',
    () => new Promise(resolve => (arrive = () => resolve(createScreen('late')))),
  );
  jest.useFakeTimers();
  // The expectation is attached before the clock moves; otherwise the rejection would come while
  // nobody handles it.
  const late = expect(Navigation.push({name: 'late'})).rejects.toThrow();
  // 60 seconds are well past the limit of 15 for a load.
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  await late;
  jest.useRealTimers();
  // The code arrives after the push has given up. The next push has to use it, as a new promise
  // from the loader would stay unresolved.
  arrive();
  await push('late');
  expect(inReach()).toEqual(['late']);
});

test('only a modal overlay takes the screen out of reach', async () => {
  const notice = await act(() => Navigation.showOverlay({name: 'B', modal: false}));
  expect(inReach()).toEqual(['A', 'B']);
  const alert = await act(() => Navigation.showOverlay({name: 'C', modal: true}));
  // The modal overlay lies above the notice as well, so both A and B are out of reach.
  expect(inReach()).toEqual(['C']);
  await act(() => Navigation.dismissOverlay(alert));
  await act(() => Navigation.dismissOverlay(notice));
  expect(mounted()).toEqual(['A']);
});

test('the tabs are all there from the start and one is in reach', async () => {
  const picture = {uri: 'data:,'};
  const tab = (name: string) => ({
    tab: name,
    name,
    label: `to ${name}`,
    icon: picture,
    activeIcon: picture,
  });
  const look = {
    backgroundColor: 'white',
    fontFamily: 'serif',
    fontSize: 11,
    selectedFontSize: 10,
    color: 'gray',
    textColor: 'gray',
    selectedColor: 'green',
    dotColor: 'red',
  };
  await act(() =>
    Navigation.setRoot({tabs: {name: 'tabs', tabs: [tab('B'), tab('C')], selected: 'B', look}}),
  );
  expect([inReach(), mounted()]).toEqual([['B'], ['B', 'C']]);
  events.length = 0;
  // Selecting a tab loads nothing, so the result can be checked without waiting.
  fireEvent.click(screen.getByRole('tab', {name: 'to C'}));
  expect(inReach()).toEqual(['C']);
  expect(events).toEqual(['B disappears', 'C appears']);
  await push('D');
  expect(inReach()).toEqual(['D']);
  // The bar is covered along with the tabs, and this query skips what is hidden from a screen
  // reader.
  expect(screen.queryByRole('tab')).toBeNull();
});
