import {files} from '../platform/files';
import {allSettled} from '../util/allSettled';

const PICTURES = 'shared';
const STATEMENTS = 'export_pdf';
/** Folders where the libraries that choose and shrink pictures leave copies. */
const CHOSEN = ['ImagePicker', 'ImageManipulator'];

const empty = async (folder: string): Promise<void> => {
  const names = await files.list(folder);
  await Promise.all(names.map(name => files.remove(`${folder}/${name}`)));
};

/**
 * Removes receipts, statements and photographs of the customer's papers from the cache. They are there only so that
 * another app can read what was shared. Runs at each start and logout.
 */
export const removeSharedFiles = (): Promise<void> =>
  allSettled([PICTURES, STATEMENTS, ...CHOSEN].map(empty));

/** The path for the next picture. Each gets a new name, because other apps remember a file by its name. */
export const nextSharedPicture = async (): Promise<string> => {
  await empty(PICTURES);
  return `${PICTURES}/${Date.now()}.jpg`;
};

/** The path for the next statement; its name contains the time. */
export const nextStatement = async (now = new Date()): Promise<string> => {
  await empty(STATEMENTS).catch(() => undefined);
  const day = `${now.getFullYear()}${now.getMonth() + 1}${now.getDate()}`;
  const time = `${now.getHours()}${now.getMinutes()}${now.getSeconds()}`;
  return `${STATEMENTS}/${day}_${time}_receipt.pdf`;
};
