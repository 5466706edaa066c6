import {CardUtils} from '../../domain/accounts/CardUtils';
import {Constants} from '../../theme/Constants';
import {CustomerImages} from '../../theme/CustomerImages';
import {formatCardNumber} from '../../util/cards';
import {isCard, type Account} from './SearchUtils';

/** What an account is known by. */
export const numberOf = (account: Account): string => (isCard(account) ? account.pan : account.depositNumber);

/** How an account is shown in one row of a list. */
export const describeAccount = (account: Account) => {
  const name = isCard(account) ? account.ownerName : account.title;
  return {
    logo: isCard(account) ? CardUtils.getBaseInfo(account.pan)?.logo : CustomerImages.textLessLogo,
    number: Constants.LTR_CHAR + (isCard(account) ? formatCardNumber(account.pan) : account.depositNumber),
    names: [name, account.nickname].filter(Boolean).join(' - '),
  };
};
