/** Reads SMS messages one by one, each with the customer's consent. */
export interface SmsCapture {
  /** The whole text of the next message. Fails when none can be read, and when it is stopped. */
  read(): Promise<string>;
  stop(): void;
}
