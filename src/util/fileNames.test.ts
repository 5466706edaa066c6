import {toFileName} from './fileNames';

test.each([
  ['report', 'pdf', 'report.pdf'],
  ['گزارش ۱۴۰۵', 'pdf', 'گزارش ۱۴۰۵.pdf'],
  ['../../other/app', 'sh/../x', 'otherapp.sh..x'],
  ['..', '', 'file'],
  [null, undefined, 'file'],
  ['.hidden\n', 'txt', 'hidden.txt'],
])('a file called %j with the ending %j is saved as %s', (name, extension, saved) => {
  expect(toFileName(name, extension)).toBe(saved);
});
