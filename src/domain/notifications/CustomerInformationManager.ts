import {
  readCustomerInformation,
  writeCustomerInformation,
  type KnownCustomer,
} from '../../server/customerInformation';
import {appIsOtp} from '../../store/build';
import {inTurn} from '../../util/inTurn';
import {isSameCustomer} from '../customer/isSameCustomer';
import {renewToken} from './deviceToken';
import {TokenManager} from './TokenManager';

interface OtpOwner {
  userType: 'BANK' | 'BRANCH';
  cif: string;
}

/** A customer may log in while the change to the one before is still under way. */
const oneByOne = inTurn();

/** The bank sends to this phone what is meant for its customer: when that is another one, the phone gets a new token. */
const moveToken = async (): Promise<void> => {
  await TokenManager.unregisterToken();
  await renewToken();
};

/** Whose phone this is from now on. What the bank leaves out of a customer who is known stays known. */
const rememberCustomer = (customer: KnownCustomer): Promise<void> =>
  oneByOne(async () => {
    if (appIsOtp()) throw new Error('Nobody logs in to the bank with this app.');
    const information = await readCustomerInformation();
    const known = information.MOBILE_BANK?.BANK;
    // Messages go by the customer number: who has a new national code still gets them.
    const isOther = known && !isSameCustomer(known, customer, ['cif', 'nationalCode', 'username']);
    if (isOther) await moveToken();
    else await TokenManager.registerToken();
    const before = isOther ? undefined : known;
    const BANK = {
      cif: customer.cif || before?.cif,
      nationalCode: customer.nationalCode || before?.nationalCode,
      username: customer.username || before?.username,
    };
    await writeCustomerInformation({...information, MOBILE_BANK: {BANK}});
  });

/** Whose one-time passwords this app makes: the owners take the place of those before. */
const rememberOtpOwners = (owners: readonly [OtpOwner, ...OtpOwner[]]): Promise<void> =>
  oneByOne(async () => {
    const information = await readCustomerInformation();
    const before = information.OTP ?? {};
    const OTP = Object.fromEntries(owners.map(({userType, cif}) => [userType, {cif}]));
    const isGone = (['BANK', 'BRANCH'] as const).some(
      type => before[type] && before[type].cif !== OTP[type]?.cif,
    );
    if (isGone && appIsOtp()) await moveToken();
    await writeCustomerInformation({...information, OTP});
  });

/** The bank's customers behind this installation of the app. */
export const CustomerInformationManager = {
  getInfo: readCustomerInformation,
  rememberCustomer,
  rememberOtpOwners,
};
