export default {
  sectionUnavailable: 'این بخش در حال حاضر در دسترس نیست',
};
