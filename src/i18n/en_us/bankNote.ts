export default {
  screenTitle: 'Message from the bank',
  screenSubtitle: 'Message from the bank',
  alertTitle: 'Message from the bank',
  buttons: {
    readMore: 'Read more',
    close: 'Close',
  },
};
