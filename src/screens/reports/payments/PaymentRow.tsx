/*
 * Draws one payment as a report row with a share button, and prepares the receipt that the button
 * shares. Both are built from factsOf, so the row and the receipt show the same labels and values.
 * The button reaches the share component through a ref.
 */
import {useRef} from 'react';
import type {Receipt} from '../../../components/receipt/receipt';
import {ReceiptShare} from '../../../components/receipt/ReceiptShare';
import type {CustomShare} from '../../../components/share/CustomShare';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {PaymentReportItem} from '../../../server/services/reportItems';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Images} from '../../../theme/Images';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {dayWhen} from '../../../util/dateFormats';
import {ReportRow} from '../ReportRow';

/**
 * Typed by plain string so that a bill type from the bank can be the key. A type without a picture
 * gives undefined.
 */
const logos: Readonly<Record<string, number>> = Images.thirdParty;

/**
 * A true result means billType is set, which is what the uses of billType! below rely on.
 */
const isBill = ({billType}: PaymentReportItem): boolean => Boolean(billType) && billType !== 'UNKNOWN';

/**
 * A bill is named by its type, with the service name to fall back on if the type has no text.
 * Other payments go by the service name, which may be undefined.
 */
const nameOf = (item: PaymentReportItem): string | undefined =>
  isBill(item) ? textOfCode('bill.types', item.billType, item.paymentServiceName) : item.paymentServiceName;

/**
 * The order matters: toReceipt takes the first entry as the name and the second as the amount.
 */
const factsOf = (item: PaymentReportItem) => [
  [i18n('transferReport.payment_billType'), nameOf(item)] as const,
  [i18n('transferReport.amount'), formatAmountWithCurrency(item.paymentAmount)] as const,
  [i18n('transferReport.referenceNumber'), item.referenceNumber] as const,
  [
    i18n('transferReport.paymentType'),
    textOfCode('transferReport.paymentTypes', item.paymentClient, ''),
  ] as const,
];

/** The payment as a receipt to share with other apps. */
const toReceipt = (item: PaymentReportItem): Receipt => {
  // Splitting the facts lets the name get a logo and the date go in after the amount. The
  // reference number and payment type follow as rest. A payment that isn't a bill gets the
  // 'UNKNOWN' logo here, though the row shows none.
  const [name, amount, ...rest] = factsOf(item).map(([label, value]) => ({label, value}));
  return {
    status: 'done',
    outcome: '',
    title: i18n('transfer.transferTypes.payments'),
    date: item.paymentDate,
    lines: [
      name && {...name, logo: logos[isBill(item) ? item.billType! : 'UNKNOWN']},
      amount,
      {label: i18n('transferReport.transactionDate'), value: dayWhen(item.paymentDate), only: ['text']},
      ...rest,
    ],
    textHead: [],
  };
};

/** One paid bill or service. */
export const PaymentRow = ({item}: {item: PaymentReportItem}) => {
  const share = useRef<CustomShare>(null);
  return (
    <>
      <ReportRow
        dateLabel={i18n('transferReport.transactionDate')}
        date={item.paymentDate}
        logo={isBill(item) ? logos[item.billType!] : undefined}
        lines={factsOf(item)}
        actions={[
          {
            icon: Icons.share,
            color: Colors.shareButton,
            title: i18n('share.share'),
            // The ref is null until ReceiptShare is mounted, and a press then does nothing.
            onPress: () => share.current?.show(),
          },
        ]}
      />
      <ReceiptShare ref={share} receipt={toReceipt(item)} />
    </>
  );
};
