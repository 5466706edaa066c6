export default {
  branch: 'شعبه‌ها',
  atm: 'خودپردازها',
  name: 'نام',
  address: 'نشانی',
  phoneNumber: 'شماره تلفن',
  faxNumber: 'شماره نمابر',
  currentLocation: 'موقعیت من',
  exceptions: {
    emptyBranchList: 'شعبه‌ای پیدا نشد',
    emptyAtmList: 'خودپردازی پیدا نشد',
    cannotAccessCurrentLocation:
      'موقعیت مکانی شما در دسترس نیست. لطفاً آن را روشن کنید و در تنظیمات گوشی، اجازه دسترسی به آن را بدهید.',
  },
};
