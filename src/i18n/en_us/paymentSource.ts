export default {
  CARD: 'From card',
  DEPOSIT: 'From Deposit',
  IBAN: 'From IBAN',
};
