/*
 * Renders the card payment for two card numbers and expects the sheet's header in the primary
 * colour both times, so that its white title stands out.
 */
import {act, render, screen} from '@testing-library/react';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {CustomerColors} from '../../theme/CustomerColors';
import {AccessibilityLabels} from '../../util/AccessibilityLabels';
import {CardPayment} from './CardPayment';

test.each([
  ['is known by its code alone', '6273810000000000'],
  ['is not known', '9999990000000000'],
])('the white header of a card whose bank %s can be read', async (_, pan) => {
  render(
    <CardPayment
      card={{pan}}
      payment={{amount: 5, transactionType: undefined, paymentDraft: {}}}
      pay={jest.fn()}
      sheet={{} as OpenModal}
    />,
  );
  // Lets promises that are already pending settle within act, before the header is looked at.
  await act(() => new Promise(resolve => setTimeout(resolve)));
  const header = screen
    .getByLabelText(AccessibilityLabels.MODAL_CLOSE_BUTTON)
    .closest<HTMLElement>('[style*=background]');
  // The colour goes through a style of its own, because the DOM may rewrite its notation; both
  // sides are then written alike.
  const expected = document.createElement('div');
  expected.style.backgroundColor = CustomerColors.primary;
  expect(header?.style.backgroundColor).toBe(expected.style.backgroundColor);
});
