/** The texts' sizes: the five styles of the app, each used whole, and a few sizes for one place each. */
export const Typography = {
  title: {fontSize: 16, lineHeight: 30},
  /** What is chosen from, and what is checked before it is sent. */
  choice: {fontSize: 14, lineHeight: 26},
  /** Running text and buttons. */
  text: {fontSize: 13, lineHeight: 24},
  /** Rows of a list or a receipt. */
  row: {fontSize: 12, lineHeight: 22},
  /** Captions and badges. */
  caption: {fontSize: 11, lineHeight: 20},

  heading3: 15,
  summary1: 15,
  footer1: 13,
  addCardPan: 18,
  sliderDepositNumber: 16,
  actionViewText: 12,
} as const;
