import {safeToRepeat, readByGet} from '../operation';

export type TicketServiceType =
  | 'DEPOSIT_TO_DEPOSIT_TRANSFER'
  | 'DEPOSIT_TO_CARD_TRANSFER'
  | 'RTGS_TRANSFER'
  | 'ACH_TRANSFER'
  | 'POL_TRANSFER'
  | 'DEPOSIT_TOPUP_PAYMENT'
  | 'DEPOSIT_BILL_PAYMENT'
  | 'DEPOSIT_BATCH_BILL_PAYMENT'
  | 'DEPOSIT_LOAN_PAYMENT'
  | 'DEPOSIT_CREDIT_BILL_PAYMENT'
  | 'DEPOSIT_THIRD_PARTY_PAYMENT'
  | 'APPROVE_KARTABL'
  | 'EXECUTE_KARTABL'
  | 'TWO_PHASE_LOGIN'
  | 'SIGNUP'
  | 'RESET_STATIC_PASSWORD'
  | 'LOGIN'
  | 'CUSTOM';

export type TicketDestinationType =
  | 'DEPOSIT'
  | 'CARD'
  | 'IBAN'
  | 'BILL_ID'
  | 'MOBILE_NUMBER'
  | 'LOAN_NUMBER'
  | 'DOSSIER_NUMBER'
  | 'PAYMENT_SERVICE_ID'
  | 'OTHER';

/** What a ticket (a code sent by SMS) is asked for; it is good for nothing else. */
export interface TicketRequestData {
  serviceInfo: {
    type: TicketServiceType;
    amount?: number | string;
    source: {type: 'DEPOSIT' | 'CHANNEL' | 'KARTABL_ID'; value: number | string};
    destination?: {type: TicketDestinationType; value: number | string; name?: string};
  };
}

export const generateTicket = safeToRepeat<void>('customers/generateTicket', undefined, {
  byQuery: true,
  bringsCode: true,
});

export const generateCheckedTicket = safeToRepeat<TicketRequestData>(
  'customers/generateTicket',
  ['serviceInfo'],
  {bringsCode: true},
);

export interface OtpChallengeValues {
  otpChallengeValues: {first: string};
}

export const getOtpChallengeValues = readByGet<void, OtpChallengeValues>('customers/otpChallengeValues');

interface PaymentServiceDetail {
  paymentServiceId?: number | string;
  inputParameters?: unknown;
  paymentServiceName?: string;
}

export interface SecondPasswordRequest {
  pan: string;
  amount?: number | string;
  processType?: string;
  processDetailType?: string;
  processDetailValue?: string;
  isPaymentService?: boolean;
  paymentServiceDetail?: PaymentServiceDetail;
}

/** Has a card's second password, good for one payment, sent by SMS. */
export const requestOtp = safeToRepeat<SecondPasswordRequest>(
  'otp/requestOtp',
  params => ({
    pan: params.pan,
    amount: params.amount,
    processType: params.processType || 'INVESTIGATE_REQUEST',
    ...(params.processDetailType && {
      detail: {type: params.processDetailType, value: params.processDetailValue},
    }),
    ...(params.isPaymentService && {
      isPaymentService: true,
      paymentServiceDetail: params.paymentServiceDetail ?? {},
    }),
  }),
  {bringsCode: true},
);
