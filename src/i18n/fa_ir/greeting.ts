export default {
  goodDay: 'روز به‌خیر',
  goodNight: 'شب به‌خیر',
};
