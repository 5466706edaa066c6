/*
 * Checks BillList against a mocked bank: which bills are listed, in what order, and what the bank
 * is asked while other answers are pending. Each test starts logged in, with the bills 3, 2 and 1
 * from the top. By default the mocked inquiry answers with the bill's id as its amount, so a sum
 * tells which bills are in it. Where calls overlap, a test holds an answer back and releases it by
 * hand. The last cases concern readBarcode alone.
 */
import {Services} from '../../../server/Services';
import {SessionManager} from '../../../server/SessionManager';
import {readBarcode} from './barcode';
import {BillList, isPayable, totalOf, type BillNumbers} from './BillList';

const ids = ({billId}: BillNumbers) => billId;
const bill = (billId: number): BillNumbers => ({billId, payId: 10 * billId});

const known = (amount: number) =>
  ({data: {title: 'Water', type: 'WATER', currency: 'IRR', amount, isPaid: false}}) as never;

let list: BillList;
const preview = jest.spyOn(Services, 'billPreview');
const constraints = jest.spyOn(Services, 'getBillConstraints');

beforeEach(async () => {
  jest.spyOn(SessionManager, 'isLogin').mockReturnValue(true);
  // The reset also drops answers that were queued for one call, so none is left over for the next
  // test.
  preview.mockReset().mockImplementation(({billId}) => Promise.resolve(known(Number(billId))));
  constraints.mockReset().mockResolvedValue({data: {}} as never);
  list = new BillList();
  // One after the other, as the order of the list and the total of the last inquiry depend on it.
  for (const billId of [1, 2, 3]) await list.add(bill(billId));
  preview.mockClear();
});

test('a bill that is entered again comes to the top, and nobody asks the bank', async () => {
  await list.scan(bill(1));
  expect(list.state.bills.map(ids)).toEqual([1, 3, 2]);
  expect(preview).not.toHaveBeenCalled();
});

test('a bill that is scanned while its typed numbers are asked for is listed once', async () => {
  // Not awaited, so bill 4 isn't listed yet when the scan comes. The scan lists it at once, and
  // the typed one's answer then updates that entry. The sum 4 + 3 + 2 + 1 = 10 shows that it
  // counts once.
  const typed = list.add(bill(4));
  await list.scan(bill(4));
  await typed;
  expect(list.state.bills.map(ids)).toEqual([4, 3, 2, 1]);
  expect(totalOf(list.state.bills)).toBe(10);
});

test('a deleted bill goes alone, whatever comes to the top meanwhile, and however often it is pressed', async () => {
  // The promise's executor runs at once and puts the real resolver here; until it is called, the
  // removal waits for the bank.
  let answer = () => {};
  constraints.mockReturnValue(new Promise(resolve => (answer = () => resolve({data: {}} as never))));
  const removal = Promise.all([list.remove(bill(3)), list.remove(bill(3))]);
  await list.scan(bill(1));
  answer();
  await removal;
  // One call for two presses. Its 3 is the sum of the bills 1 and 2, as a leaving bill isn't
  // payable; it isn't the id of the deleted one.
  expect(constraints.mock.calls).toEqual([[3]]);
  expect(list.state.bills.map(ids)).toEqual([1, 2]);
});

test.each(['succeeds', 'fails'])(
  'a bill that is entered again while it is deleted stays, also if the deletion %s',
  async outcome => {
    let answer = () => {};
    constraints.mockReturnValue(
      new Promise((resolve, reject) => {
        answer = () => (outcome === 'fails' ? reject(new Error('refused')) : resolve({data: {}} as never));
      }),
    );
    const removal = list.remove(bill(2));
    // Clears isLeaving without a new inquiry. After its wait the removal looks at that flag again,
    // so it neither takes the bill out nor marks it as failed.
    await list.add(bill(2));
    answer();
    await removal;
    expect(list.state.bills.filter(isPayable).map(ids)).toEqual([2, 3, 1]);
  },
);

test('a bill that the bank refuses while it is deleted goes all the same', async () => {
  let refuse = () => {};
  preview.mockReturnValueOnce(new Promise((_, reject) => (refuse = () => reject(new Error('refused')))));
  let answer = () => {};
  constraints.mockReturnValue(new Promise(resolve => (answer = () => resolve({data: {}} as never))));
  const scanned = list.scan(bill(4));
  const removal = list.remove(bill(4));
  // The refusal sets loading and errorMessage but leaves isLeaving alone, so the removal still
  // takes the bill out.
  refuse();
  await scanned;
  answer();
  await removal;
  expect(list.state.bills.map(ids)).toEqual([3, 2, 1]);
});

test('a bill that has failed is asked for again also while it is deleted', async () => {
  preview.mockRejectedValueOnce(new Error('refused'));
  await list.scan(bill(4));
  let answer = () => {};
  constraints.mockReturnValue(new Promise(resolve => (answer = () => resolve({data: {}} as never))));
  const removal = list.remove(bill(4));
  // The check for a repeat looks past isLeaving and sees the error, so the bank is asked anew. The
  // good answer then clears both the error and the leaving.
  await list.add(bill(4));
  answer();
  await removal;
  expect(list.state.bills.filter(isPayable).map(ids)).toEqual([4, 3, 2, 1]);
});

test('what the bank demands is known from the bills; only after two at once it is asked for', async () => {
  const demand = (name: string) => ({data: {constraints: [name]}}) as never;
  // The inquiry for bill 3 was sent with 1 + 2 = 3 as the other bills and brought 3 more, so the
  // demands for 6 are known already.
  expect(await list.demandsFor(6)).toEqual({constraints: []});
  expect(constraints).not.toHaveBeenCalled();
  constraints.mockResolvedValue(demand('ticket'));
  // Both inquiries start from 6, as neither new bill is payable yet. They leave demands for 10 or
  // 11, while the list comes to 15, so the bank must be asked.
  await Promise.all([list.scan(bill(4)), list.scan(bill(5))]);
  expect(await list.demandsFor(totalOf(list.state.bills))).toEqual({constraints: ['ticket']});
  expect(constraints.mock.calls).toEqual([[15]]);
});

test('a bill that the bank refuses, or whose deletion fails, says why and is never paid', async () => {
  preview.mockRejectedValue(new Error('refused'));
  constraints.mockRejectedValue(new Error('refused'));
  await list.scan(bill(4));
  await list.remove(bill(1));
  expect(list.state.bills.filter(isPayable).map(ids)).toEqual([3, 2]);
  expect(list.state.bills.every(entry => isPayable(entry) || entry.errorMessage)).toBe(true);
});

test('a bill that failed is asked for again where it stands, also when it is typed', async () => {
  // Both are arrow functions held in fields, so they keep their list when called on their own.
  for (const again of [list.scan, list.add]) {
    preview.mockRejectedValueOnce(new Error('offline'));
    await list.scan(bill(4));
    await list.scan(bill(5));
    expect(list.state.bills.filter(isPayable).map(ids)).not.toContain(4);
    await again(bill(4));
    expect(list.state.bills.filter(isPayable).map(ids)).toEqual([5, 4, 3, 2, 1]);
    // Both bills go, so that the second round starts from the same three.
    await list.remove(bill(4));
    await list.remove(bill(5));
  }
});

test('a bill that was paid before adds nothing to the sum, and may lack its amount; no other can do without', async () => {
  const answer = (isPaid: boolean, amount?: number) => ({data: {title: 'Water', isPaid, amount}}) as never;
  preview.mockResolvedValueOnce(answer(true, 7)).mockResolvedValueOnce(answer(true));
  preview.mockResolvedValueOnce(answer(false));
  const total = totalOf(list.state.bills);
  await list.add(bill(4));
  await list.add(bill(5));
  // Typed bills let the error through to the caller and are listed only after a good answer, so 6
  // doesn't appear.
  await expect(list.add(bill(6))).rejects.toThrow();
  expect(list.state.bills.map(ids)).toEqual([5, 4, 3, 2, 1]);
  expect(totalOf(list.state.bills)).toBe(total);
});

// The first 13 digits are the bill id and the other 13 the pay id, each without its leading zeros.
// Refused are 25 digits, a space after 26, and a dot among 26 characters.
it.each([
  ['07310045021290000082050197', {billId: 731004502129, payId: 82050197}],
  ['1234567890123456789012345', undefined],
  ['12345678901234567890123456 ', undefined],
  ['1234567890123.456789012345', undefined],
])('the barcode "%s"', (code, numbers) => expect(readBarcode(code)).toEqual(numbers));
