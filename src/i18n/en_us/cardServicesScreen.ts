export default {
  cardServices: 'Card services',
  payBill: 'Bill payment',
  topUp: 'Top-up',
  login: 'Log in',
};
