/*
 * Turns the outcome of paying a service into a receipt for the screen and for sharing as text. The
 * presence of info chooses between the two kinds: a payment made now, told from the bank's answer,
 * or one made before, told from the service alone. Picture, title and colour all follow from the
 * service's type through one lookup.
 */
import type {Receipt} from '../../../components/receipt/receipt';
import {sourceLine, timeLine} from '../../../components/receipt/receiptLines';
import type {PaidFrom} from '../../../domain/payment/paidFrom';
import {i18n} from '../../../i18n/i18n';
import type {SeenIn} from '../../../i18n/keys';
import type {PaymentServiceReceiptInfo} from '../../../server/services/paymentServices';
import {Colors} from '../../../theme/Colors';
import {Images} from '../../../theme/Images';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {localizeNumbers} from '../../../util/digits';
import {replacePlaceholders} from '../../../util/placeholders';
import {paidBeforeText} from '../paidBeforeText';
import {detailsOf, subjectOf} from './details';
import type {PricedService} from './previewService';
import {titleOf} from './titles';

/**
 * payService gives info and paymentSource together or leaves out both.
 */
export interface ServiceReceiptInputs {
  service: PricedService;
  /** Absent when the same was paid before. */
  info?: PaymentServiceReceiptInfo;
  /** Absent when nothing was paid now. */
  paymentSource?: PaidFrom;
  /** The list that shows an earlier attempt with an unknown outcome. */
  earlier?: SeenIn;
}

/**
 * Has no date, amount or source, since no money moved this time.
 */
const paidBefore = ({service, earlier}: ServiceReceiptInputs): Receipt => ({
  status: 'repeated',
  outcome: paidBeforeText(earlier),
  title: i18n('thirdPartyPayments.paymentService'),
  lines: detailsOf(service),
  textHead: [i18n('thirdPartyPayments.paymentService')],
  textFoot: i18n('thirdPartyPayments.billAlreadyPaid'),
});

const paidNow = (
  info: PaymentServiceReceiptInfo,
  {paymentSource, service}: ServiceReceiptInputs,
): Receipt => {
  const {title, payDate: date, switchResponseRRN, outputParameters} = info;
  const amount = formatAmountWithCurrency(info.amount, info.currency);
  // With two output parameters there are two lines, and the first alone carries the service's
  // picture; with none, or an empty list, subjectOf describes the service instead. The source is
  // marked for the screen only and the amount line for the text only.
  return {
    status: 'done',
    outcome: i18n('thirdPartyPayments.successPayment'),
    title: replacePlaceholders(i18n('thirdPartyPayments.paymentOf'), title),
    date,
    amount,
    lines: [
      ...(outputParameters?.length
        ? outputParameters.map((output, index) => ({
            label: titleOf(output),
            value: localizeNumbers(output.value),
            logo: index === 0 ? pictureOf(service) : undefined,
          }))
        : subjectOf(service)),
      paymentSource && {...sourceLine(paymentSource), only: ['screen']},
      {label: i18n('thirdPartyPayments.paymentAmount'), value: amount, only: ['text']},
      timeLine(date),
      {label: i18n('thirdPartyPayments.traceNumber'), value: switchResponseRRN},
    ],
    textHead: [i18n('thirdPartyPayments.paymentService')],
    textFoot: i18n('thirdPartyPayments.successPayment'),
  };
};

/**
 * A missing type, or one without a picture, counts as OTHER. Only the pictures are checked, so a
 * type added there also needs its entry in Colors.types and among the thirdPartyPayments.types
 * texts.
 */
const kindOf = ({confirmData: {paymentServiceType: type}}: PricedService) =>
  type && type in Images.thirdPartyPayments ? type : 'OTHER';

export const pictureOf = (service: PricedService) => Images.thirdPartyPayments[kindOf(service)];

export const kindTitleOf = (service: PricedService): string =>
  i18n(`thirdPartyPayments.types.${kindOf(service)}`);

/**
 * The colour is set here for both kinds of receipt, so neither builder has to know it.
 */
export const serviceReceipt = (inputs: ServiceReceiptInputs): Receipt => ({
  ...(inputs.info ? paidNow(inputs.info, inputs) : paidBefore(inputs)),
  color: Colors.types[kindOf(inputs.service)],
});
