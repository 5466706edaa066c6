import {Platform} from 'react-native';
import {earlierApp} from '../../platform/earlierApp';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {isRecord, listOf, number, oneOf, text, withDefault} from '../../util/readers';
import {capitalizeFirstLetter, decodeJsonString} from '../../util/texts';
import type {OtpConfig} from './profiles';

/** The builds whose bank had an earlier app for one-time passwords. */
const BANKS_WITH_EARLIER_APP = ['baran'];

/** What the earlier app called the bank. */
export const convertBankIdToHarluneBankId = (bankId: string | null | undefined): string | undefined =>
  bankId && BANKS_WITH_EARLIER_APP.includes(bankId) ? capitalizeFirstLetter(bankId) : undefined;

const bankName = (): [] | [string | undefined] =>
  Platform.OS === 'ios' ? [convertBankIdToHarluneBankId(GlobalStore.get(KEYS.BANK_ID))] : [];

/** Whether one-time passwords of the earlier app can be taken over. */
export const isEligibleToMigrateFromHarlune = (): Promise<boolean> =>
  earlierApp.isEligibleToMigrate(...bankName());

/** Deletes the data of the earlier app. It can't be taken over after that. */
export const clearHarluneData = (): Promise<unknown> => earlierApp.clear();

/** The kinds of one-time password that the earlier app made. */
type EarlierOtpType = 'CARD_FIRST_PASSWORD' | 'CARD_SECOND_PASSWORD' | 'MODERN_FIRST_PASSWORD';

export interface EarlierOtp extends OtpConfig {
  otpType: EarlierOtpType;
  /** Hexadecimal. */
  secretKey: string;
}

/** Where the earlier app kept the secret of each kind, and the length of its codes. */
const FIELDS: Record<EarlierOtpType, {secret: string; length: string}> = {
  CARD_FIRST_PASSWORD: {secret: 'cardOtpSecretKey', length: 'cardFirstPasswordOtpLength'},
  CARD_SECOND_PASSWORD: {secret: 'cardOtpSecretKey', length: 'cardSecondPasswordOtpLength'},
  MODERN_FIRST_PASSWORD: {secret: 'modernOtpSecretKey', length: 'modernOtpLength'},
};

const readChannels = withDefault(
  listOf(oneOf<EarlierOtpType>('CARD_FIRST_PASSWORD', 'CARD_SECOND_PASSWORD', 'MODERN_FIRST_PASSWORD')),
  [],
);

/** Two digits make a byte. The earlier app left out the last digit if it was a zero. */
const resolveSecretKey = (secret: string): string => (secret.length % 2 === 0 ? secret : `${secret}0`);

/**
 * The generators of the earlier app. Rejects if any data is missing, so that either all of them are taken over or
 * none.
 */
export const getHarluneData = async (): Promise<EarlierOtp[]> => {
  const answer = await earlierApp.getData(...bankName());
  const data = typeof answer === 'string' ? decodeJsonString(answer) : answer;
  if (!isRecord(data)) throw new Error('The data of the earlier app can not be read.');
  return readChannels(data.channels).map(otpType => {
    const secret = text(data[FIELDS[otpType].secret]);
    const otpLength = number(data[FIELDS[otpType].length]);
    const otpGenerationPeriod = number(data.refreshPeriod);
    if (!secret || !otpLength || !otpGenerationPeriod)
      throw new Error(`The data of the earlier app for "${otpType}" is not complete.`);
    return {otpType, otpLength, otpGenerationPeriod, secretKey: resolveSecretKey(secret)};
  });
};
