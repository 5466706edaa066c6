import {waitFor} from '@testing-library/dom';

/** The same button, as soon as it takes presses. */
export const onceSeen = (button: HTMLElement): Promise<HTMLElement> =>
  waitFor(() => {
    if (button.closest('[aria-disabled="true"]')) throw new Error('It takes no press yet.');
    return button;
  });
