import type {
  PaymentServiceGroup,
  PaymentServiceInput,
  PaymentServiceItem,
  PaymentServices,
} from '../../../server/services/paymentServices';
import {asSent, listOf, number, record, text, withDefault} from '../../../util/readers';

const titles = {title: withDefault(text, ''), foreignTitle: withDefault(text, '')};

const readInput = record<PaymentServiceInput>({id: asSent(text), ...titles}, {maxValueLength: number});

/** The bank leaves out the inputs of a service that asks for nothing. */
const readService = record<PaymentServiceItem>(
  {id: asSent(text), inputParameters: withDefault(listOf(readInput), []), ...titles},
  {},
);

const readGroup = record<PaymentServiceGroup>(
  {payments: withDefault(listOf(readService), []), ...titles},
  {},
);

export const readServices = ({payments, serviceGroups}: PaymentServices): PaymentServices => ({
  payments: listOf(readService)(payments) ?? [],
  serviceGroups: listOf(readGroup)(serviceGroups) ?? [],
});
