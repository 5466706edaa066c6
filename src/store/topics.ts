export const OBSERVER_TOPICS = {
  BALANCE_LIST: 'balanceList',
  USER_CARD_ITEMS: 'userCardItems',
  USER_DEPOSIT_ITEMS: 'userDepositItems',
  OTP_AUTHENTICATION_ERROR: 'otp_authentication_error',
  CREDIT_DOSSIER_AFTER_DEBIT_UPDATED: 'creditDossierAfterDebitUpdated',
  OTP_ADD_ITEM: 'otpAddItem',
  KARTABL_BADGE: 'KARTABL_BADGE',
  BIOMETRIC_CHANGE_STATE: 'biometric_change_state',
  LOGIN_MENUS: 'loginMenus',
  INITIAL_DRAWER: 'initialDrawer',
  OUTDATED: 'outdated',
} as const;

export type Topic = (typeof OBSERVER_TOPICS)[keyof typeof OBSERVER_TOPICS];

/** What is published on each topic; declared, like `GlobalState`, beside the type that travels on it. */
export interface TopicData {
  otp_authentication_error: undefined;
  otpAddItem: undefined;
  KARTABL_BADGE: number;
  biometric_change_state: undefined;
  initialDrawer: undefined;
  /** Published by `outdateAnswers` only. */
  outdated: undefined;
}

type DataOf<T extends Topic> = T extends keyof TopicData ? TopicData[T] : unknown;
export type Message<T extends Topic = Topic> = {[Each in T]: {topic: Each; data: DataOf<Each>}}[T];
export interface Subscription {
  unsubscribe(): void;
}

interface Subscriber {
  topics: readonly Topic[];
  handler(message: Message): void;
}

let subscribers: readonly Subscriber[] = [];

/** Hands the data to everybody who listens at this moment; nothing is kept for later subscribers. */
export const publish = <T extends Topic>(topics: readonly T[], data?: DataOf<T>): void => {
  for (const topic of topics) {
    for (const subscriber of subscribers) {
      const stillListens = subscribers.includes(subscriber) && subscriber.topics.includes(topic);
      if (stillListens) subscriber.handler({topic, data} as unknown as Message);
    }
  }
};

export const subscribe = <T extends Topic>(
  topics: readonly T[],
  handler: (message: Message<T>) => void,
): Subscription => {
  const subscriber: Subscriber = {topics, handler: message => handler(message as Message<T>)};
  subscribers = [...subscribers, subscriber];
  return {
    unsubscribe: () => {
      subscribers = subscribers.filter(other => other !== subscriber);
    },
  };
};
