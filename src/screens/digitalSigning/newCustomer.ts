import type {Faults} from '../../core/Form';
import {resetStoredData} from '../../core/resetStoredData';
import {CustomerInformationManager} from '../../domain/notifications/CustomerInformationManager';
import {SignatureSdk} from '../../domain/signing/SignatureSdk';
import {i18n} from '../../i18n/i18n';
import {beginProof} from '../../platform/presence';
import type {DefinedCustomer, NewCustomer} from '../../server/services/customer';
import {OBSERVER_TOPICS, publish} from '../../store/topics';
import {flag, text} from '../../util/readers';
import {Services} from '../../server/Services';
import {readLoginParams} from '../../core/signIn/session';

export const NO_ORIGIN = {birthLocationCode: '', issueLocationCode: '', religionId: ''};
export const NO_ACCOUNT = {username: '', password: '', repeatPassword: ''};

export const findMissing = <Values extends Record<string, string>>(values: Values): Faults<Values> => {
  // An id from the bank may be a number.
  const missing = Object.entries(values).filter(([, value]) => text(value) === undefined);
  return Object.fromEntries(
    missing.map(([name]) => [name, i18n('digitalSigning.errors.emptyForm')]),
  ) as Faults<Values>;
};

export const findAccountFaults = (account: typeof NO_ACCOUNT): Faults<typeof NO_ACCOUNT> => ({
  ...(account.password !== account.repeatPassword && {
    repeatPassword: i18n('digitalSigning.errors.passwordsNotMatch'),
  }),
  ...findMissing(account),
});

/** Signs the phone number of the certificate, which proves to the bank that the new customer owns it. */
export const signPhoneNumber = async (): Promise<Pick<NewCustomer, 'signature' | 'rawData'>> => {
  const {phoneNumber: rawData} = await SignatureSdk.getUser();
  return {rawData, signature: await SignatureSdk.sign(rawData, rawData)};
};

export const defineCustomer = async (customer: NewCustomer): Promise<DefinedCustomer> => {
  const completeProof = beginProof('login');
  const {data} = await Services.defineCustomer(customer);
  completeProof();
  return {username: customer.username, ...readLoginParams(data), isLoggedIn: flag(data.isLoggedIn) ?? false};
};

/**
 * Gives the phone and its certificate to the new customer. Errors are ignored, since the bank has the customer already.
 */
export const handPhoneOver = async (customer: DefinedCustomer): Promise<void> => {
  await SignatureSdk.keepCertificate('before_login').catch(() => undefined);
  await resetStoredData(customer.cif)
    .then(() => CustomerInformationManager.rememberCustomer(customer))
    .catch(() => undefined);
  publish([OBSERVER_TOPICS.BIOMETRIC_CHANGE_STATE]);
};
