export default {
  fillBlankInputs: 'لطفاً همه کادرها را پر کنید',
  titleMustBeValue: 'لطفاً عنوان را وارد کنید',
  loginPlease: 'لطفاً وارد شوید',
  billListNotClearForPayment: 'قبض قابل پرداختی در فهرست نیست',
  passwordStrengthLevelInfo: 'راهنمای قدرت رمز',
  passwordMinLength: 'حداقل طول رمز',
  passwordIsLowerCase: 'حداقل یک حرف کوچک انگلیسی',
  passwordIsNonAlphaNumeric: 'حداقل یک نشانه، مانند * یا =',
  passwordIsNumeric: 'حداقل یک رقم',
  passwordIsUpperCase: 'حداقل یک حرف بزرگ انگلیسی',
  server_busy_error: 'اطلاعات ذخیره نشد. لطفاً دوباره تلاش کنید.',
};
