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

/**
 * Changes of the receiver run one after the other: the next customer may log in while the bank or the push service
 * hasn't answered.
 */
const oneByOne = inTurn();

/**
 * Gives the phone a new push token, so that messages for the previous customer don't reach it. Returns true if the old
 * token no longer works.
 */
const moveToken = async (): Promise<boolean> => {
  await TokenManager.unregisterToken();
  return renewToken();
};

/** Compares the customer number first, because the bank addresses messages by it. */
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
    // Until the token has changed, either customer may get the messages. If this fails half-way, the empty record makes
    // the next login try again.
    await setReceiver({});
    if (!(await moveToken())) return;
  } else await TokenManager.registerToken();
  await setReceiver(BANK);
};

/**
 * Call after each login. Resolves when the customer is stored as the owner of this phone's data; the push messages are
 * switched to them in the background. Details that the bank leaves out stay as they were known.
 * Fails for a record that names nobody: the next login would take its owner for another customer.
 */
const rememberCustomer = async (customer: KnownCustomer): Promise<void> => {
  if (appIsOtp()) throw new Error('Nobody logs in to the bank with this app.');
  if (!customer.cif && !customer.nationalCode && !customer.username) throw new Error('Who is it?');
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

/** False while a message that reaches this phone may still be meant for the customer before. */
const getsOwnMessages = async (): Promise<boolean> => {
  const {BANK, RECEIVER = BANK} = (await readCustomerInformation()).MOBILE_BANK ?? {};
  return !BANK || !RECEIVER || isSameReceiver(BANK, RECEIVER);
};

/** The customers that this installation of the app knows. */
export const CustomerInformationManager = {
  getInfo: readCustomerInformation,
  getsOwnMessages,
  rememberCustomer,
};
