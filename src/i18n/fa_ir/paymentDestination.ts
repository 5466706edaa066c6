export default {
  CARD: 'به کارت',
  DEPOSIT: 'به سپرده',
  IBAN: 'به شبا',
};
