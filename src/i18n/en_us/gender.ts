export default {
  MALE: 'Mr.',
  FEMALE: 'Mrs.',
  LEGAL: '',
  PUBLIC: '',
};
