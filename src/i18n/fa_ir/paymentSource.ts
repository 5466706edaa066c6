export default {
  CARD: 'از کارت',
  DEPOSIT: 'از سپرده',
  IBAN: 'از شبا',
};
