import type {DepositRate} from '../../src/server/services/deposits';
import {words, type Words} from '../words';

type Rate = Omit<DepositRate, 'depositTypeName'> & {name: Words};

const rial = (depositType: number, rate: number, fa_ir: string, en_us: string): Rate => ({
  depositType,
  rate,
  currency: 'IRR',
  name: words(fa_ir, en_us),
});

const RIAL_RATES = [
  rial(310, 0, 'قرض‌الحسنه پس‌انداز', 'Savings deposit'),
  rial(201, 5, 'کوتاه‌مدت عادی', 'Short-term'),
  rial(203, 12, 'کوتاه‌مدت ویژه سه‌ماهه', 'Special short-term, three months'),
  rial(206, 17, 'کوتاه‌مدت ویژه شش‌ماهه', 'Special short-term, six months'),
  rial(412, 20.5, 'بلندمدت یک‌ساله', 'Long-term, one year'),
  rial(424, 21.5, 'بلندمدت دوساله', 'Long-term, two years'),
  rial(436, 22.5, 'بلندمدت سه‌ساله', 'Long-term, three years'),
];

const TERMS = [
  {months: 3, fa_ir: 'سه‌ماهه', en_us: 'three months'},
  {months: 6, fa_ir: 'شش‌ماهه', en_us: 'six months'},
  {months: 9, fa_ir: 'نه‌ماهه', en_us: 'nine months'},
  {months: 12, fa_ir: 'یک‌ساله', en_us: 'one year'},
  {months: 24, fa_ir: 'دوساله', en_us: 'two years'},
];

/** A quarter of a percent more for each longer term. */
const foreignRates = (currency: string, firstType: number, lowest: number): Rate[] =>
  TERMS.map(({months, fa_ir, en_us}, index) => ({
    depositType: firstType + months,
    rate: lowest + index * 0.25,
    currency,
    name: words(`سپرده ارزی ${fa_ir}`, `Foreign currency, ${en_us}`),
  }));

/** More than one page of them. */
export const depositRates: Rate[] = [
  ...RIAL_RATES,
  ...foreignRates('EUR', 600, 2),
  ...foreignRates('USD', 630, 2.5),
  ...foreignRates('AED', 660, 2.25),
  ...foreignRates('GBP', 690, 2),
  ...foreignRates('CNY', 720, 1.5),
];
