export default {
  sectionUnavailable: 'This section is currently unavailable',
};
