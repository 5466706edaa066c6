import type {LoginParams} from '../../server/LoginParams';
import type {CardStatus, CardType, SavedCard} from '../../server/services/cards';

/**
 * One of the customer's own cards, which has a customer number (`cif`), or another card that they have saved. The
 * records belong to the caches: changing one changes it everywhere.
 */
export interface CardItem {
  /** The id that the server gave to a saved card. For an own card it is never sent. */
  id: SavedCard['id'];
  pan: string;
  ownerName?: string;
  nickname?: string;
  /** Two digits each, in the calendar that is printed on the cards. */
  expireYear?: string;
  expireMonth?: string;
  /** A saved card has one only after it was blocked here. */
  status?: CardStatus;

  cif?: string;
  gender?: LoginParams['gender'];
  type?: CardType;
  /**
   * The deposit that the card draws on. The next four fields come from that deposit, and are absent until it is
   * loaded.
   */
  depositNumber?: string;
  readonly balance?: number;
  readonly balanceCurrency?: string;
  readonly depositCanBeSource?: boolean;
  readonly depositCanBeDestination?: boolean;
  /** "ACTIVE" when payments and transfers may use the card. */
  epaymentStatus?: string;
  /** "ACTIVE" when the second password is a one-time password. */
  secondOtpStatus?: string;
  /** "ACTIVE" when the first password is a one-time password. */
  otpCardStatus?: string;
  /** The expiry after the card was renewed, and how often it was. */
  revivalExpireYear?: string;
  revivalExpireMonth?: string;
  revivalExpireDateCount?: number;
}

declare module '../../store/GlobalStore' {
  interface GlobalState {
    /** The cards saved before login: the device's own list. */
    cardItems: CardItem[];
  }
}

declare module '../../store/topics' {
  interface TopicData {
    /** The customer's own cards after each load; empty after a failed one. */
    userCardItems: CardItem[];
  }
}
