const DETAIL_TYPES = [
  'DEPOSIT',
  'CARD',
  'IBAN',
  'BILL_ID',
  'SERIES_ID',
  'DOSSIER_NUMBER',
  'LOAN_NUMBER',
  'MOBILE_NUMBER',
  'PAYMENT_SERVICE_ID',
  'KARTABL_ID',
  'CHANNEL',
  'AMOUNT',
  'DATE',
  'TEXT',
  'BRANCH_NAME',
  'BRANCH_CODE',
  'CUSTOMER_ID',
  'USER_CODE',
] as const;

/** What a detail of a pushed operation is. */
export type DetailType = (typeof DETAIL_TYPES)[number];

/** The bank has another name for this one only. */
const SERVER_NAMES: Partial<Record<DetailType, string>> = {BILL_ID: 'BILL_PAYMENT_ID'};

export const DetailType = {
  convert: (serverName = ''): DetailType | undefined =>
    DETAIL_TYPES.find(type => (SERVER_NAMES[type] ?? type) === serverName.toUpperCase()),
};
