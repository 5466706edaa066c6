/** Font sizes. */
export const Typography = {
  heading3: 15,
  summary1: 15,
  footer1: 13,
  addCardPan: 18,
  sliderDepositNumber: 16,
  actionViewText: 12,
} as const;
