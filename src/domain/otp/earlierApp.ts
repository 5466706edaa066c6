import {Platform} from 'react-native';
import {earlierApp} from '../../platform/earlierApp';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {capitalizeFirstLetter} from '../../util/texts';

/** The builds whose bank had an earlier app for one-time passwords. */
const BANKS_WITH_EARLIER_APP = ['baran'];

/** What the earlier app called the bank. */
export const convertBankIdToHarluneBankId = (bankId: string | null | undefined): string | undefined =>
  bankId && BANKS_WITH_EARLIER_APP.includes(bankId) ? capitalizeFirstLetter(bankId) : undefined;

/** Whether one-time passwords of the earlier app can be taken over. */
export const isEligibleToMigrateFromHarlune = (): Promise<boolean> =>
  Platform.OS === 'ios'
    ? earlierApp.isEligibleToMigrate(convertBankIdToHarluneBankId(GlobalStore.get(KEYS.BANK_ID)))
    : earlierApp.isEligibleToMigrate();
