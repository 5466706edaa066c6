/*
 * Checks that a bank's answer about one deposit isn't used once another is in view. The loader of
 * previews is mocked and its answers are held back, so that a test can change the source while a
 * request is still open.
 */
import {act, renderHook} from '@testing-library/react';
import {pressOnce} from '../../../core/pressOnce';
import {TransferUtils, type PreviewedTransfer} from '../../../domain/transfers/TransferUtils';
import {useCommission} from './useCommission';
import {usePreview} from './usePreview';

const previewed = {currency: 'IRR', commissionInfo: {amount: 5000, currency: 'IRR'}};
const from = (source: string) => ({source, destination: '3', amount: '10'});

/** Holds back the answer to each preview until the test sends it. */
const holdPreviews = () => {
  // Oldest first: each call of the returned function answers the request that has waited longest,
  // and does nothing if none waits.
  const answers: ((preview: PreviewedTransfer) => void)[] = [];
  jest
    .spyOn(TransferUtils, 'loadTransferPreview')
    .mockImplementation(() => new Promise(resolve => answers.push(resolve)));
  return () =>
    act(() => {
      answers.shift()?.(previewed);
      return Promise.resolve();
    });
};

const renderPreview = (onPreview = jest.fn()) =>
  renderHook(
    source => usePreview({...from(source), transferType: 'depositToDeposit', currency: 'IRR'}, onPreview),
    {initialProps: '1'},
  );

test.each([
  ['opens the payment', '1', 1],
  ['of a deposit that was swiped away opens nothing', '2', 0],
])('a preview %s', async (_, then, opened) => {
  const answer = holdPreviews();
  const onPreview = jest.fn();
  const {result, rerender} = renderPreview(onPreview);
  // Not awaited, because the promise can't end before the answer is released below.
  act(() => void result.current.ask());
  // Rendering with '1' again leaves the effect's dependencies equal, so the preview still counts;
  // '2' runs the cleanup, which forgets it.
  rerender(then);
  await answer();
  expect(onPreview).toHaveBeenCalledTimes(opened);
});

test('whoever turns to another deposit can go on at once, though the bank is still silent about the first', async () => {
  const answer = holdPreviews();
  const onPreview = jest.fn();
  const {result, rerender} = renderPreview(onPreview);
  const press = pressOnce(() => result.current.ask());
  act(() => void press());
  rerender('2');
  await act(() => Promise.resolve());
  act(() => void press());
  // The first answer belongs to deposit 1 and must be dropped; the second belongs to deposit 2.
  await answer();
  await answer();
  expect(onPreview).toHaveBeenCalledTimes(1);
  expect(onPreview).toHaveBeenCalledWith(expect.objectContaining({source: '2'}), previewed);
});

test('the fee is that of the deposit in view', async () => {
  const answer = holdPreviews();
  const {result, rerender} = renderHook(source => useCommission(from(source)), {initialProps: '1'});
  await answer();
  expect(result.current?.amount).toBe(5000);
  rerender('2');
  // Nothing has been answered for deposit 2 yet, and the 5000 of deposit 1 must not stand in for
  // it.
  expect(result.current).toBeUndefined();
});
