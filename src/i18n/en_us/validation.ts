export default {
  fillBlankInputs: 'Please fill in the blank fields',
  titleMustBeValue: 'Please enter a title',
  loginPlease: 'Please log in',
  billListNotClearForPayment: 'There is no bill in the list that can be paid',
  passwordStrengthLevelInfo: 'Password strength information',
  passwordMinLength: 'Password minimum length',
  passwordIsLowerCase: 'At least one lower-case letter',
  passwordIsNonAlphaNumeric: 'At least one symbol, such as * or =',
  passwordIsNumeric: 'At least one digit',
  passwordIsUpperCase: 'At least one upper-case letter',
  server_busy_error: 'The information was not saved. Please try again.',
};
