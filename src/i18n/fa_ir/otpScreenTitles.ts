export default {
  narvan: 'رمزساز نارون',
  sepidar: 'رمزساز سپیدار',
  baran: 'رمزساز باران',
};
