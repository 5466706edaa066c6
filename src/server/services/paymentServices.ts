import {changeByCard, changeWithResult, readByGet, readByPost, type Operation} from '../operation';
import type {Amount, ServerDate} from '../values';
import type {CardSecrets} from './cards';
import type {ConstraintsValues, PreviewConstraints} from './secondFactors';

interface Titled {
  /** In the build's default language. */
  title: string;
  /** In the other language. */
  foreignTitle: string;
}

/** A field of a service's form. */
export interface PaymentServiceInput extends Titled {
  id: number | string;
  maxValueLength?: number;
}

/** Something that another organisation is paid for. */
export interface PaymentServiceItem extends Titled {
  id: number | string;
  inputParameters: PaymentServiceInput[];
}

export interface PaymentServiceGroup extends Titled {
  payments: PaymentServiceItem[];
}

export interface PaymentServices {
  /** The services that belong to no group. */
  payments: PaymentServiceItem[];
  serviceGroups: PaymentServiceGroup[];
}

export const getPaymentServices = readByGet<void, PaymentServices>('payments/thirdParty/getPaymentServices');

export type PaymentServiceType =
  | 'WATER_BILL'
  | 'ELECTRICITY'
  | 'GAS_BILL'
  | 'PHONE_BILL'
  | 'MOBILE_PHONE_BILL'
  | 'MUNICIPALITY_BILL'
  | 'TAX_BILL'
  | 'POLICE_BILL'
  | 'OTHER';

/** The service and what the customer has typed, by the ids of the inputs. */
interface ServiceRequest {
  paymentServiceId: PaymentServiceItem['id'];
  inputParameters?: Record<string, string>;
}

export interface PaymentServicePreview extends Titled, PreviewConstraints {
  amount: Amount;
  currency: string;
  paymentServiceType?: PaymentServiceType;
}

export const getPaymentPreview = readByPost<ServiceRequest, PaymentServicePreview>(
  'payments/thirdParty/getPaymentPreview',
  ['paymentServiceId', 'inputParameters'],
);

interface ServicePayment extends ServiceRequest {
  /** Where the receipt goes. */
  mobile?: string;
  email?: string;
}

type CardServicePayment = ServicePayment & CardSecrets & {paymentSource: 'CARD'};

interface DepositServicePayment extends ServicePayment {
  paymentSource: 'DEPOSIT';
  depositNumber: string;
  constraints?: ConstraintsValues;
}

export interface PaymentServiceReceiptInfo {
  title: string;
  amount: Amount;
  currency: string;
  payDate?: ServerDate;
  /** The reference number. */
  switchResponseRRN?: string;
  outputParameters?: (Titled & {value: string})[];
}

const payServiceByCard = changeByCard<CardServicePayment, PaymentServiceReceiptInfo>(
  'payments/thirdParty/payment',
  ['paymentServiceId', 'inputParameters', 'pan', 'pin', 'cvv2', 'expirationDate', 'mobile', 'email'],
);

const payServiceByDeposit = changeWithResult<DepositServicePayment, PaymentServiceReceiptInfo>(
  'payments/thirdParty/depositPayment',
  ['depositNumber', 'paymentServiceId', 'inputParameters', 'constraints', 'mobile', 'email'],
);

/** Fails with "duplicate_entity_error" when it was paid before. */
export const paymentServicesPayment: Operation<
  CardServicePayment | DepositServicePayment,
  PaymentServiceReceiptInfo
> = payment => (payment.paymentSource === 'CARD' ? payServiceByCard(payment) : payServiceByDeposit(payment));
