export default {
  screenTitle: 'Message from the bank',
  screenSubtitle: 'Bank Note',
  alertTitle: 'Bank Note',
  buttons: {
    readMore: 'Read more',
    close: 'Close',
  },
};
