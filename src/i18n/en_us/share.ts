export default {
  shareWith: 'Share with',
  shareTitle: '',
  text: 'Text',
  image: 'Picture',
  shareChooserMessage: 'Please choose how you would like to share',
  shareFromTransactions: 'Sharing the statement',
  share: 'Share',
  copy: 'Copy',
  dateAndTime: 'Date and time',
  number: '{0} Number',
};
