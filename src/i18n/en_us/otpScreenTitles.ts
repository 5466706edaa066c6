export default {
  narvan: 'Narvan Key',
  sepidar: 'Sepidar Key',
  baran: 'Baran Key',
};
