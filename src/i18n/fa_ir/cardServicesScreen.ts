export default {
  cardServices: 'خدمات کارت',
  payBill: 'پرداخت قبض',
  topUp: 'خرید شارژ',
  login: 'ورود',
};
