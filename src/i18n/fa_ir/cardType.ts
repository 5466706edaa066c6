export default {
  DEBIT: 'کارت نقدی',
  CREDIT: 'کارت اعتباری',
  BONUS: 'بن‌کارت',
  LOAN: 'کارت تسهیلات',
};
