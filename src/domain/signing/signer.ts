import {changeCustomerInformation, readCustomerInformation} from '../../server/customerInformation';
import type {LoginParams} from '../../server/LoginParams';
import {isSameNumber} from '../contacts/phoneNumbers';
import {SignatureSdk} from './SignatureSdk';

/** Call before a customer signs their login: without a good certificate they have to get one before they can log in. */
export const rememberSigner = ({mobileNumber}: LoginParams): Promise<void> =>
  changeCustomerInformation(information => ({
    ...information,
    MOBILE_BANK: {...information.MOBILE_BANK, SIGNER: {mobileNumber}},
  }));

/** Whether the certificate on this phone belongs to the customer who had to sign their login. */
export const isOfSigner = async (): Promise<boolean> => {
  const {mobileNumber} = (await readCustomerInformation()).MOBILE_BANK?.SIGNER ?? {};
  return mobileNumber !== undefined && isSameNumber((await SignatureSdk.getUser()).phoneNumber, mobileNumber);
};
