import type {ReceiptLine} from '../../../components/receipt/receipt';
import {i18n} from '../../../i18n/i18n';
import type {PaymentServiceInput} from '../../../server/services/paymentServices';
import {formatAmountWithCurrency, separateNumberWithCommas} from '../../../util/amounts';
import {localizeNumbers} from '../../../util/digits';
import type {PricedService} from './previewService';
import {titleOf} from './titles';

/** The amount of the payment says it already. */
const isAmount = ({foreignTitle}: PaymentServiceInput): boolean => /amount/i.test(foreignTitle);

/** What is paid for, without its price: the service, and what the customer has typed into its form. */
export const subjectOf = (service: PricedService): [ReceiptLine, ...ReceiptLine[]] => {
  const {selectedPayment, confirmData, inputParameters} = service;
  return [
    {
      label: i18n('thirdPartyPayments.paymentType'),
      value: localizeNumbers(separateNumberWithCommas(titleOf(confirmData))),
    },
    ...selectedPayment.inputParameters.map((input): ReceiptLine => ({
      label: titleOf(input),
      value: localizeNumbers(inputParameters[input.id] ?? ''),
      only: isAmount(input) ? ['text'] : undefined,
    })),
  ];
};

/** What is paid for: looked at before the payment, and shown again when it was paid before. */
export const detailsOf = (service: PricedService): ReceiptLine[] => {
  const {amount, currency} = service.confirmData;
  const [type, ...inputs] = subjectOf(service);
  const price = {
    label: i18n('thirdPartyPayments.paymentAmount'),
    value: formatAmountWithCurrency(amount, currency),
  };
  return [type, price, ...inputs];
};
