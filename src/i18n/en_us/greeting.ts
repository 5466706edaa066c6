export default {
  goodDay: 'Good day',
  goodNight: 'Good evening',
};
