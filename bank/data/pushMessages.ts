import {words} from '../words';

/** What the bank writes to all of its customers: developers send it to see how it looks. */
export const pushMessages = {
  newDevice: {
    title: words('ورود از دستگاه تازه', 'Login from a new device'),
    body: words(
      'ساعت 21:45 از دستگاه تازه‌ای به همراه‌بانک شما وارد شدند. اگر شما نبودید، همین حالا با 02181210 تماس بگیرید.',
      'At 21:45 somebody logged in to your mobile bank from a new device. If it wasn’t you, call 02181210 now.',
    ),
  },
  serviceHours: {
    title: words(
      'قطع موقت انتقال وجه بین‌بانکی در شب‌های پنجشنبه و جمعه این هفته',
      'Transfers to other banks pause on Thursday and Friday night of this week',
    ),
    body: words(
      `برای به‌روزرسانی سامانه‌ها، انتقال وجه به بانک‌های دیگر از ساعت 23:30 پنجشنبه تا 5:00 بامداد جمعه و از ساعت 23:30 جمعه تا 5:00 بامداد شنبه انجام نمی‌شود.

در این ساعت‌ها می‌توانید مانند همیشه:
• مانده و گردش حساب را ببینید،
• بین سپرده‌های خود در این بانک پول جابه‌جا کنید،
• قبض بپردازید و شارژ بخرید.

انتقال‌هایی که پیش از ساعت 23:30 ثبت شده باشند در همان شب انجام می‌شوند. انتقال‌های زمان‌بندی‌شدهٔ این ساعت‌ها صبح روز بعد، پیش از ساعت 7:00، به ترتیب ثبت انجام خواهند شد و کارمزدی بابت این تأخیر گرفته نمی‌شود.

اگر انتقالی فوری دارید، لطفاً آن را پیش از این زمان انجام دهید. پاسخگویی تلفنی بانک با شمارهٔ 02181210 در هر دو شب برقرار است.`,
      `While our systems are updated, no transfers to other banks are made from 23:30 on Thursday to 5:00 on Friday, nor from 23:30 on Friday to 5:00 on Saturday.

During these hours you can, as always:
• see your balance and your statement,
• move money between your own deposits at this bank,
• pay bills and top up phones.

Transfers entered before 23:30 are carried out the same night. Those scheduled for these hours follow the next morning before 7:00, in the order they were entered, and the delay costs you nothing.

If a transfer is urgent, please make it before then. You can reach us by telephone on 02181210 during both nights.`,
    ),
  },
};
