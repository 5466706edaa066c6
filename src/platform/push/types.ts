/** What the bank sends to a phone through the phone's push service. */
export interface PushMessage {
  messageId?: string;
  /** For the customer. A message without it is for the app alone. */
  notification?: {title?: string; body?: string; android?: {channelId?: string}};
  /** For the app. The push service carries texts only. */
  data?: Record<string, string>;
}

/** Customers decide in the phone's settings how the notifications of a channel may disturb them. */
interface Channel {
  id: string;
  name: string;
}

export interface Push {
  /** Asks the customer, as long as the phone allows the question, whether the app may show notifications. */
  requestPermission(): Promise<boolean>;

  /** By this secret the push service finds the app on this phone. */
  getToken(): Promise<string>;
  /** Nothing that is sent to the token arrives any more. The next one is new. */
  deleteToken(): Promise<void>;
  /** The push service replaces a token now and then. */
  onNewToken(handler: (token: string) => unknown): void;
  subscribeToTopic(topic: string): Promise<void>;

  /**
   * Hands on every message that comes, also while nobody uses the app: then the phone has shown it already. In front of
   * the customer it shows nothing by itself.
   */
  onReceived(handler: (message: PushMessage, isInFront: boolean) => unknown): void;
  createChannels(channels: readonly Channel[]): Promise<void>;
  /** Puts a message among the phone's notifications. */
  show(message: PushMessage, channelId: string): Promise<void>;

  /** Hands on each message that the customer opens while the app runs. */
  onOpened(handler: (message: PushMessage) => unknown): void;
  /** The message that the customer has started the app with; it is given once. */
  takeLaunchMessage(): Promise<PushMessage | undefined>;
}
