export const CARD = {
  MAX_LENGTH: 16,
} as const;

export const CARD_PATTERNS = {
  DASH: '####-####-####-####',
} as const;

export const textInputTypes = {
  AMOUNT: 'amount',
  CARD: 'card',
} as const;

/** The labels of mobile numbers in a phone's address book. */
export const ValidTypeList = {
  mobile: 'mobile',
  iPhone: 'iPhone',
} as const;

export const DATE_PICKER = {
  FROM_YEAR: 'fromYear',
  YEARS_COUNT: 'yearsCount',
} as const;

export const CAMERA_PICKER = {
  PERMISSION_ERROR: 'Camera permissions not granted',
} as const;

export const GALLERY_PICKER = {
  PERMISSION_ERROR: 'Photo library permissions not granted',
} as const;
