export default {
  depositNumber: 'شماره سپرده',
  depositNumberBankName: 'شماره سپرده بانک %bankName%',
  calculateIban: 'محاسبه شماره شبا',
  ibanNumber: 'شماره شبا',
  favoriteIban: 'شماره‌های شبای ذخیره شده',
  ibanNickname: 'عنوان برای ذخیره',
  title: 'عنوان',
  calculateIbanInfo: 'برای محاسبه شماره شبا، شماره سپرده را وارد کنید',
  savedInquiries: 'شماره‌های شبای ذخیره شده',
  exceptions: {
    invalid_traditional_number_error: 'شماره سپرده معتبر نیست',
  },
};
