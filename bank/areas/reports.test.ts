/** @jest-environment node */
import {connect, logIn, Services} from '../testing/connect';
import type {TransferReports} from '../../src/server/services/reports';
import {CURRENT} from '../data/customers/bamdad';
import {SALARY, SAVINGS} from '../data/customers/sara';

/**
 * The filter is spread last, so a test can replace the default page of 30 entries from the start.
 */
const ask = async <Path extends keyof TransferReports>(path: Path, filter: object = {}) =>
  (await Services.getTransferReport(path, {length: 30, offset: 0, ...filter})).data as TransferReports[Path];

// Expected counts come from the ledger rather than from fixed numbers, so the test keeps working
// when the sample history grows with the calendar.
test('each report tells what the accounts have paid, page by page', async () => {
  const bank = await connect();
  await logIn('sara');
  // Money that leaves a deposit has negative units, which keeps incoming movements with the same
  // title out.
  const paid = (depositNumber: string, title: string) =>
    bank.ledger
      .get(depositNumber)
      .movements.filter(({title: {en_us}, units}) => en_us === title && units < 0);

  // Asks for the second page. The checks need between 31 and 60 transfers: fewer would leave the
  // page empty, more would overfill it.
  const rent = await ask('report/transfer/ach', {offset: 30});
  expect(rent.totalRecordCount).toBe(paid(SALARY, 'ACH transfer').length);
  expect(rent.listDetails).toHaveLength(rent.totalRecordCount - 30);
  expect(rent.listDetails[0]).toMatchObject({destinationIbanOwnerName: 'Ali Amini', state: 'TRANSFERRED'});

  const [savings] = (await ask('report/transfer/continuous/transferList')).listDetails;
  expect(savings).toMatchObject({sourceDepositNumber: SALARY});
  // The length is large enough to fetch all executions at once, so that their number can be
  // compared with the count in the order list.
  const executions = await ask('report/transfer/continuous/transferDetails', {
    length: 1000,
    serial: savings!.serial,
  });
  expect(executions.listDetails).toHaveLength(savings!.transactionCount!);
  expect(executions.listDetails[0]).toMatchObject({destinationDepositNumber: SAVINGS});

  // The other direction: standing orders that pay into the caller's deposit, here from the other
  // customer's account.
  const salaries = await ask('report/transfer/continuous/destinationTransferList', {
    destinationDepositNumber: SALARY,
  });
  expect(salaries.listDetails[0]).toMatchObject({sourceDeposit: CURRENT});

  const {pan} = bank.customers.find('sara')!.cards[0]!;
  const period = {fromDate: Date.now() - 30 * 86_400_000, toDate: Date.now()};
  const shopping = await ask('card/detailTransactionList', {pan, ...period});
  const purchases = paid(SALARY, 'Purchase').filter(({date}) => date >= period.fromDate);
  expect(shopping.totalRecordCount).toBe(purchases.length);
  // Entries within a page run from old to new, so the last one must be the latest purchase in the
  // ledger.
  expect(shopping.detailTransactionList.at(-1)?.transactionDate).toBe(purchases.at(-1)?.date);

  const bills = await ask('report/transfer/card/payments', {depositNumber: SALARY});
  expect(bills.listDetails[0]).toMatchObject({billType: 'ELECTRICITY'});
  // The same electricity bills, found by institution and payment id instead of by deposit, so both
  // totals must agree.
  const byId = await ask('report/transfer/institution/statement', {
    institutionId: 'ELECTRICITY',
    paymentId: '3480215',
  });
  expect(byId.totalRecordCount).toBe(bills.totalRecordCount);

  await logIn('bamdad');
  // The bank is named by two digits, as in the bank list of the report.
  const rtgs = (bankCode: string) => ask('report/transfer/rtgs', {bank: {code: bankCode}});
  expect((await rtgs('17')).totalRecordCount).toBe(
    paid(CURRENT, 'Salary payment').filter(({description}) => description.en_us.includes('staff')).length,
  );
  // No transfer went to this bank, which shows that the filter really excludes something.
  expect((await rtgs('12')).listDetails).toEqual([]);
});
