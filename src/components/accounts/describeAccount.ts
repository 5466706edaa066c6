import type {ContactInfoType} from '../../server/services/contacts';
import type {CardType} from '../../server/services/cards';
import type {TransferDestinationItem} from '../../domain/contacts/sortedDestinations';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {IbanUtils} from '../../domain/accounts/IbanUtils';
import {textOfCode} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {CustomerImages} from '../../theme/CustomerImages';
import {formatCardNumber} from '../../util/cards';
import {localizeNumbers} from '../../util/digits';
import {isCard, type Account} from './SearchUtils';

/** What an account is known by. */
export const numberOf = (account: Account): string => (isCard(account) ? account.pan : account.depositNumber);

/** The sign and colour of the bank where an account is; a deposit is always one of this bank. */
export const bankLook = (number: string, kind: ContactInfoType) => {
  if (kind === 'CARD') return CardUtils.getBaseInfo(number);
  if (kind === 'IBAN') return IbanUtils.getBaseInfo(number);
  return {logo: CustomerImages.textLessLogo, color: CustomerColors.primary};
};

interface Kind {
  cardType?: CardType;
  depositType?: string;
  /** The colour that the bank gives to deposits of this kind. */
  color?: string;
}

/** The name of its kind, on a badge; nothing for a kind that isn't known. */
const describeKind = ({cardType, depositType, color}: Kind) => {
  const text = cardType
    ? textOfCode('cardType', cardType, '')
    : textOfCode('depositGroupTypes', depositType, '');
  return text ? {text, color: (cardType ? Colors.cardType[cardType] : color) || Colors.textDark2} : undefined;
};

/** How an account is shown in one row of a list. */
export const describeAccount = (account: Account) => {
  const name = isCard(account) ? account.ownerName : account.title;
  return {
    logo: bankLook(numberOf(account), isCard(account) ? 'CARD' : 'DEPOSIT')?.logo,
    number: Constants.LTR_CHAR + (isCard(account) ? formatCardNumber(account.pan) : account.depositNumber),
    names: [name, account.nickname].filter(Boolean).join(' - '),
    kind: describeKind(
      isCard(account) ? {cardType: account.type} : {depositType: account.groupType, color: account.color},
    ),
  };
};

export type DescribedAccount = ReturnType<typeof describeAccount>;

/** The same for somewhere that money can go. */
export const describeDestination = (item: TransferDestinationItem): DescribedAccount => {
  const {type, value, fullName, title} = item;
  const names = new Set([fullName, title].map(name => name?.trim()).filter(Boolean));
  return {
    logo: bankLook(value, type)?.logo,
    number: Constants.LTR_CHAR + (type === 'CARD' ? formatCardNumber(value) : localizeNumbers(value)),
    names: [...names].join(' - '),
    kind: describeKind(item),
  };
};
