export default {
  TransactionsSmsActivation: {
    title: 'پیامک تراکنش‌ها',
    description: 'دریافت پیامک برای هر تراکنش سپرده‌های شما',
    commission: 'بابت کارمزد اشتراک از سپرده انتخابی برداشت می‌شود',
    commissionAmount: 'کارمزد اشتراک',
    mobile: 'شماره همراه',
    changeMobile: 'برای تغییر شماره همراه، لطفاً با بانک تماس بگیرید',
    subscriptionInfo:
      'در پایان اشتراک، اگر موجودی سپرده برای کارمزد کافی باشد، اشتراک به‌صورت خودکار تمدید می‌شود',
    chooseDepositForCommission: 'لطفاً سپرده‌ای را که کارمزد از آن برداشت می‌شود انتخاب کنید',
    successMsg: 'درخواست پیامک تراکنش‌ها ثبت شد. به‌زودی پیام تأیید را دریافت می‌کنید.',
    alreadyActivated: 'این خدمت برای شما فعال است',
  },
  changePassword: {
    title: 'تغییر رمز عبور',
    description: 'انتخاب رمز عبور جدید برای ورود',
  },
  changeSecondPassword: {
    title: 'تغییر رمز دوم سپرده',
    description: 'انتخاب رمز دوم جدید برای پرداخت از سپرده‌ها',
  },
  enableFingerPrint: {
    title: 'ورود با اثر انگشت',
    description: 'استفاده از اثر انگشت به جای رمز عبور',
  },
  enableFaceID: {
    title: 'ورود با تشخیص چهره',
    description: 'استفاده از تشخیص چهره به جای رمز عبور',
  },
  changeUsername: {
    title: 'تغییر نام کاربری',
    description: 'انتخاب نام کاربری جدید برای ورود',
  },
  checkUpdate: {
    title: 'بررسی به‌روزرسانی',
    description: 'آگاهی از نسخه جدید برنامه',
  },
  calendar: {
    title: 'تقویم',
    description: 'انتخاب تقویم شمسی یا میلادی',
  },
};
