import {words} from '../words';

/** What the demo bank has to tell its customers. */
export const demoNote = words(
  'مشتری گرامی، از شنبه سقف روزانه انتقال وجه پایا به دویست میلیون تومان افزایش می‌یابد. برای انتقال مبلغ بیشتر، سقف سپرده خود را از شعبه بپرسید. بانک هرگز رمز و کد امنیتی شما را تلفنی نمی‌پرسد.',
  'Dear customer, from Saturday the daily limit of transfers to other banks rises to two billion rials. To transfer more, ask your branch about the limit of your deposit. The bank never asks for your password or a security code on the phone.',
);
