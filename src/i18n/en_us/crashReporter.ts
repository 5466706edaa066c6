export default {
  title: 'Error',
  restart: 'Restart the app',
};
