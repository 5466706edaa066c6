export default {
  DEBIT: 'کارت نقدی',
  CREDIT: 'کارت اعتباری',
  BONUS: 'کارت هدیه',
  LOAN: 'کارت تسهیلات',
};
