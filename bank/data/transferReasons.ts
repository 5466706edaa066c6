import {words} from '../words';

/** Why money goes to another bank, by the codes of the banks' common list. */
export const transferReasons = [
  {code: 'DRPA', title: words('پرداخت قرض و بدهی', 'Paying back a debt')},
  {code: 'HIPA', title: words('هزینه زندگی', 'Living expenses')},
  {code: 'RNPA', title: words('اجاره', 'Rent')},
  {code: 'SAPA', title: words('حقوق و دستمزد', 'Salary')},
  {code: 'GDPA', title: words('خرید کالا و خدمات', 'Goods and services')},
  {code: 'INPA', title: words('سرمایه‌گذاری', 'Investment')},
  {code: 'CHPA', title: words('کمک و نیکوکاری', 'Gift or donation')},
];
