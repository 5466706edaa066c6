export default {
  title: 'Change second password',
  helpText: 'Please enter current and new second password',
  currentPassword: 'Current password',
  newPassword: 'New password',
  retypeNewPassword: 'Repeat new password',
  refusedPassword:
    'The bank doesn’t take one of these passwords. Please check the current one, or choose a longer new one',
  changePassword: 'Change second password',
  changeSecondPasswordSuccess: 'Your second password has been successfully changed',
};
