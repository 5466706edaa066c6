import {
  readCustomerInformation,
  writeCustomerInformation,
  type CustomerInformation,
} from '../../server/customerInformation';
import {appIsOtp} from '../../store/build';
import {inTurn} from '../../util/inTurn';
import {renewToken} from './deviceToken';
import {TokenManager} from './TokenManager';

type Customer = Required<Required<CustomerInformation>['MOBILE_BANK']>['BANK'];

export interface OtpOwner {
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

/** Whose phone this is from now on. */
const rememberCustomer = ({cif, nationalCode}: Customer): Promise<void> =>
  oneByOne(async () => {
    if (!cif || !nationalCode) throw new Error('A customer has a customer number and a national code.');
    if (appIsOtp()) throw new Error('Nobody logs in to the bank with this app.');
    const information = await readCustomerInformation();
    const known = information.MOBILE_BANK?.BANK;
    if (known && known.cif !== cif) await moveToken();
    else await TokenManager.registerToken();
    // A login takes somebody with another national code for another customer, whose data are not left here.
    if (known?.cif !== cif || known.nationalCode !== nationalCode)
      await writeCustomerInformation({...information, MOBILE_BANK: {BANK: {cif, nationalCode}}});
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
