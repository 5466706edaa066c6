import {Services} from '../../server/Services';
import {storage} from '../../platform/storage';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {decodeJsonString} from '../../util/texts';
import {readTextChanges, readWording} from './bankValues';
import {readStored} from './storedValues';

/** Brings the bank's own wording of the current language, as far as the device holds any, into force. */
export const CheckForAppCachedResources = async (): Promise<void> => {
  const locale = GlobalStore.get(KEYS.CURRENT_LOCALE);
  const texts = readWording(decodeJsonString(await readStored(`${locale}_${STORED.LANGUAGE_CHANGE_LIST}`)));
  if (texts) GlobalStore.set({key: `${locale}_${KEYS.LANGUAGE_CHANGE_LIST}`, value: texts});
};

/** Asks the bank for the wording that the device doesn't hold yet. When that fails, the one it holds stays. */
export const updateTranslationOverrides = async (): Promise<void> => {
  const locale = GlobalStore.get(KEYS.CURRENT_LOCALE);
  const hashKey = `${locale}_${STORED.LANGUAGE_CHANGE_LIST_HASH_CODE}`;
  const hash = await readStored(hashKey);
  try {
    const {data} = await Services.getLanguageChangeList(hash);
    const file = readTextChanges(data)?.file;
    if (!file) return;
    // The hash comes last: it says that the texts are there.
    await storage.setItem(`${locale}_${STORED.LANGUAGE_CHANGE_LIST}`, JSON.stringify(file.content));
    await storage.setItem(hashKey, file.hash);
    await CheckForAppCachedResources();
  } catch {
    // The next start asks again.
  }
};
