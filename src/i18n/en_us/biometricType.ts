export default {
  fingerPrint: 'Fingerprint',
  faceId: 'FaceID',
};
