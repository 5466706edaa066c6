export default {
  title: 'تغییر رمز دوم',
  helpText: 'لطفاً رمز دوم فعلی و رمز دوم جدید خود را وارد کنید',
  currentPassword: 'رمز فعلی',
  newPassword: 'رمز جدید',
  retypeNewPassword: 'تکرار رمز جدید',
  tooShort: 'بانک این رمز را نپذیرفت. لطفاً رمزی بلندتر، تا ۱۲ رقم، انتخاب کنید',
  changePassword: 'تغییر رمز دوم',
  changeSecondPasswordSuccess: 'رمز دوم شما تغییر کرد',
  invalidCardInfo: 'رمز دوم فعلی، CVV2 یا تاریخ انقضا درست نیست. لطفاً آن‌ها را بررسی کنید.',
};
