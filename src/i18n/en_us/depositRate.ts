export default {
  emptyMessage: 'No rate was found',
  subTitle: '{0} bank deposits rate',
  code: 'Code',
  currency: 'Currency',
  rate: 'Rate',
  percent: 'percent',
};
