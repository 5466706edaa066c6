import type {CardItem} from '../../../domain/accounts/CardItem';
import {loadOwnCards} from '../../../domain/accounts/loadOwnCards';
import {getAllowableCardsToChangeOtpStatus} from '../../../domain/otp/allowableCards';
import {isChannelLogin} from './ChannelLogin';

/** The customer's cards that may have one-time passwords. After a login to another channel they aren't stored. */
export const loadOtpCards = async (): Promise<CardItem[]> =>
  getAllowableCardsToChangeOtpStatus(await loadOwnCards(isChannelLogin()));
