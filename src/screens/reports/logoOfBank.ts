import type {ImageSourcePropType} from 'react-native';
import {IbanUtils} from '../../domain/accounts/IbanUtils';

/** Of a bank as the reports name it: by the last two of the three digits that stand in its IBANs. */
export const logoOfBank = (bank: {code: string} | undefined): ImageSourcePropType | undefined =>
  bank && IbanUtils.getBaseInfo(`IR000${bank.code}`)?.logo;
