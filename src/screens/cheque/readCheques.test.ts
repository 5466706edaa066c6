/*
 * Checks that a bad value costs only itself, or its whole entry where the value is required.
 */
import {readBooks, readSheets, readSizes, readTransferredSheets} from './readCheques';

test('what the bank sends wrong takes nothing else with it', () => {
  // "soon" costs just the date, and the text "25" becomes a number. The other book has no serial
  // number and is dropped.
  const book = {serialNumber: '774980', sheetsCount: '25', issueDate: 'soon', unUsedSheets: 3};
  expect(readBooks([{sheetsCount: 10}, book])).toMatchObject([
    {serialNumber: '774980', sheetsCount: 25, unUsedSheets: 3, passedSheets: 0},
  ]);
  expect(readSheets([{status: 'USED'}, {serialNumber: 7, status: 'USED', amount: 'much'}])).toEqual([
    {serialNumber: 7, status: 'USED', currency: ''},
  ]);
  expect(readTransferredSheets([{serialNumber: '7', amount: 5, status: 'CASH'}, {amount: 5}])).toHaveLength(
    1,
  );
  expect(readSizes([10, 'few', 0, 2.5, '25'])).toEqual([10, 25]);
  expect(readSheets(undefined)).toEqual([]);
});
