export default {
  addToFavorite: 'افزودن به منتخب‌ها',
  removeFromFavorite: 'حذف از منتخب‌ها',
  removeFromFavoriteMessage: 'آیا از حذف «{0}» از منتخب‌ها مطمئن هستید؟',
  dropHere: 'اینجا رها کنید',
  maximumOverheadError: 'می‌توانید حداکثر چهار مورد به منتخب‌ها اضافه کنید',
  title: 'عنوان',
  selectColor: 'انتخاب رنگ',
  guideFavorites:
    'برای افزودن یک مورد به منتخب‌ها، انگشت خود را روی آن نگه دارید و آن را به بخش منتخب‌ها بکشید',
  emptyFavoriteListText: 'خدمات منتخب خود را به اینجا بکشید',
  errorFavoriteTitle: 'لطفاً عنوان را وارد کنید',
};
