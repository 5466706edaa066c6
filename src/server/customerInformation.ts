import {KEY_STORE_ITEMS} from '../store/constants/keyStoreItems';
import {KeyStoreUtils} from '../store/KeyStoreUtils';
import {inTurn} from '../util/inTurn';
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
  MOBILE_BANK?: {
    /** The customer who logged in last. */
    BANK?: KnownCustomer;
    /**
     * Whom the bank sends messages to on this phone: for a while that may still be the one before. One without any name
     * stands for either.
     */
    RECEIVER?: KnownCustomer;
  };
  /** Whose one-time passwords the generator's own app makes. A phone may hold it; this version only reads it. */
  OTP?: {BANK?: {cif: string}};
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

const oneByOne = inTurn();

/** Each change is made to what the one before it has left. */
export const changeCustomerInformation = (
  toChanged: (information: CustomerInformation) => CustomerInformation,
): Promise<void> =>
  oneByOne(async () => {
    const changed = toChanged(await readCustomerInformation());
    await KeyStoreUtils.set(KEY_STORE_ITEMS.CUSTOMER_INFORMATION, JSON.stringify(changed));
  });
