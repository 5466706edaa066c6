import {words} from '../words';

const rule = (title: [string, string], text: [string, string]) =>
  words(`<h1>${title[0]}</h1><p>${text[0]}</p>`, `<h1>${title[1]}</h1><p>${text[1]}</p>`);

/** What customers accept before they get a login. */
export const agreement = [
  rule(
    ['شرایط استفاده از خدمات غیرحضوری', 'Terms of use of the electronic services'],
    [
      'با پذیرش این توافق‌نامه، مشتری می‌تواند از حساب‌ها و کارت‌های خود در درگاه‌های غیرحضوری بانک استفاده کند.',
      'By accepting these terms, the customer may use their deposits and cards through the electronic channels of the bank.',
    ],
  ),
  rule(
    ['نگهداری از رمزها', 'Keeping passwords safe'],
    [
      'مسئولیت نگهداری از نام کاربری، رمز عبور و کدهای امنیتی با مشتری است. بانک هرگز این اطلاعات را با تماس تلفنی یا پیام درخواست نمی‌کند.',
      'The customer keeps the username, the password and the security codes safe. The bank never asks for them by phone or message.',
    ],
  ),
  rule(
    ['گم شدن تلفن همراه', 'A lost phone'],
    [
      'در صورت گم شدن تلفن همراه یا سیم‌کارت، مشتری باید بی‌درنگ بانک را آگاه کند تا دسترسی مسدود شود.',
      'A customer who has lost the phone or its SIM card tells the bank at once, so that it can block the access.',
    ],
  ),
  rule(
    ['سقف عملیات', 'Limits'],
    [
      'سقف روزانه انتقال وجه را بانک مرکزی و بانک تعیین می‌کنند و ممکن است تغییر کند.',
      'The central bank and the bank set the daily limits of transfers, which may change.',
    ],
  ),
  rule(
    ['پایان همکاری', 'End of the agreement'],
    [
      'مشتری می‌تواند هر زمان با مراجعه به شعبه، دسترسی خود را لغو کند.',
      'The customer may end the access at any time at a branch.',
    ],
  ),
];
