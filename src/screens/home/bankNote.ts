import {md5} from '@noble/hashes/legacy.js';
import {bytesToHex, utf8ToBytes} from '@noble/hashes/utils.js';
import {keepStored, readStored} from '../../core/configuration/storedValues';
import {ASYNC_STORAGE_KEYS as STORED} from '../../store/constants/asyncStorageKeys';

const EXCERPT_LENGTH = 100;

/** The beginning of a long note; a short one as it is. */
export const excerptOf = (note: string): string =>
  note.length > EXCERPT_LENGTH ? `${note.slice(0, EXCERPT_LENGTH)} ...` : note;

/** Whether this phone hasn't shown the note yet. Calling this marks it as shown. */
export const isNewBankNote = async (note: string): Promise<boolean> => {
  const digest = bytesToHex(md5(utf8ToBytes(note)));
  if ((await readStored(STORED.BANK_NOTE_HASH_CODE)) === digest) return false;
  void keepStored(STORED.BANK_NOTE_HASH_CODE, digest);
  return true;
};
