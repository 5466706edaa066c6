export default {
  screenTitle: 'پیام بانک',
  screenSubtitle: 'پیام بانک',
  alertTitle: 'پیام بانک',
  buttons: {
    readMore: 'ادامه پیام',
    close: 'بستن',
  },
};
