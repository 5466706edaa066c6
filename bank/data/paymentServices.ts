import type {PaymentServiceInput, PaymentServiceType} from '../../src/server/services/paymentServices';
import {words, type Words} from '../words';

type Input = Omit<PaymentServiceInput, 'id' | 'title' | 'foreignTitle'> & {title: Words; isAmount?: true};

export interface PaidService {
  id: number;
  title: Words;
  type?: PaymentServiceType;
  inputs: Input[];
  /** In rials; without it the customer says how much. */
  price?: number;
  /** The same can't be paid for again. */
  isPaidOnce?: true;
}

const amount: Input = {title: words('مبلغ', 'Amount'), maxValueLength: 12, isAmount: true};
const input = (fa_ir: string, en_us: string, maxValueLength: number): Input => ({
  title: words(fa_ir, en_us),
  maxValueLength,
});

const charity: PaidService = {
  id: 11,
  title: words('کمک به خیریه مهربان', 'Mehraban charity'),
  inputs: [amount],
};
const library: PaidService = {
  id: 12,
  title: words('عضویت سالانه کتابخانه شهر', 'City library, a year'),
  type: 'OTHER',
  inputs: [],
  price: 450_000,
};
const university: PaidService = {
  id: 13,
  title: words('شهریه دانشگاه', 'University fees'),
  type: 'OTHER',
  inputs: [input('شماره دانشجویی', 'Student number', 10), input('نیم‌سال', 'Term', 4), amount],
};
const toll: PaidService = {
  id: 21,
  title: words('عوارض آزادراه', 'Motorway toll'),
  type: 'MUNICIPALITY_BILL',
  inputs: [input('شماره پلاک', 'Number plate', 8)],
  price: 185_000,
  isPaidOnce: true,
};
const parking: PaidService = {
  id: 22,
  title: words('کارت پارک حاشیه‌ای', 'Street parking card'),
  type: 'MUNICIPALITY_BILL',
  inputs: [],
  price: 120_000,
};
const fine: PaidService = {
  id: 23,
  title: words('جریمه راهنمایی و رانندگی', 'Traffic fine'),
  type: 'POLICE_BILL',
  inputs: [input('شماره برگه جریمه', 'Number of the fine', 12)],
  price: 900_000,
  isPaidOnce: true,
};

export const singleServices = [charity, library, university];
export const serviceGroups = [{title: words('شهر و خودرو', 'City and car'), services: [toll, parking, fine]}];
export const paidServices = [...singleServices, ...serviceGroups.flatMap(({services}) => services)];
