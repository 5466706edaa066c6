/*
 * Checks the way from typed text to a stored account and back, and which numbers are refused. Each
 * valid account must survive the round trip unchanged.
 */
import type {ContactInfoType} from '../../server/services/contacts';
import {GlobalStore} from '../../store/GlobalStore';
import {getValueFault, NOTHING_TYPED, toInfo, toTyped} from './bankInfo';

// Columns: the kind, what is typed, the value made of it, and the fault. The IBAN with a dot has
// 24 characters, as many as the valid one, so length alone does not decide.
test.each<[ContactInfoType, string, string, string | undefined]>([
  ['CARD', '6037991234567893', '6037991234567893', undefined],
  ['CARD', '603799123456789', '603799123456789', 'contact.invalidValue'],
  ['IBAN', '۲۰۰۱۷۰۰۰۰۰۰۰۰۰۰۱۲۳۴۵۶۷۸۹', 'IR200170000000000123456789', undefined],
  ['IBAN', '1234567890123456789012.5', 'IR1234567890123456789012.5', 'contact.invalidValue'],
  ['IBAN', '', '', 'contact.invalidValue'],
  ['DEPOSIT', '0104-310-9100369-1', '0104-310-9100369-1', undefined],
  ['DEPOSIT', '0104--9100369-1', '0104--9100369-1', 'transfer.validation.depositIsNotValid'],
  ['LOAN', '7', '7', undefined],
  ['LOAN', '', '', 'contact.invalidValue'],
])('%s %s', (kind, typed, value, fault) => {
  GlobalStore.set({key: 'depositPattern', value: '####-###-#######-#'});
  // The computed key must come after the spread, or the undefined entry of NOTHING_TYPED would
  // replace the typed number.
  const info = toInfo({...NOTHING_TYPED, kind, title: ' Rent ', [kind]: typed});
  expect(info).toEqual({contactInfoType: kind, title: 'Rent', value});
  expect(getValueFault(info)).toBe(fault);
  if (!fault) expect(toInfo(toTyped(info))).toEqual(info);
});

// Values with spaces, dashes or Persian digits come back plain; a deposit gets its dashes from the
// pattern that is set in the test above.
test.each<[ContactInfoType, string, string]>([
  ['IBAN', 'IR20 0170 0000 0000 0123 4567 ۸۹', 'IR200170000000000123456789'],
  ['CARD', '۶۰۳۷-9912 3456 7893', '6037991234567893'],
  ['DEPOSIT', '010431091003691', '0104-310-9100369-1'],
])('a %s that the bank keeps as "%s" can be changed', (contactInfoType, value, plain) => {
  const info = toInfo(toTyped({contactInfoType, title: 'Rent', value}));
  expect([info.value, getValueFault(info)]).toEqual([plain, undefined]);
});
