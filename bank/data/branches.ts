import {words, type Words} from '../words';

export interface Branch {
  code: string;
  name: Words;
  city: Words;
  address: Words;
  phone: string;
}

const branch = (code: string, phone: string, name: Words, city: Words, address: Words): Branch => ({
  code,
  name,
  city,
  address,
  phone,
});

const tehran = words('تهران', 'Tehran');

export const branches: readonly Branch[] = [
  branch(
    '104',
    '02188784412',
    words('میدان ونک', 'Vanak Square'),
    tehran,
    words('میدان ونک، خیابان ملاصدرا، شماره ۱۲', '12 Mollasadra Street, Vanak Square'),
  ),
  branch(
    '87',
    '02166410923',
    words('میدان انقلاب', 'Enghelab Square'),
    tehran,
    words('خیابان کارگر شمالی، شماره ۱۴۰۲', '1402 North Kargar Street'),
  ),
  branch(
    '215',
    '03136240518',
    words('چهارباغ', 'Chahar Bagh'),
    words('اصفهان', 'Isfahan'),
    words('خیابان چهارباغ عباسی، روبه‌روی هشت‌بهشت', 'Chahar Bagh Abbasi Street, opposite Hasht Behesht'),
  ),
  branch(
    '318',
    '07132338061',
    words('خیابان زند', 'Zand Street'),
    words('شیراز', 'Shiraz'),
    words('خیابان زند، نبش خیابان خیام', 'Zand Street, at Khayyam Street'),
  ),
];
