/*
 * Drives the grid with mouse events and fake time, and checks drags by the calls that its
 * callbacks receive. A press must outlast the 100 ms long press and the growing of the item before
 * it is held, hence the generous waits. The mocks are shared, so they are cleared before each
 * test.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {Text} from 'react-native';
import {DragSortableView} from './DragSortableView';

const onDragStart = jest.fn();
const onDragEnd = jest.fn();
const onDataChange = jest.fn();

const grid = (items: readonly string[], inView?: {top: number; bottom: number}) => (
  <DragSortableView
    dataSource={items}
    renderItem={item => <Text>{item}</Text>}
    keyExtractor={item => item}
    childrenWidth={100}
    childrenHeight={100}
    parentWidth={400}
    longPress={100}
    inView={inView}
    {...{onDragStart, onDragEnd, onDataChange}}
  />
);

const wait = (time: number) => act(() => void jest.advanceTimersByTime(time));
const press = (name: string) => fireEvent.mouseDown(screen.getByText(name), {button: 0, buttons: 1});
const release = (name: string) => fireEvent.mouseUp(screen.getByText(name), {button: 0});

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('another list ends the drag, and the order stays as it came', () => {
  const {rerender} = render(grid(['a', 'b', 'c']));
  press('b');
  wait(400);
  expect(onDragStart).toHaveBeenCalledWith(1);
  // The new array brings new cells, which ends the drag where it began. The missing third argument
  // says that nothing was dropped.
  rerender(grid(['c']));
  expect(onDragEnd.mock.calls).toEqual([[1, 1]]);
  release('c');
  wait(1000);
  expect(onDragEnd).toHaveBeenCalledTimes(1);
  expect(onDataChange).not.toHaveBeenCalled();
});

test('a tap just before does not drop what is held after it', () => {
  render(grid(['a', 'b', 'c']));
  press('a');
  release('a');
  wait(50);
  // This press must stop the 220 ms timer of the tap. Otherwise it would fire 170 ms from now,
  // with the item already lifted, and drop it under the finger.
  press('a');
  wait(1000);
  expect(onDragStart).toHaveBeenCalledTimes(1);
  expect(onDragEnd).not.toHaveBeenCalled();
  release('a');
  wait(1000);
  expect(onDragEnd.mock.calls).toEqual([[0, 0, 'a']]);
});

test('when the grid goes, nobody waits for the end of the drag', () => {
  const {unmount} = render(grid(['a', 'b', 'c']));
  press('b');
  wait(400);
  unmount();
  expect(onDragEnd.mock.calls).toEqual([[1, 1]]);
});

test('only what is in view is drawn, and what the finger holds', () => {
  const items = Array.from({length: 400}, (_, place) => `item ${place}`);
  const {rerender} = render(grid(items, {top: 0, bottom: 200}));
  const drawn = () => screen.getAllByText(/item/).map(({textContent}) => textContent);
  // Four columns of 100 fit into 400, and the rows at 0 and 100 lie above 200: eight items.
  expect(drawn()).toEqual(items.slice(0, 8));
  press('item 1');
  wait(400);
  // Passes the same array, since another would end the drag. The row at 5000 is number 50, so it
  // starts with item 200.
  rerender(grid(items, {top: 5000, bottom: 5100}));
  expect(drawn()).toEqual(['item 1', ...items.slice(200, 204)]);
});
