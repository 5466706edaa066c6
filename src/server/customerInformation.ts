import {KEY_STORE_ITEMS} from '../store/constants/keyStoreItems';
import {KeyStoreUtils} from '../store/KeyStoreUtils';
import {inTurn} from '../util/inTurn';
import {decodeJsonString} from '../util/texts';

/** What identifies a customer of the bank. */
export interface KnownCustomer {
  /** The customer's number at the bank. */
  cif?: string;
  nationalCode?: string;
  username?: string;
}

/** The customers that this installation of the app knows. */
export interface CustomerInformation {
  MOBILE_BANK?: {
    /** The customer who logged in last. */
    BANK?: KnownCustomer;
    /**
     * Who gets the bank's push messages on this phone. After a change of customer that can be the previous one for a
     * while; an empty record means that it may be either.
     */
    RECEIVER?: KnownCustomer;
    /** Who had to sign at their login since the last customer has logged in. */
    SIGNER?: {mobileNumber?: string};
  };
  /** The customer whose one-time passwords are made by the app for them. This version reads it, but never writes it. */
  OTP?: {BANK?: {cif: string}};
}

const read = async (): Promise<CustomerInformation> => {
  const information = decodeJsonString(await KeyStoreUtils.find(KEY_STORE_ITEMS.CUSTOMER_INFORMATION));
  return (information as CustomerInformation | undefined) ?? {};
};

/** Reads them from the secure store. Returns an empty record if there are none, or if they can't be read. */
export const readCustomerInformation = (): Promise<CustomerInformation> => read().catch(() => ({}));

/** The customer who logged in last; undefined if nobody has. Rejects if that can't be read. */
export const readLastCustomer = async (): Promise<KnownCustomer | undefined> =>
  (await read()).MOBILE_BANK?.BANK;

const oneByOne = inTurn();

/** Changes run one after the other, each on the result of the one before. */
export const changeCustomerInformation = (
  toChanged: (information: CustomerInformation) => CustomerInformation,
): Promise<void> =>
  oneByOne(async () => {
    const changed = toChanged(await readCustomerInformation());
    await KeyStoreUtils.set(KEY_STORE_ITEMS.CUSTOMER_INFORMATION, JSON.stringify(changed));
  });
