export const Fonts = {
  KolvaFontRegular: 'Vazir-Regular',
  KolvaFontBold: 'Vazir-Bold',
  /** Draws digits as Persian digits. */
  KolvaFontRegularFarsiNumber: 'Vazir-Regular-FD',
  KolvaIconFontV1: 'kolvaFontIcon',
  KolvaIconFontV2: 'kolvaicon',
} as const;
