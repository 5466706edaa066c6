import {i18n} from '../../../i18n/i18n';
import type {FileRules, PickedFile} from '../../../platform/filePicker';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';

/** The bank's size limits count 1000 bytes to a kilobyte. */
const KILOBYTE = 1000;
const USUAL_LIMIT = 800 * KILOBYTE;

/** Which files the bank takes. */
export const readFileRules = (): FileRules => ({
  types: GlobalStore.get(KEYS.VALID_FILE_TYPES) ?? [],
  maxSize: KILOBYTE * Number(GlobalStore.get(KEYS.MAX_FILE_SIZE) ?? 0) || USUAL_LIMIT,
});

/** Why the bank wouldn't take a file; nothing when it would. */
export const getFileErrors = (
  {type, size}: Pick<PickedFile, 'type' | 'size'>,
  {types, maxSize}: FileRules,
): string[] => {
  if (!type) return [i18n('exceptions.document.empty_file_error')];
  return [
    ...(size > maxSize ? [i18n('exceptions.document.file_size_error')] : []),
    ...(types.length > 0 && !types.includes(type) ? [i18n('exceptions.document.file_type_error')] : []),
  ];
};
