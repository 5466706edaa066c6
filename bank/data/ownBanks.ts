/** What every card number of a bank begins with, and what names the bank in an IBAN. */
export interface BankCodes {
  cardPrefix: string;
  ibanCode: string;
}

/** The banks that there is a build for. They are invented: nobody else has their codes. */
export const OWN_BANKS = {
  narvan: {cardPrefix: '909701', ibanCode: '096'},
  sepidar: {cardPrefix: '909702', ibanCode: '097'},
  baran: {cardPrefix: '909703', ibanCode: '098'},
} satisfies Record<string, BankCodes>;

export type OwnBank = keyof typeof OWN_BANKS;

/** A new build needs codes of its own here. */
export const isOwnBank = (build: string): build is OwnBank => build in OWN_BANKS;
