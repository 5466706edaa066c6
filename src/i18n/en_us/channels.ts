export default {
  mobile: 'Mobile Bank',
  internetBank: 'Internet Bank',
};
