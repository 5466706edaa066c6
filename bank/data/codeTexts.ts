import {words} from '../words';

/** What stands before a code in an SMS: the app finds the code behind it. */
export const codeTexts = {
  ticket: words('کد امنیتی شما:', 'Your security code:'),
  pin: words('رمز دوم پویا:', 'Second password:'),
  activation: words('کد امنیتی رمزساز:', 'Security code for the activation:'),
};
