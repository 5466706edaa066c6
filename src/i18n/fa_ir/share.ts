export default {
  shareWith: 'اشتراک‌گذاری با',
  shareTitle: '',
  text: 'متن',
  image: 'تصویر',
  shareChooserMessage: 'لطفاً روش اشتراک‌گذاری را انتخاب کنید',
  shareFromTransactions: 'جزئیات تراکنش',
  share: 'اشتراک‌گذاری',
  copy: 'کپی',
  dateAndTime: 'تاریخ و ساعت',
  number: 'شماره {0}',
};
