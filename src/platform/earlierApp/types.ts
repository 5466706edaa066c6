/** What the bank's earlier app for one-time passwords has left on the phone. */
export interface EarlierApp {
  /** The name of the bank is what the earlier app called it; only iOS needs it. */
  isEligibleToMigrate(bankName?: string): Promise<boolean>;
  /** A record, or its JSON text. */
  getData(bankName?: string): Promise<unknown>;
  clear(): Promise<unknown>;
}
