import type {ImageSourcePropType} from 'react-native';
import {bankLook} from '../../components/accounts/describeAccount';
import type {DestinationKind} from '../../domain/transfers/types';

/** The logo of the bank that holds the account. */
export const logoOf = (number: string, kind: DestinationKind): ImageSourcePropType | undefined =>
  bankLook(number, kind)?.logo;
