export default {
  emptyBranchList: 'شعبه‌ای پیدا نشد',
  code: 'کد شعبه',
  phoneNumber: 'شماره تلفن',
  fax: 'شماره نمابر',
  address: 'نشانی',
  unKnown: 'نامشخص',
  branches: 'شعبه‌ها',
};
