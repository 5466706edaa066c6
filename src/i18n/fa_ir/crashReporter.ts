export default {
  title: 'خطا',
  restart: 'اجرای دوباره برنامه',
};
