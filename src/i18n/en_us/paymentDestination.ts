export default {
  CARD: 'To card',
  DEPOSIT: 'To Deposit',
  IBAN: 'To IBAN',
};
