import type {CardItem} from '../../../domain/accounts/CardItem';
import {loadOwnCards} from '../../../domain/accounts/loadOwnCards';
import {getAllowableCardsToChangeOtpStatus} from '../../../domain/otp/allowableCards';
import {isChannelLogin} from './ChannelLogin';

/** Those of the customer's cards that may have one-time passwords. A login for this alone leaves no cards behind. */
export const loadOtpCards = async (): Promise<CardItem[]> =>
  getAllowableCardsToChangeOtpStatus(await loadOwnCards(isChannelLogin()));
