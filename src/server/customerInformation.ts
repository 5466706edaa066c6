import {KEY_STORE_ITEMS} from '../store/constants/keyStoreItems';
import {KeyStoreUtils} from '../store/KeyStoreUtils';
import {decodeJsonString} from '../util/texts';

/** The bank's customers behind this installation of the app. `cif` is a customer's number at the bank. */
export interface CustomerInformation {
  /** The customer who logged in last. */
  MOBILE_BANK?: {BANK?: {cif: string; nationalCode: string}};
  /** The owners of the one-time passwords, by the kind of place that issued them. */
  OTP?: {BANK?: {cif: string}; BRANCH?: {cif: string}};
}

/** What the secure store holds of them; an empty record when it holds nothing, or can't be read. */
export const readCustomerInformation = async (): Promise<CustomerInformation> => {
  try {
    const information = decodeJsonString(await KeyStoreUtils.get(KEY_STORE_ITEMS.CUSTOMER_INFORMATION));
    return (information as CustomerInformation | undefined) ?? {};
  } catch {
    return {};
  }
};

/** The phone has another customer from now on. */
export const rememberCustomer = async ({
  cif,
  nationalCode,
}: {
  cif: string;
  nationalCode: string;
}): Promise<void> => {
  const information: CustomerInformation = {
    ...(await readCustomerInformation()),
    MOBILE_BANK: {BANK: {cif, nationalCode}},
  };
  await KeyStoreUtils.set(KEY_STORE_ITEMS.CUSTOMER_INFORMATION, JSON.stringify(information));
};
