export default {
  cardServices: 'خدمات کارت',
  payBill: 'پرداخت قبض',
  topUp: 'شارژ سیم‌کارت',
  login: 'ورود',
};
