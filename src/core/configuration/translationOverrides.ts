import {Services} from '../../server/Services';
import {storage} from '../../store/storage';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {decodeJsonString} from '../../util/texts';
import {readTextChanges, readWording} from './readConfiguration';
import {readStored} from './storedValues';

/** Applies the bank's own texts for the current language, if the device has any. */
export const CheckForAppCachedResources = async (): Promise<void> => {
  const locale = GlobalStore.get(KEYS.CURRENT_LOCALE);
  const texts = readWording(decodeJsonString(await readStored(`${locale}_${STORED.LANGUAGE_CHANGE_LIST}`)));
  if (texts) GlobalStore.set({key: `${locale}_${KEYS.LANGUAGE_CHANGE_LIST}`, value: texts});
};

/** Loads the bank's own texts if they have changed. If that fails, the stored ones stay. */
export const updateTranslationOverrides = async (): Promise<void> => {
  const locale = GlobalStore.get(KEYS.CURRENT_LOCALE);
  const hashKey = `${locale}_${STORED.LANGUAGE_CHANGE_LIST_HASH_CODE}` as const;
  const hash = await readStored(hashKey);
  try {
    const {data} = await Services.getLanguageChangeList(hash);
    const file = readTextChanges(data)?.file;
    if (!file) return;
    // Store the hash last: once it is there, the bank doesn't send these texts again.
    await storage.setItem(`${locale}_${STORED.LANGUAGE_CHANGE_LIST}`, JSON.stringify(file.content));
    await storage.setItem(hashKey, file.hash);
    await CheckForAppCachedResources();
  } catch {
    // The next start asks again.
  }
};
