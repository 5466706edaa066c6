import {randomInt} from 'node:crypto';
import {readFileSync} from 'node:fs';
import path from 'node:path';
import type {GiftCardConfig, GiftCardImage} from '../../src/server/services/giftCards';
import {expiryIn} from '../cardExpiry';
import type {GiftCard} from '../Customer';
import {DAY} from '../days';
import {words, type Words} from '../words';

/** How many days an activation code is valid. */
const CODE_DAYS = 7;

const picture = (imageId: number, name: string, defaultColor: string): GiftCardImage => ({
  imageId,
  file: readFileSync(path.join(__dirname, 'giftCardPictures', `${name}.png`), 'base64'),
  defaultColor,
});

export const giftCardPictures = [
  picture(1, 'present', '#ffffff'),
  picture(2, 'birthday', '#b02a50'),
  picture(3, 'spring', '#8c2f5a'),
  picture(4, 'love', '#ffffff'),
  picture(5, 'thanks', '#1d5b3f'),
  picture(6, 'yalda', '#ffe9b8'),
];

export const giftCardTexts: {title: Words; texts: Words[]}[] = [
  {
    title: words('تولد', 'Birthday'),
    texts: [
      words('تولدت مبارک', 'Happy birthday'),
      words('یک سال قشنگ دیگر در راه است', 'Here’s to another wonderful year'),
    ],
  },
  {
    title: words('نوروز و یلدا', 'Nowruz and Yalda'),
    texts: [
      words('نوروزت پیروز، هر روزت نوروز', 'May every day of yours be a new day'),
      words('سال 1406 بر شما مبارک', 'Happy new year 1406'),
      words('یلدایت گرم و شیرین', 'Have a warm and sweet Yalda'),
    ],
  },
  {
    title: words('عشق و ازدواج', 'Love and wedding'),
    texts: [
      words('با عشق، برای تو', 'With love, for you'),
      words('پیوندتان مبارک، سال‌های سال کنار هم شاد باشید', 'Congratulations on many happy years together'),
    ],
  },
  {
    title: words('سپاس', 'Thank you'),
    texts: [words('بابت همه چیز ممنونم', 'Thank you for everything')],
  },
];

export const giftCardConfig: GiftCardConfig = {
  maxChargeAmount: {amount: 50_000_000, currency: 'IRR'},
  minChargeAmount: {amount: 500_000, currency: 'IRR'},
  allowChargeLessThanMaxChargeAmount: true,
  allowChargeWithArbitraryAmount: true,
  allowedChargeAmounts: [1_000_000, 2_000_000, 5_000_000, 10_000_000, 20_000_000],
};

export const newCode = (): GiftCard['code'] => ({
  token: String(randomInt(10 ** 7, 10 ** 8)),
  expires: Date.now() + CODE_DAYS * DAY,
});

/** What all gift cards have in common when they are issued. */
export const newGiftCard = (): Pick<GiftCard, 'cvv2' | 'expires' | 'issued' | 'status' | 'code'> => ({
  cvv2: String(randomInt(100, 1_000)),
  expires: expiryIn(1, 12),
  issued: Date.now(),
  status: 'NOT_ACTIVATED',
  code: newCode(),
});

const issuedBefore = (days: number) => ({
  ...newGiftCard(),
  issued: Date.now() - days * DAY,
  code: {...newCode(), expires: Date.now() + (CODE_DAYS - days) * DAY},
});

/** One in each state, and one whose activation code has expired unused. */
export const giftCardsInEachState = ([first, second, third, fourth]: readonly string[]): GiftCard[] => [
  {
    ...issuedBefore(2),
    pan: first!,
    amount: 5_000_000,
    imageId: 2,
    text: 'تولدت مبارک',
    color: 'b02a50',
    title: 'تولد پریسا',
    receiverMobile: '09127306418',
  },
  {
    ...issuedBefore(5),
    pan: second!,
    amount: 2_000_000,
    imageId: 6,
    text: 'یلدایت گرم و شیرین',
    color: 'ffe9b8',
    receiverMobile: '09121530200',
    status: 'ACTIVATION_IN_PROGRESS',
  },
  {
    ...issuedBefore(12),
    pan: third!,
    amount: 10_000_000,
    imageId: 5,
    text: 'بابت همه چیز ممنونم',
    color: '1d5b3f',
    title: 'معلم سینا',
    receiverMobile: '09351112233',
  },
  {
    ...issuedBefore(20),
    pan: fourth!,
    amount: 20_000_000,
    imageId: 4,
    color: 'ffffff',
    title: 'سالگرد ازدواج',
    receiverMobile: '09198765432',
    status: 'ACTIVATED',
  },
];
