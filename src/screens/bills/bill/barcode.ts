import type {BillNumbers} from './BillList';

/** What the barcode of a bill says: both numbers, with zeros before them. Other codes say nothing. */
export const readBarcode = (code: string): BillNumbers | undefined => {
  const [, billId, payId] = /^(\d{13})(\d{13})$/.exec(code) ?? [];
  return billId && payId ? {billId: Number(billId), payId: Number(payId)} : undefined;
};

/** In milliseconds. */
const STAYS = 2000;

/** The camera reads a code that stays before it again and again: only the first time counts. */
export const newCodesOnly = (onRead: (code: string) => void) => {
  let last = {code: '', time: 0};
  return (code: string, time = Date.now()): void => {
    const isNew = code !== last.code || time - last.time > STAYS;
    last = {code, time};
    if (isNew) onRead(code);
  };
};
