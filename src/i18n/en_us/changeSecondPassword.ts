export default {
  title: 'Change second password',
  helpText: 'Please enter current and new second password',
  currentPassword: 'Current password',
  newPassword: 'New password',
  retypeNewPassword: 'Repeat new password',
  tooShort: 'The bank doesn’t take this password. Please choose a longer one, of up to 12 digits',
  changePassword: 'Change second password',
  changeSecondPasswordSuccess: 'Your second password has been successfully changed',
  invalidCardInfo:
    'The current second password, the CVV2 or the expiry date is not correct. Please check them.',
};
