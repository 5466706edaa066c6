export default {
  widgetStore: 'زدادو',
  setting: 'تنظیمات',
  logout: 'خروج',
  firstLoginMessage: 'خوش آمدید. این اولین ورود شماست.',
  lastLogin: 'آخرین ورود',
  cif: 'شماره مشتری',
  userOperationHistory: 'رسیدها',
};
