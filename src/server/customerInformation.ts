import {KEY_STORE_ITEMS} from '../store/constants/keyStoreItems';
import {KeyStoreUtils} from '../store/KeyStoreUtils';
import {decodeJsonString} from '../util/texts';

/** What the bank has told of whose phone it is. */
export interface KnownCustomer {
  /** The customer's number at the bank. */
  cif?: string;
  nationalCode?: string;
  username?: string;
}

/** The bank's customers behind this installation of the app. */
export interface CustomerInformation {
  /** The customer who logged in last. */
  MOBILE_BANK?: {BANK?: KnownCustomer};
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

export const writeCustomerInformation = (information: CustomerInformation): Promise<void> =>
  KeyStoreUtils.set(KEY_STORE_ITEMS.CUSTOMER_INFORMATION, JSON.stringify(information));
