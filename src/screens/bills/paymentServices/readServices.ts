/*
 * Builds the reader of the payable services from smaller ones: inputs within services, services
 * within groups.
 */
import type {
  PaymentServiceGroup,
  PaymentServiceInput,
  PaymentServiceItem,
  PaymentServices,
} from '../../../server/services/paymentServices';
import {asSent, count, listOf, record, text, withDefault} from '../../../util/readers';

/**
 * A missing title becomes '' and doesn't cost the entry; titleOf then turns to the other language.
 */
const titles = {title: withDefault(text, ''), foreignTitle: withDefault(text, '')};

/**
 * The id is required because typed values are sent under it.
 */
const readInput = record<PaymentServiceInput>({id: asSent(text), ...titles}, {maxValueLength: count});

/** The bank leaves out the inputs of a service that asks for nothing. */
const readService = record<PaymentServiceItem>(
  {id: asSent(text), inputParameters: listOf(readInput), ...titles},
  {},
);

const readGroup = record<PaymentServiceGroup>({payments: listOf(readService), ...titles}, {});

export const readServices = record<PaymentServices>(
  {payments: listOf(readService), serviceGroups: listOf(readGroup)},
  {},
);
