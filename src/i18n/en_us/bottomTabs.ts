export default {
  home: 'Home',
  dashboard: 'Dashboard',
  zelvo: 'Zelvo',
  profile: 'Profile',
};
