export default {
  MALE: 'آقای',
  FEMALE: 'خانم',
  LEGAL: '',
  PUBLIC: '',
};
