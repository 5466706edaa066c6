import {saraAccess} from './customers/sara';

/** What the bank's earlier app for one-time passwords has left on the phone of one customer. */
export const earlierApp = {
  owner: saraAccess.username,
  pin: '24680',
  data: {
    channels: ['CARD_FIRST_PASSWORD', 'CARD_SECOND_PASSWORD', 'MODERN_FIRST_PASSWORD'],
    cardOtpSecretKey: '5c1f3a90be7724d1806fa2c35e9b4d7781ee03fa',
    // The earlier app dropped the last zero.
    modernOtpSecretKey: '91d0e4b67a2c58f3016d9be4c72a850f3e6bd19',
    refreshPeriod: 30_000,
    cardFirstPasswordOtpLength: 4,
    cardSecondPasswordOtpLength: 6,
    modernOtpLength: 6,
    pinLength: 5,
  },
} as const;
