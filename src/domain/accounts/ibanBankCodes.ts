import type {BankId} from './BanksInfo';

/**
 * The three digits of an IBAN that stand for the bank. Narvan and Sepidar are invented: no real bank has their codes.
 */
export const bankByIbanCode: Readonly<Record<string, BankId | undefined>> = {
  '010': 'markazi',
  '011': 'sanat',
  '012': 'mellat',
  '013': 'refah',
  '014': 'maskan',
  '015': 'sepah',
  '016': 'keshavarzi',
  '017': 'melli',
  '018': 'tejarat',
  '019': 'saderat',
  '020': 'toseesaderat',
  '021': 'post',
  '022': 'taavon',
  '053': 'karafarin',
  '054': 'parsian',
  '055': 'eghtesadnovin',
  '056': 'saman',
  '057': 'pasargad',
  '058': 'sarmayeh',
  '059': 'sina',
  '060': 'mehriran',
  '061': 'shahr',
  '064': 'gardeshgari',
  '066': 'day',
  '069': 'iranzamin',
  '070': 'resalat',
  '075': 'melal',
  '078': 'khavarmianeh',
  '095': 'iranvenezuela',
  '096': 'narvan',
  '097': 'sepidar',
};
