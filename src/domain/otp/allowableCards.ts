import type {CardItem} from '../accounts/CardItem';
import {isCardInUse} from '../accounts/cardOrder';
import {matching} from '../accounts/matching';

const TYPES = ['DEBIT', 'CREDIT', 'BONUS', 'LOAN'] as const;

/** The cards that may have one-time passwords, by their type. */
export const getAllowableCardsToChangeOtpStatus = (cards: readonly CardItem[]): CardItem[] =>
  TYPES.flatMap(type => matching(cards, {type}).filter(isCardInUse));
