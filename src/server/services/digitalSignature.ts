import {act, ask} from '../operation';

/** Asks for the data that the device signs so that the bank carries out the operation described. */
export const generateDigitalSignatureRawData = ask<
  {serviceName?: string; serviceInfo?: object},
  {digitalSignatureInfo?: {rawData: string}}
>('digitalSignature/generateRawData', ['serviceName', 'serviceInfo']);

export const confirmDigitalSignature = act<{
  transactionId: string;
  signature: string;
  status: 'ACCEPTED' | 'REJECTED';
}>('digitalSignature/confirm', ['transactionId', 'signature', 'status']);
