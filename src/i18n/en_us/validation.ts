export default {
  fillBlankInputs: 'Please fill-in the blank fields',
  titleMustBeValue: 'The title should not leave blank',
  loginPlease: 'Please log in',
  billListNotClearForPayment: 'The list of bills is not available for payment',
  passwordStrengthLevelInfo: 'Password Strength Information',
  passwordMinLength: 'Password minimum length',
  passwordIsLowerCase: 'At least one lower-case letter',
  passwordIsNonAlphaNumeric: 'At least one symbol, such as * or =',
  passwordIsNumeric: 'At least one digit',
  passwordIsUpperCase: 'At least one upper-case letter',
  server_busy_error: 'The information was not saved. Please try again.',
};
