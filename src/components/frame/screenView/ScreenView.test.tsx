/*
 * Exercises the whole frame through what a customer can find: buttons by their accessible name,
 * the text field and the heading. Each test starts with fake timers and a fresh store whose
 * current screen is nothing but a mocked `onBackPress`. The tests cover actions that change
 * without a redraw, the way back for each manner of opening, and the search, which is driven
 * through the ref of the frame.
 */
import {act, fireEvent, render as renderAlone, screen} from '@testing-library/react';
import {createRef, type ReactNode} from 'react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {OpenedWith} from '../../../platform/navigation';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import type {CurrentScreen} from '../../../store/CurrentScreen';
import {GlobalStore} from '../../../store/GlobalStore';
import type {ScreenViewProps} from './props';
import {ScreenView} from './ScreenView';

const Phone = ({children}: {children: ReactNode}) => (
  <SafeAreaInsetsContext value={{top: 0, bottom: 0, left: 0, right: 0}}>{children}</SafeAreaInsetsContext>
);
/**
 * The wrapper stays in place for `rerender` too, so a second drawing keeps the same insets.
 */
const render = (frame: ReactNode) => renderAlone(frame, {wrapper: Phone});

const onBackPress = jest.fn();
const press = (name: string) => fireEvent.click(screen.getByRole('button', {name}));

beforeEach(() => {
  jest.useFakeTimers();
  onBackPress.mockClear();
  GlobalStore.reset();
  // The locale decides the labels looked up below, such as 'Back' and 'Close'. The default way
  // back ends in the mock, hence the cast of an object with a single method.
  GlobalStore.multiSet([
    {key: KEYS.CURRENT_LOCALE, value: 'en_us'},
    {key: KEYS.SCREEN_SCOPE, value: {onBackPress} as unknown as CurrentScreen},
  ]);
});

afterEach(() => jest.useRealTimers());

it('runs the action given last, though nothing is drawn anew for it', async () => {
  const presses: string[] = [];
  const draw = (round: string) => {
    const onPress = () => presses.push(round);
    // One entry serves three bars, each of which takes its button's name from another field: the
    // footer from `text`, the top bar from `tooltip`, the toolbar from `accessibilityLabel`.
    const entry = {icon: 'E001', text: 'Pay', tooltip: 'Search', accessibilityLabel: 'Sort', onPress};
    return <ScreenView footerButtons={[entry]} topBarActionButtons={[entry]} topToolbarButtons={[entry]} />;
  };
  const {rerender} = render(draw('first'));
  // Both rounds differ only in `onPress`, which the comparison of the props ignores. A button that
  // had kept its first handler would push 'first'.
  rerender(draw('last'));
  act(() => jest.runAllTimers());
  for (const name of ['Pay', 'Search', 'Sort']) press(name);
  await act(() => jest.runAllTimersAsync());
  expect(presses).toEqual(['last', 'last', 'last']);
});

describe('the way back', () => {
  // Not cleared between tests, which is fine while a single row of the table uses it.
  const own = jest.fn();
  it.each([
    ['is that of the screen', {}, 'Back', onBackPress],
    ['may be taken over by who opened it', {customBackButtonBehavior: own}, 'Back', own],
    ['closes a screen that slid up', {isModal: true}, 'Close', onBackPress],
  ])('%s', (_, properties, name, action) => {
    render(
      <OpenedWith value={{title: 'Cards', ...properties}}>
        <ScreenView />
      </OpenedWith>,
    );
    press(name);
    expect(action).toHaveBeenCalledTimes(1);
    expect(screen.getByRole('heading', {name: 'Cards'})).toBeTruthy();
  });
});

describe('the search', () => {
  const open = async (props: ScreenViewProps<{name: string}>) => {
    const frame = createRef<ScreenView<{name: string}>>();
    render(<ScreenView ref={frame} hasSearchView {...props} />);
    act(() => frame.current?.showSearchView());
    // Gives the opening of the search time to pass before a test types.
    await act(() => jest.advanceTimersByTimeAsync(1000));
    return frame.current!;
  };
  const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), {target: {value}});

  it('lists what matches, also of records that come later', async () => {
    const searchListRenderItem = ({name}: {name: string}) => <>{name}</>;
    const frame = await open({searchList: [{name: 'Sara'}, {name: 'Reza'}], searchListRenderItem});
    type('Sa');
    expect([screen.queryByText('Sara'), screen.queryByText('Reza')]).toEqual([expect.anything(), null]);
    // 'Sa' is still in the field, so the new records have to be filtered by it without any typing.
    act(() => frame.setSearchList([{name: 'Reza'}, {name: 'Sam'}]));
    expect([screen.queryByText('Reza'), screen.queryByText('Sam')]).toEqual([null, expect.anything()]);
  });

  it('is empty when a chip has been chosen, and says so once', async () => {
    const onHintPress = jest.fn();
    const searchHints = [
      {name: 'all', title: 'All', active: true},
      {name: 'credit', title: 'Credit', active: false},
    ];
    await open({searchHints, onHintPress});
    type('123');
    // 'All' is active already and 'Credit' is by its second press, so of three presses one is
    // reported.
    press('All');
    press('Credit');
    press('Credit');
    expect(onHintPress.mock.calls).toEqual([['credit']]);
    expect(screen.getByRole('textbox')).toHaveProperty('value', '');
  });
});
