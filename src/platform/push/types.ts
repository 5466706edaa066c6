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

  /** The address of this app on this phone for the push service. It is secret. */
  getToken(): Promise<string>;
  /** Messages to the old token don't arrive any more. `getToken` then returns a new one. */
  deleteToken(): Promise<void>;
  /** The push service replaces a token now and then. */
  onNewToken(handler: (token: string) => unknown): void;
  subscribeToTopic(topic: string): Promise<void>;

  /**
   * Called for every message. If the app isn't in front, the phone has shown the message already. If it is, the phone
   * shows nothing: use `show`.
   */
  onReceived(handler: (message: PushMessage, isInFront: boolean) => unknown): void;
  createChannels(channels: readonly Channel[]): Promise<void>;
  /** Puts a message among the phone's notifications. */
  show(message: PushMessage, channelId: string): Promise<void>;

  /** Called for each message that the customer opens while the app runs. */
  onOpened(handler: (message: PushMessage) => unknown): void;
  /** The message with which the customer started the app. It is returned once. */
  takeLaunchMessage(): Promise<PushMessage | undefined>;
}
