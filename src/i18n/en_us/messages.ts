export default {
  areYouSure: 'Are your sure?',
  removeFromFavorites: 'Would you like this bill to be deleted from your Favourite bill lists?',
  tryAgainLater: 'Please try again later',
  noItemToShow: 'There is no item to show',
  barcodeInfo: 'Please place the camera in front of the barcode',
  cardScannerInfo: 'Please place the camera in front of the card',
  cameraAccess: 'Please authorize application to access camera for scannin barcode',
  generatingPdf: 'Generating PDF...',
  needReadWriteAccessForPDF: 'Creating PDF requires access to read and write to storage',
  pdfForLast30Days: 'A PDF of the last 30 days is being created, with up to 100 entries.',
  pdfGeneratingForLast30Days: 'Creating PDF for last 30 days. You can change period in filters section',
  copied: 'Copied',
  confirmExit: 'Press back button to exit app',
  notDone: 'Your last request was not carried out',
  confirmAgain:
    'Your session ended before it reached the bank. If you still want it, please confirm it again.',
  phonePermissionError: 'To use the map, "Read Phone State | Phone Access" permission is required',
};
