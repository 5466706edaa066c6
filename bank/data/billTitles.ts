import type {BillType} from '../../src/server/services/bills';
import {words, type Words} from '../words';

export const billTitles: Record<BillType, Words> = {
  WATER: words('آب و فاضلاب استان تهران', 'Tehran Water'),
  ELECTRICITY: words('توزیع برق تهران بزرگ', 'Greater Tehran Electricity'),
  GAS: words('گاز استان تهران', 'Tehran Gas'),
  IMMOBILE_PHONE: words('مخابرات تهران', 'Tehran Telecom'),
  MOBILE_PHONE: words('همراه اول', 'Mobile phone'),
  MUNICIPALITY_DUE: words('عوارض شهرداری', 'Municipal dues'),
  MUNICIPALITY_7: words('شهرداری', 'Municipality'),
  TAX: words('سازمان امور مالیاتی', 'Tax office'),
  POLICE: words('جریمه راهنمایی و رانندگی', 'Traffic fine'),
  CUSTOM: words('قبض', 'Bill'),
  UNKNOWN: words('قبض', 'Bill'),
};
