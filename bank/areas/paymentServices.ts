/*
 * Lists third-party services, previews their price and takes payment for them by card or from a
 * deposit. Preview and payment both go through `read`, which checks the typed values and turns
 * service and values into one destination text. That text names the preview, so a payment is
 * matched to the preview of the same service with the same values. It is also stored with the
 * payment, which is how a second payment of something payable once is recognised.
 */
import {z} from 'zod';
import type {
  PaymentServiceItem,
  PaymentServicePreview,
  PaymentServiceReceiptInfo,
  PaymentServices,
} from '../../src/server/services/paymentServices';
import {paidServices, serviceGroups, singleServices, type PaidService} from '../data/paymentServices';
import {toUnits} from '../money';
import {byCard, describeDemandsOn, fromDeposit, inRials, previewName, purchase} from '../purchases/purchases';
import {nothing, Refusal, route, type Call} from '../route';
import {join, spoken, words, type Words} from '../words';

/**
 * The keys of `inputParameters` are the ids that `toItem` hands out: "1" for the first input, "2"
 * for the second.
 */
interface Wanted {
  paymentServiceId: string | number;
  inputParameters?: Record<string, string>;
}

/**
 * Marks these payments among all others of the bank; the reports pick them out by the same text.
 */
const SERVICE = 'THIRD_PARTY';
const trace = words('شماره پیگیری سازمان', 'Tracking number');

/**
 * For answers that carry both languages at once, where `spoken` would choose one by the request.
 */
const inBothLanguages = ({fa_ir, en_us}: Words) => ({title: fa_ir, foreignTitle: en_us});

/**
 * Input ids count from 1, and `read` looks the values up by the same rule. Changing one without
 * the other would shift every value to its neighbour.
 */
const toItem = ({id, title, inputs}: PaidService): PaymentServiceItem => ({
  id,
  ...inBothLanguages(title),
  inputParameters: inputs.map(({title: label, maxValueLength}, index) => ({
    id: index + 1,
    ...inBothLanguages(label),
    maxValueLength,
  })),
});

/** The service, what the customer has typed, and what that costs. */
const read = ({paymentServiceId, inputParameters = {}}: Wanted) => {
  // The id may come as text or as a number, so it is converted before comparing.
  const service = paidServices.find(({id}) => id === Number(paymentServiceId));
  if (!service) throw new Refusal('ServiceProviderNotFound');
  // Goes by the service's inputs, not by what was sent: a missing, empty or overlong value is
  // refused, an unknown key is ignored, and the values end up in the service's own order. An input
  // without a maximum accepts any length.
  const values = service.inputs.map(({maxValueLength = Infinity}, index) => {
    const value = inputParameters[index + 1] ?? '';
    if (!value || value.length > maxValueLength) throw new Refusal('invalid_parameter_value_error');
    return value;
  });
  const typedAmount = values[service.inputs.findIndex(({isAmount}) => isAmount)];
  // A fixed price wins; without one, the value typed into the amount input counts.
  const units = service.price ?? toUnits(typedAmount ?? '', 'IRR');
  // Service 5 with the values 77 and 50000 gives "5 77 50000". The fixed order of the values makes
  // the same request always give the same text.
  return {service, units, destination: [service.id, ...values].join(' ')};
};

/**
 * Shared by both payment routes, which differ in the `means` they pass on to `purchase`: the
 * fields of a card or those of a deposit.
 */
const pay = (
  call: Call<Wanted & {mobile?: string; email?: string}>,
  means: Parameters<typeof purchase>[2],
): Promise<PaymentServiceReceiptInfo> => {
  const {bank, fields, request} = call;
  const {service, units, destination} = read(fields);
  return bank.previews.carryOut(previewName(call, SERVICE, destination), undefined, fields, async () => {
    // Compares the whole destination, so the same service with another value counts as a different
    // payment. The search covers the payments of all customers.
    const isThis = (payment: {service: string; destination: string}) =>
      payment.service === SERVICE && payment.destination === destination;
    if (service.isPaidOnce && bank.payments.all.some(isThis)) throw new Refusal('duplicate_entity_error');
    const order = {
      service: SERVICE,
      destination,
      to: bank.ledger.own.outside.IRR,
      units,
      text: {title: service.title, description: join(destination)},
      purpose: {type: 'DEPOSIT_THIRD_PARTY_PAYMENT', destination: service.id},
    };
    // Messages and receipt follow only once the purchase has gone through; if it throws, nobody is
    // told of a payment.
    const {date, reference} = await purchase(call, order, means);
    const title = spoken(service.title, request);
    // Both addresses are optional, and a missing or empty one is skipped.
    for (const to of [fields.mobile, fields.email]) if (to) bank.sentMessages.push({to, text: title});
    return {
      title,
      ...inRials(units),
      payDate: date,
      switchResponseRRN: reference,
      outputParameters: [{...inBothLanguages(trace), value: reference.slice(-6)}],
    };
  });
};

const wanted = {
  paymentServiceId: z.union([z.string(), z.number()]),
  inputParameters: z.record(z.string(), z.string()).optional(),
};
/**
 * Each route adds its own means of payment to these fields. The objects are strict, so card fields
 * sent to the deposit route are refused.
 */
const payment = {...wanted, mobile: z.string().optional(), email: z.string().optional()};

export const paymentServiceRoutes = [
  route('session', 'get', 'payments/thirdParty/getPaymentServices', nothing, (): PaymentServices => ({
    payments: singleServices.map(toItem),
    serviceGroups: serviceGroups.map(({title, services}) => ({
      ...inBothLanguages(title),
      payments: services.map(toItem),
    })),
  })),
  route(
    'session',
    'post',
    'payments/thirdParty/getPaymentPreview',
    z.strictObject(wanted),
    (call): PaymentServicePreview => {
      // Reading comes first, so an unknown service or a bad value is refused before a preview is
      // remembered.
      const {service, units, destination} = read(call.fields);
      call.bank.previews.remember(previewName(call, SERVICE, destination));
      return {
        ...inBothLanguages(service.title),
        ...inRials(units),
        paymentServiceType: service.type,
        ...describeDemandsOn(call, units),
      };
    },
  ),
  route('session', 'post', 'payments/thirdParty/payment', z.strictObject({...payment, ...byCard}), call =>
    pay(call, call.fields),
  ),
  route(
    'customer',
    'post',
    'payments/thirdParty/depositPayment',
    z.strictObject({...payment, ...fromDeposit}),
    call => pay(call, call.fields),
  ),
];
