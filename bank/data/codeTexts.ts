import {words} from '../words';

/** What stands before a code in an SMS: the app finds the code behind it. */
export const codeTexts = {
  ticket: words('کد امنیتی شما:', 'Your security code:'),
  pin: words('رمز پویا:', 'Dynamic PIN:'),
  activation: words('کد فعال‌سازی رمزساز:', 'Activation code:'),
};
