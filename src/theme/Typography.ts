/** Text sizes: five styles for the whole app, whose two values belong together, and a few sizes for one place each. */
export const Typography = {
  title: {fontSize: 16, lineHeight: 30},
  /** Options to choose from, and details to check before they are sent. */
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
