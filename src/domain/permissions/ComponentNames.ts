/** The buttons, fields and report entries that depend on a permission. */
export const ComponentNames = {
  cardTransactionsButton: 'cardTransactionsButton',
  depositTransactionsButton: 'depositTransactionsButton',
  changePasswordButton: 'changePasswordButton',
  changeSecondPasswordButton: 'changeSecondPasswordButton',
  loanListItemAutoPaymentButton: 'loanListItemAutoPaymentButton',
  loanDetailsButton: 'loanDetailsButton',
  changeUsernameButton: 'changeUsernameButton',
  cardNickname: 'cardNickname',
  depositNickname: 'depositNickname',
  cardSecondPassword: 'cardSecondPassword',
  creditDossierPayButton: 'creditDossierPayButton',
  creditDossierBillButton: 'creditDossierBillButton',
  creditDossierBillTransactionButton: 'creditDossierBillTransactionButton',
  // This value is agreed, although a permission of another report has the same name.
  rtgsReport: 'getTransferList',
  achReport: 'achReport',
  continuousReport: 'continuousReport',
  continuousDestinationReport: 'continuousDestinationReport',
  institutionStatement: 'institutionStatement',
  getCardPayments: 'getCardPayments',
  getPayments: 'getPayments',
  digitalReceipt: 'digitalReceipt',
  newChequeRequest: 'newChequeRequest',
  saveAndDeleteContact: 'saveContact',
  issueCheque: 'issueCheque',
  acceptOrRejectCheque: 'acceptOrRejectCheque',
  transferCheque: 'transferCheque',
  smsActivation: 'smsActivation',
} as const;

/**
 * The union of the values, not of the keys: it contains "getTransferList" and "saveContact", but
 * neither "rtgsReport" nor "saveAndDeleteContact". Code that holds a key must therefore look the
 * value up first, as listOfPayment does with ComponentNames[report]. The union stays this narrow
 * only because the object is declared "as const"; without that it would widen to string, and a
 * mistyped name would compile.
 */
export type ComponentName = (typeof ComponentNames)[keyof typeof ComponentNames];
