export default {
  modalTitle: 'به‌روزرسانی برنامه',
  forceUpdateMessage: 'برای ادامه، {0} را به‌روزرسانی کنید',
  normalUpdateMessage: 'برای عملکرد بهتر، {0} را به‌روزرسانی کنید',
  isUpdatingMessage: 'به‌روزرسانی در حال دریافت است. لطفاً صبر کنید.',
  recentChanges: 'تغییرات اخیر',
  update: 'به‌روزرسانی',
  newUpdateExist: 'نسخه جدیدی در دسترس است',
  usingLastVersion: 'شما از آخرین نسخه استفاده می‌کنید',
  globalChange: 'بهبودهای کلی',
  notNow: 'بعداً',
  ok: 'متوجه شدم',
};
