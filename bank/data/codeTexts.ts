import {words} from '../words';

/** The text before the code in an SMS. By it, the app finds the code. */
export const codeTexts = {
  ticket: words('کد امنیتی شما:', 'Your security code:'),
  pin: words('رمز دوم پویا:', 'Second password:'),
  activation: words('کد امنیتی رمزساز:', 'Security code for the activation:'),
};
