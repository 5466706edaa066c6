import {bankOfIban} from './bankOfNumber';

export const IbanUtils = {getBaseInfo: bankOfIban};
