export default {
  fingerPrint: 'اثر انگشت',
  faceId: 'تشخیص چهره',
};
