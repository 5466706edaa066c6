/** What an account is called, by what its number is. */
export const KIND_TEXTS = {
  CARD: 'transfer.card',
  DEPOSIT: 'transfer.deposit',
  IBAN: 'transfer.iban',
} as const;
