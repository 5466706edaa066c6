import type {SeenIn} from '../../i18n/keys';
import {rememberDoubt} from './doubts';
import type {PaymentOptions} from './PaymentOptions';
import {isRefusal} from './sendPayment';

/**
 * Runs `pay`, and keeps in doubt whether the payment was made, also beyond the app's end, until that is known. `isMade`
 * tells it by the result; by default every result means that it was.
 */
export const payInDoubt = async <Result>(
  payment: PaymentOptions,
  seenIn: SeenIn,
  pay: () => Promise<Result>,
  isMade: (result: Result) => boolean = () => true,
): Promise<Result> => {
  const settle = await rememberDoubt(payment, seenIn);
  try {
    const result = await pay();
    settle(isMade(result));
    return result;
  } catch (error) {
    if (isRefusal(error)) settle(false);
    throw error;
  }
};
