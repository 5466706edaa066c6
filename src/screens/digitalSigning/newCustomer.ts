import {resetStoredData} from '../../core/resetStoredData';
import {CustomerInformationManager} from '../../domain/notifications/CustomerInformationManager';
import {SignatureSdk} from '../../domain/signing/SignatureSdk';
import type {DefinedCustomer, NewCustomer} from '../../server/services/customer';
import {OBSERVER_TOPICS, publish} from '../../store/observer';

export interface Account {
  username: string;
  password: string;
  repeatPassword: string;
}

export const NO_ACCOUNT: Account = {username: '', password: '', repeatPassword: ''};

/** The name of the text that says what is wrong. */
export const findMistake = ({username, password, repeatPassword}: Account) => {
  if (username === '' || password === '' || repeatPassword === '') return 'emptyForm';
  return password === repeatPassword ? undefined : 'passwordsNotMatch';
};

/** Whoever signs the number of a certificate is its owner: so the bank gets to know a new customer. */
export const signPhoneNumber = async (): Promise<Pick<NewCustomer, 'signature' | 'rawData'>> => {
  const {phoneNumber: rawData} = await SignatureSdk.getUser();
  return {rawData, signature: await SignatureSdk.sign(rawData, rawData)};
};

/**
 * The phone and its certificate belong to the new customer from now on. What fails here changes nothing about that:
 * the bank has the customer already.
 */
export const handPhoneOver = async (customer: DefinedCustomer): Promise<void> => {
  await SignatureSdk.keepCertificate('before_login').catch(() => undefined);
  await resetStoredData()
    .then(() => CustomerInformationManager.rememberCustomer(customer))
    .catch(() => undefined);
  publish([OBSERVER_TOPICS.BIOMETRIC_CHANGE_STATE]);
};
