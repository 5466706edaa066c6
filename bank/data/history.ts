import {DAY} from '../days';
import type {Booking, Ledger, MovementText} from '../ledger';
import {ibanOf} from '../numbers';
import type {Payment, PaymentOrder} from '../Payments';
import {billNumbers} from '../purchases/billNumbers';
import {Refusal} from '../Refusal';
import {words} from '../words';
import {CURRENT, RESERVE} from './customers/bamdad';
import {SALARY, SAVINGS, TRAVEL} from './customers/sara';
import {outsiders} from './outsiders';
import {repeatableNumbers} from './random';

export const STANDING_ORDER = 'STANDING_ORDER';

/** Something that moves money again and again. */
interface Habit {
  /** Numbers of deposits; absent for cash, a shop or another bank. */
  from?: string;
  to?: string;
  /** Days from one time to the next; below 1 for several times a day. */
  every: number;
  /** In the currency's smallest unit. Each amount lies between the two and is a multiple of `step`. */
  least: number;
  most: number;
  step: number;
  text: MovementText;
  textForReceiver?: MovementText;
  /** What the reports tell the customer who pays. Without it, the payment is only in the statement. */
  order?: Pick<PaymentOrder, 'service' | 'destination' | 'receiver' | 'channel' | 'serial'>;
}

const text = (title: [string, string], description: [string, string], payId?: string): MovementText => ({
  title: words(...title),
  description: words(...description),
  payId,
});

const purchase: [string, string] = ['خرید کالا', 'Purchase'];
const transfer: [string, string] = ['انتقال وجه', 'Transfer'];
const interest: [string, string] = ['سود سپرده', 'Interest'];

const shopping = (every: number, least: number, most: number, where: [string, string]): Habit => ({
  from: SALARY,
  every,
  least,
  most,
  step: 10_000,
  text: text(purchase, where),
  order: {service: 'PURCHASE', destination: where[1], channel: 'POS'},
});

/** A payment to a deposit of this bank that comes back each month. */
const standing = (serial: string, destination: string): Habit['order'] => ({
  service: STANDING_ORDER,
  destination,
  serial,
});

/** They get the company's salaries, at other banks. */
const staff = {firstName: words('کارکنان', 'Staff of'), lastName: words('بامداد رایانه', 'Bamdad Computing')};

const HABITS: Habit[] = [
  {
    to: CURRENT,
    every: 3,
    least: 900_000_000,
    most: 1_800_000_000,
    step: 1_000_000,
    text: text(
      ['واریز ساتنا', 'RTGS deposit'],
      ['دریافت بابت صورتحساب مشتری', 'Payment of an invoice'],
      '1400823451',
    ),
  },
  {
    from: CURRENT,
    to: SALARY,
    every: 30,
    least: 540_000_000,
    most: 580_000_000,
    step: 500_000,
    text: text(
      ['پرداخت حقوق', 'Salary payment'],
      ['حقوق ماهانه سارا محمدی', 'Monthly salary of Sara Mohammadi'],
    ),
    textForReceiver: text(
      ['واریز حقوق', 'Salary'],
      ['حقوق ماهانه شرکت بامداد رایانه', 'Monthly salary, Bamdad Computing Co.'],
    ),
    order: standing('7004410101', SALARY),
  },
  {
    from: CURRENT,
    every: 30,
    least: 8_500_000_000,
    most: 9_800_000_000,
    step: 1_000_000,
    text: text(['پرداخت حقوق', 'Salary payment'], ['حقوق ماهانه کارکنان', 'Monthly salaries of the staff']),
    order: {service: 'RTGS', destination: ibanOf('017', '70044100001'), receiver: staff},
  },
  {
    from: CURRENT,
    every: 9,
    least: 150_000_000,
    most: 1_100_000_000,
    step: 500_000,
    text: text(['وصول چک', 'Cheque cashed'], ['چک در وجه تأمین‌کننده', 'Cheque to a supplier']),
  },
  {
    from: CURRENT,
    to: RESERVE,
    every: 30,
    least: 400_000_000,
    most: 400_000_000,
    step: 1,
    text: text(transfer, ['ذخیره مالیات', 'Put aside for taxes']),
    order: standing('7004410102', RESERVE),
  },
  {
    from: SALARY,
    every: 30,
    least: 180_000_000,
    most: 180_000_000,
    step: 1,
    text: text(['انتقال پایا', 'ACH transfer'], ['اجاره خانه', 'Rent']),
    order: {service: 'ACH', destination: outsiders.ali.iban, receiver: outsiders.ali},
  },
  {
    from: SALARY,
    to: SAVINGS,
    every: 30,
    least: 40_000_000,
    most: 60_000_000,
    step: 5_000_000,
    text: text(transfer, ['پس‌انداز ماهانه', 'Monthly savings']),
    order: standing('5820147101', SAVINGS),
  },
  {
    from: SALARY,
    every: 30,
    least: 1_800_000,
    most: 9_400_000,
    step: 1_000,
    text: text(['پرداخت قبض', 'Bill payment'], ['قبض برق', 'Electricity bill'], '3480215'),
    order: {
      service: 'BILL',
      destination: billNumbers(3480, 215, '2', 1_000).billId,
      channel: 'INTERNET',
    },
  },
  {
    to: SALARY,
    every: 30,
    least: 900_000,
    most: 2_600_000,
    step: 1,
    text: text(interest, ['سود ماهانه سپرده کوتاه‌مدت', 'Monthly interest of the short-term deposit']),
  },
  shopping(0.5, 300_000, 3_800_000, ['سوپرمارکت محله، پایانه ۲۲۰۴۱۸', 'Corner shop, terminal 220418']),
  shopping(1, 150_000, 900_000, ['نانوایی سنگک، پایانه ۱۱۸۷۰۲', 'Bakery, terminal 118702']),
  shopping(2, 900_000, 4_500_000, ['کافه کتاب، پایانه ۳۳۵۱۰۶', 'Book café, terminal 335106']),
  shopping(7, 4_000_000, 22_000_000, ['فروشگاه زنجیره‌ای، پایانه ۷۴۰۰۵۲', 'Supermarket, terminal 740052']),
  shopping(12, 6_000_000, 38_000_000, ['پوشاک بهار، پایانه ۵۱۲۹۴۴', 'Clothes shop, terminal 512944']),
  {
    to: TRAVEL,
    every: 45,
    least: 20_000,
    most: 65_000,
    step: 50,
    text: text(['واریز ارزی', 'Foreign currency deposit'], ['خرید ارز مسافرتی', 'Travel money bought']),
  },
  {
    from: TRAVEL,
    every: 120,
    least: 15_000,
    most: 70_000,
    step: 5,
    text: text(['برداشت ارزی', 'Foreign currency withdrawal'], ['هزینه سفر', 'Travel expenses']),
  },
];

const DAYS = 4 * 365;
/** The times at which a habit occurs on a day, as fractions of that day. */
const timesOf = ({every}: Habit, habit: number, day: number, random: () => number): number[] => {
  if (every < 1) return Array.from({length: Math.round(1 / every)}, () => 0.3 + random() * 0.6);
  return (day + habit * 4) % every === 0 ? [0.3 + random() * 0.6] : [];
};

const startOfDay = (date: number): number => new Date(date).setHours(0, 0, 0, 0);

/** When the history begins. */
export const firstDay = (now: number): number => startOfDay(now) - DAYS * DAY;

/** Books the payments of the past years, day by day. One that the account can't cover is left out. */
export const playHistory = (ledger: Ledger, now: number): Payment[] => {
  const random = repeatableNumbers(1405);
  const today = startOfDay(now);
  const paid: Payment[] = [];
  for (let day = DAYS; day >= 0; day--) {
    const payments = HABITS.flatMap((habit, index) =>
      timesOf(habit, index, day, random).map(time => {
        const {least, most, step} = habit;
        const units = Math.round((least + random() * (most - least)) / step) * step;
        return {...habit, units, date: Math.round(today - day * DAY + time * DAY)};
      }),
    );
    payments.sort((one, other) => one.date - other.date);
    for (const {order, ...payment} of payments) {
      const booking = payment.date < now ? payIfPossible(ledger, payment) : undefined;
      if (!booking || !order) continue;
      const reference = String(FIRST_REFERENCE + paid.length);
      const source = sourceOf(booking, order);
      paid.push({...booking, ...order, source, date: payment.date, reference, state: 'DONE'});
    }
  }
  return paid;
};

const FIRST_REFERENCE = 140_100_100_001;

/** In shops the deposit's card has paid. */
const sourceOf = ({from}: Booking, {channel}: Pick<PaymentOrder, 'channel'>): string => {
  const card = from.holder?.customer.cards.find(({depositNumber}) => depositNumber === from.name);
  return channel === 'POS' && card ? card.pan : from.name;
};

type PastPayment = Pick<Habit, 'from' | 'to'> & Omit<Booking, 'from' | 'to'>;

const payIfPossible = (ledger: Ledger, {from, to, ...payment}: PastPayment): Booking | undefined => {
  const [payer, receiver] = [from, to].map(number => (number === undefined ? undefined : ledger.get(number)));
  const outside = ledger.own.outside[(payer ?? receiver)?.currency ?? 'IRR'];
  const booking = {...payment, from: payer ?? outside, to: receiver ?? outside};
  try {
    ledger.book(booking);
    return booking;
  } catch (refusal) {
    if (!(refusal instanceof Refusal)) throw refusal;
    return undefined;
  }
};
