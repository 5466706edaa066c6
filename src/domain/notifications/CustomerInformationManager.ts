import {
  changeCustomerInformation,
  readCustomerInformation,
  type KnownCustomer,
} from '../../server/customerInformation';
import {appIsOtp} from '../../store/build';
import {inTurn} from '../../util/inTurn';
import {isSameCustomer} from '../customer/isSameCustomer';
import {renewToken} from './deviceToken';
import {TokenManager} from './TokenManager';

/** The bank and the push service may be slow, and the next customer quick. */
const oneByOne = inTurn();

/**
 * The bank sends to this phone what is meant for its customer: when that is another one, the phone gets a new token.
 * Answers whether nothing can reach it by the old one any more.
 */
const moveToken = async (): Promise<boolean> => {
  await TokenManager.unregisterToken();
  return renewToken();
};

/** Messages go by the customer number: who has a new national code still gets them. */
const isSameReceiver = (one: KnownCustomer, other: KnownCustomer): boolean =>
  isSameCustomer(one, other, ['cif', 'nationalCode', 'username']);

const setReceiver = (RECEIVER: KnownCustomer | undefined): Promise<void> =>
  changeCustomerInformation(information => ({
    ...information,
    MOBILE_BANK: {...information.MOBILE_BANK, RECEIVER},
  }));

const bringMessages = async (): Promise<void> => {
  const {BANK, RECEIVER} = (await readCustomerInformation()).MOBILE_BANK ?? {};
  if (BANK && RECEIVER && !isSameReceiver(BANK, RECEIVER)) {
    // Half-way it may be the one or the other: then whoever logs in next begins anew.
    await setReceiver({});
    if (!(await moveToken())) return;
  } else await TokenManager.registerToken();
  await setReceiver(BANK);
};

/**
 * Whose phone this is from now on. It ends when that is kept: whatever the phone stores after it is this customer's.
 * Their messages may take longer to find it. What the bank leaves out of a customer who is known stays known.
 */
const rememberCustomer = async (customer: KnownCustomer): Promise<void> => {
  if (appIsOtp()) throw new Error('Nobody logs in to the bank with this app.');
  await changeCustomerInformation(information => {
    const {BANK: known, RECEIVER = known} = information.MOBILE_BANK ?? {};
    const before = known && isSameReceiver(known, customer) ? known : undefined;
    const BANK = {
      cif: customer.cif || before?.cif,
      nationalCode: customer.nationalCode || before?.nationalCode,
      username: customer.username || before?.username,
    };
    return {...information, MOBILE_BANK: {BANK, RECEIVER}};
  });
  oneByOne(bringMessages).catch(() => undefined);
};

/** The bank's customers behind this installation of the app. */
export const CustomerInformationManager = {
  getInfo: readCustomerInformation,
  rememberCustomer,
};
