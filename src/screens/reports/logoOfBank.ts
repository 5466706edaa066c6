import type {ImageSourcePropType} from 'react-native';
import {IbanUtils} from '../../domain/accounts/IbanUtils';

/** The reports name a bank by the last two of the three digits that stand for it in an IBAN. */
export const logoOfBank = (bank: {code: string} | undefined): ImageSourcePropType | undefined =>
  bank && IbanUtils.getBaseInfo(`IR000${bank.code}`)?.logo;
