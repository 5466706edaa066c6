/** What the bank's earlier app for one-time passwords has left on the phone. */
export interface EarlierApp {
  /** `bankName` is the bank's name as the earlier app wrote it; only iOS needs it. */
  isEligibleToMigrate(bankName?: string): Promise<boolean>;
  /** A record, or its JSON text. */
  getData(bankName?: string): Promise<unknown>;
  clear(): Promise<unknown>;
}
