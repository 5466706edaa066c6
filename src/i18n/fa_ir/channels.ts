export default {
  mobile: 'همراه‌بانک',
  internetBank: 'اینترنت‌بانک',
};
