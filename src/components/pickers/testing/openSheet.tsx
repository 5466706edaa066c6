import {act, fireEvent, render, waitFor, within} from '@testing-library/react';
import type {ModalOptions, OpenModal} from '../../../core/overlays/modalOptions';
import {Navigation} from '../../../platform/navigation';

export const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 10)));

/** Opens a picker's sheet in a test and draws it as the host of overlays would, without the slide. */
export const openSheet = async (open: () => void) => {
  const showOverlay = jest.spyOn(Navigation, 'showOverlay').mockResolvedValue('');
  act(open);
  const options = showOverlay.mock.lastCall?.[0].passProps as ModalOptions;
  const sheet = {
    isClosing: () => false,
    updateInnerView: () => view.rerender(draw()),
    close: () => {
      view.unmount();
      options.onClose?.();
    },
  } as OpenModal;
  const draw = () => (
    <>
      {options.customHeader?.(sheet)}
      {options.innerView?.(sheet)}
    </>
  );
  const view = render(draw(), {container: document.body.appendChild(document.createElement('div'))});
  const drawn = within(view.container);
  act(() => options.onShow?.());
  await settle();
  // On a busy machine, the list takes longer.
  await waitFor(() => expect(drawn.queryByRole('progressbar')).toBeNull());
  fireEvent.click(drawn.getByLabelText('Search'));
  return {
    /** The ends of the numbers that are offered. */
    offered: () => drawn.queryAllByText(/\d{4}$/).map(({textContent}) => textContent?.slice(-4)),
    has: (text: string) => drawn.queryAllByText(text, {exact: false}).length > 0,
    press: (text: string | RegExp) => fireEvent.click(drawn.getByText(text)),
    search: (value: string) => fireEvent.change(drawn.getByLabelText('Search'), {target: {value}}),
  };
};
