/** What the bank sends to a phone through the phone's push service. */
export interface PushMessage {
  messageId?: string;
  /** The phone shows it to the customer. A message without it is for the app alone. */
  notification?: {title: string; body: string};
  /** For the app. The push service carries texts only. */
  data?: Record<string, string>;
}

export interface Push {
  /** Hands on every message that comes, at once and also while nobody uses the app. */
  onReceived(handler: (message: PushMessage) => unknown): void;
  /** Hands on the messages that the customer opens from the phone's notifications. */
  onOpened(handler: (message: PushMessage) => unknown): void;
}
