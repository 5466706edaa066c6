export default {
  modalTitle: 'App update',
  forceUpdateMessage: 'To Continue, Please Update {0}',
  normalUpdateMessage: 'For Better Performance, Update {0}',
  isUpdatingMessage: 'The update is being downloaded. Please wait.',
  recentChanges: 'Recent changes',
  update: 'Update',
  newUpdateExist: 'A new version is available',
  usingLastVersion: 'You are using the latest version',
  globalChange: 'General improvements',
  notNow: 'Not now',
  ok: 'OK',
};
