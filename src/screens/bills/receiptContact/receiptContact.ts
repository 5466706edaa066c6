import {storage} from '../../../store/storage';
import {ASYNC_STORAGE_KEYS} from '../../../store/constants/asyncStorageKeys';
import {record, text} from '../../../util/readers';
import {decodeJsonString} from '../../../util/texts';

/** Where the bank sends the receipt. */
export interface ReceiptContact {
  email: string;
  phone: string;
}

/** The choice on a page that pays. */
export interface ReceiptChoice {
  /** Absent if the bank sends no receipt. */
  contact?: ReceiptContact;
}

const KEY = ASYNC_STORAGE_KEYS.EMAIL_AND_PHONE;
const NONE: ReceiptContact = {email: '', phone: ''};

const readContact = record<Partial<ReceiptContact>>({}, {email: text, phone: text});

export const loadReceiptContact = async (): Promise<ReceiptContact> => ({
  ...NONE,
  ...readContact(decodeJsonString(await storage.getItem(KEY).catch(() => null))),
});

/** Returns what was stored: without the blank that keyboards add to an address. */
export const saveReceiptContact = async ({email, phone}: ReceiptContact): Promise<ReceiptContact> => {
  const contact = {email: email.trim(), phone};
  await storage.setItem(KEY, JSON.stringify(contact));
  return contact;
};

export const leadsAnywhere = ({email, phone}: ReceiptContact): boolean => Boolean(email || phone);
