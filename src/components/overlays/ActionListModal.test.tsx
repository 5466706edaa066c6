import {act, fireEvent, render, screen} from '@testing-library/react';
import {createRef} from 'react';
import {showModal} from '../../core/overlays/show';
import {Navigation, NavigationRoot} from '../../platform/navigation';
import {ActionListModal} from './ActionListModal';
import {Modal} from './Modal';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

it('runs the action that was pressed, once, while the sheet leaves; not if something else opens then', async () => {
  jest.useFakeTimers();
  Navigation.registerScreen('kolva-mobileApp.Modal', () => Promise.resolve(Modal));
  const list = createRef<ActionListModal>();
  const onPress = jest.fn(() => list.current?.hide());
  const actionList = [
    {text: 'Add', onPress},
    {text: 'Current', onPress, active: true},
    {text: 'Forbidden', onPress, disabled: true},
  ];
  render(<ActionListModal ref={list} actionList={actionList} />);
  render(<NavigationRoot backgroundColor="white" />);
  list.current?.hide();
  list.current?.show();
  await pass(1000);

  fireEvent.click(screen.getByText('Current'));
  fireEvent.click(screen.getByText('Forbidden'));
  await pass(1000);
  expect(onPress).not.toHaveBeenCalled();

  fireEvent.click(screen.getByText('Add'));
  fireEvent.click(screen.getByText('Add'));
  await pass(140);
  expect(onPress).not.toHaveBeenCalled();
  await pass(1000);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Add')).toBeNull();

  // Such as the lock of whoever leaves the app just then.
  list.current?.show();
  await pass(1000);
  fireEvent.click(screen.getByText('Add'));
  showModal({innerView: () => null});
  await pass(1000);
  expect(onPress).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
