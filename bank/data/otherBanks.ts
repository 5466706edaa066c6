import {bankTitle} from './outsiders';

/** The banks on which the cheques of others are drawn. */
export const otherBanks = [
  {code: '017', name: bankTitle('melli')},
  {code: '012', name: bankTitle('mellat')},
  {code: '019', name: bankTitle('saderat')},
  {code: '018', name: bankTitle('tejarat')},
  {code: '015', name: bankTitle('sepah')},
  {code: '014', name: bankTitle('maskan')},
  {code: '054', name: bankTitle('parsian')},
  {code: '057', name: bankTitle('pasargad')},
  {code: '056', name: bankTitle('saman')},
  {code: '055', name: bankTitle('eghtesadnovin')},
];
