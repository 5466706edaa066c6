export default {
  title: 'تغییر رمز دوم',
  helpText: 'لطفاً رمز دوم فعلی و رمز دوم جدید خود را وارد کنید',
  currentPassword: 'رمز فعلی',
  newPassword: 'رمز جدید',
  retypeNewPassword: 'تکرار رمز جدید',
  refusedPassword:
    'بانک یکی از این رمزها را نپذیرفت. لطفاً رمز فعلی را بررسی کنید یا رمز جدید بلندتری انتخاب کنید',
  changePassword: 'تغییر رمز دوم',
  changeSecondPasswordSuccess: 'رمز دوم شما تغییر کرد',
};
