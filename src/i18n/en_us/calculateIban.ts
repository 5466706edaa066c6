export default {
  depositNumber: 'Deposit number',
  depositNumberBankName: '%bankName% bank deposit number',
  calculateIban: 'Calculate IBAN',
  ibanNumber: 'IBAN',
  favoriteIban: 'Saved IBANs',
  ibanNickname: 'Title for saving',
  title: 'Title',
  calculateIbanInfo: 'Enter the deposit number to calculate its IBAN',
  savedInquiries: 'Saved IBANs',
  exceptions: {
    invalid_traditional_number_error: 'Invalid deposit number',
  },
};
