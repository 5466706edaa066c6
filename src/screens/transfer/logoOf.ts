import type {ImageSourcePropType} from 'react-native';
import {CardUtils} from '../../domain/accounts/CardUtils';
import {IbanUtils} from '../../domain/accounts/IbanUtils';
import type {DestinationKind} from '../../domain/transfers/types';
import {CustomerImages} from '../../theme/CustomerImages';

/** The sign of the bank where the account is; a deposit is always one of this bank. */
export const logoOf = (number: string, kind: DestinationKind): ImageSourcePropType | undefined => {
  if (kind === 'DEPOSIT') return CustomerImages.textLessLogo;
  return (kind === 'CARD' ? CardUtils : IbanUtils).getBaseInfo(number)?.logo;
};
