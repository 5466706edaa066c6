/** The name of each kind of account number. */
export const KIND_TEXTS = {
  CARD: 'transfer.card',
  DEPOSIT: 'transfer.deposit',
  IBAN: 'transfer.iban',
} as const;
