import type {BankId} from './BanksInfo';

/** The first six digits of the banks' cards. Narvan and Sepidar are invented: no issuer has their numbers. */
const PREFIXES_BY_BANK: readonly [bank: BankId, ...prefixes: string[]][] = [
  ['melli', '603799'],
  ['mellat', '610433', '991975'],
  ['saderat', '603769'],
  ['tejarat', '627353', '585983'],
  ['sepah', '589210'],
  ['maskan', '628023'],
  ['keshavarzi', '603770', '639217'],
  ['refah', '589463'],
  ['post', '627760'],
  ['sanat', '627961'],
  ['toseesaderat', '627648', '207177'],
  ['taavon', '502908'],
  ['parsian', '622106', '639194'],
  ['pasargad', '502229', '639347'],
  ['saman', '621986'],
  ['eghtesadnovin', '627412'],
  ['karafarin', '627488', '502910'],
  ['sarmayeh', '639607'],
  ['sina', '639346'],
  ['shahr', '502806', '504706'],
  ['day', '502938'],
  ['gardeshgari', '505416', '505426'],
  ['iranzamin', '505785'],
  ['khavarmianeh', '585947', '505809'],
  ['mehriran', '606373'],
  ['resalat', '504172'],
  ['melal', '606256'],
  ['markazi', '636795'],
  ['iranvenezuela', '581874'],
  ['ayandeh', '636214'],
  ['narvan', '909701'],
  ['sepidar', '909702'],
];

/**
 * Cards that tell the code of their bank and have no look of their own: most are of banks that were closed or merged
 * into others.
 */
const PREFIXES_BY_CODE: readonly [bank: string, ...prefixes: string[]][] = [
  ['ansar', '627381'],
  ['ghavamin', '639599'],
  ['hekmat', '636949'],
  ['mehreghtesad', '639370', '606737'],
  ['kosar', '505801'],
  ['noor', '507677'],
  ['tosee', '628157'],
  ['parsian', '627884'],
];

const byPrefix = <Bank extends string>(
  table: readonly [bank: Bank, ...prefixes: string[]][],
): ReadonlyMap<string, Bank> =>
  new Map(table.flatMap(([bank, ...prefixes]) => prefixes.map(prefix => [prefix, bank] as const)));

export const bankByCardPrefix = byPrefix(PREFIXES_BY_BANK);
export const codeByCardPrefix = byPrefix(PREFIXES_BY_CODE);
