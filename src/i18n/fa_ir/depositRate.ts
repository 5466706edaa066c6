export default {
  emptyMessage: 'نرخی پیدا نشد',
  subTitle: 'نرخ سود سپرده‌های بانک {0}',
  code: 'کد',
  currency: 'ارز',
  rate: 'نرخ سود',
  percent: 'درصد',
};
