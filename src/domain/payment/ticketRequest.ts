import type {
  TicketDestinationType,
  TicketRequestData,
  TicketServiceType,
} from '../../server/services/tickets';
import type {PaymentOptions, TransactionType} from './PaymentOptions';

interface Subject {
  type: TicketServiceType;
  /** The receiver or purpose of the payment, if the bank wants it. */
  destination?: (options: PaymentOptions) => {
    type: TicketDestinationType;
    value?: number | string;
    name?: string;
  };
  /** The amount isn't sent, because the bank knows it. */
  hasNoAmount?: true;
}

const transferTo =
  (type: TicketDestinationType): Subject['destination'] =>
  ({destination: value, destinationName: name}) => ({type, value, name});

const SUBJECTS: Record<TransactionType, Subject | undefined> = {
  // The bank has tickets only for what a deposit pays.
  cardToCard: undefined,
  cardToDeposit: undefined,
  cardToIban: undefined,
  depositToDeposit: {type: 'DEPOSIT_TO_DEPOSIT_TRANSFER', destination: transferTo('DEPOSIT')},
  depositToCard: {type: 'DEPOSIT_TO_CARD_TRANSFER', destination: transferTo('CARD')},
  depositToIbanPol: {type: 'POL_TRANSFER', destination: transferTo('IBAN')},
  depositToIbanAch: {type: 'ACH_TRANSFER', destination: transferTo('IBAN')},
  depositToIbanRtgs: {type: 'RTGS_TRANSFER', destination: transferTo('IBAN')},
  depositBillPayment: {
    type: 'DEPOSIT_BILL_PAYMENT',
    destination: ({billList}) => ({type: 'BILL_ID', value: billList?.[0]?.billId}),
  },
  depositBatchBillPayment: {type: 'DEPOSIT_BATCH_BILL_PAYMENT'},
  depositTopupPayment: {
    type: 'DEPOSIT_TOPUP_PAYMENT',
    destination: ({mobileNumber}) => ({type: 'MOBILE_NUMBER', value: mobileNumber}),
  },
  depositLoanPayment: {
    type: 'DEPOSIT_LOAN_PAYMENT',
    destination: ({loanPayId}) => ({type: 'LOAN_NUMBER', value: loanPayId}),
  },
  depositThirdPartyPayment: {
    type: 'DEPOSIT_THIRD_PARTY_PAYMENT',
    destination: ({paymentServiceDetail: {paymentServiceId, paymentServiceName} = {}}) => ({
      type: 'PAYMENT_SERVICE_ID',
      value: paymentServiceId,
      name: paymentServiceName,
    }),
    hasNoAmount: true,
  },
  depositCreditBillPayment: {
    type: 'DEPOSIT_CREDIT_BILL_PAYMENT',
    destination: ({dossierNumber}) => ({type: 'DOSSIER_NUMBER', value: dossierNumber}),
  },
};

/**
 * The request for a ticket (a code sent by SMS) that confirms a payment from a deposit. Undefined if the bank has no
 * tickets for this kind of payment.
 */
export const getTicketRequestData = (
  depositNumber: string,
  options: PaymentOptions,
): TicketRequestData | undefined => {
  const subject = options.transactionType && SUBJECTS[options.transactionType];
  if (!subject) return undefined;
  const destination = subject.destination?.(options);
  return {
    serviceInfo: {
      type: subject.type,
      source: {type: 'DEPOSIT', value: depositNumber},
      amount: subject.hasNoAmount ? undefined : options.amount,
      destination: destination && {
        type: destination.type,
        value: String(destination.value ?? ''),
        name: destination.name || undefined,
      },
    },
  };
};
