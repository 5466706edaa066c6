import type {Bank} from './Bank';
import type {Customer, Deposit} from './Customer';
import type {Branch} from './data/branches';
import {productsOf} from './data/products';
import {words} from './words';

/** What customers can open by themselves. */
export const DEPOSIT_KINDS = {
  SHORT_ACCOUNT: {type: '201', title: words('سپرده کوتاه‌مدت عادی', 'Short-term deposit')},
  PASANDAZ: {type: '310', title: words('قرض‌الحسنه پس‌انداز', 'Savings deposit')},
};
export type DepositKind = keyof typeof DEPOSIT_KINDS;

/** The caller opens its account in the ledger and adds it to the customer's deposits. */
export const newDeposit = (
  {codes}: Bank,
  {cif, deposits}: Customer,
  groupType: DepositKind,
  {code, name}: Branch,
): Deposit => {
  const {type, title} = DEPOSIT_KINDS[groupType];
  const start = `${code.padStart(4, '0')}-${type}-${cif}-`;
  const ofTheKind = deposits.filter(({number}) => number.startsWith(start));
  const last = Math.max(0, ...ofTheKind.map(({number}) => Number(number.slice(start.length))));
  return productsOf(codes).deposit(`${start}${last + 1}`, title, {
    type,
    groupType,
    openedWith: 0,
    branch: {code, name},
  });
};
