import type {Ref} from 'react';
import {CustomShare} from '../share/CustomShare';
import {receiptText, type Receipt} from './receipt';
import {ReceiptPicture} from './ReceiptPicture';

/** Shares a receipt with another app, as a picture or a text. Call `show` to start. */
export const ReceiptShare = ({ref, receipt}: {ref: Ref<CustomShare>; receipt: Receipt}) => (
  <CustomShare
    ref={ref}
    imageContent={() => <ReceiptPicture receipt={receipt} />}
    textContent={() => receiptText(receipt)}
  />
);
