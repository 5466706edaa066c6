import {change, readByPost} from '../operation';

/** Asks for the data that the device signs so that the bank carries out the operation described. */
export const generateDigitalSignatureRawData = readByPost<
  {serviceName?: string; serviceInfo?: object},
  {digitalSignatureInfo?: {rawData: string}}
>('digitalSignature/generateRawData', ['serviceName', 'serviceInfo']);

export const confirmDigitalSignature = change<{
  transactionId: string;
  signature: string;
  status: 'ACCEPTED' | 'REJECTED';
}>('digitalSignature/confirm', ['transactionId', 'signature', 'status'], {isRepeatable: true});
