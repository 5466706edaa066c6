import {files} from '../platform/files';
import {allSettled} from '../util/allSettled';

const PICTURES = 'shared';
const STATEMENTS = 'export_pdf';
/** Here the libraries that choose and shrink pictures for the bank leave their copies. */
const CHOSEN = ['ImagePicker', 'ImageManipulator'];

const empty = async (folder: string): Promise<void> => {
  const names = await files.list(folder);
  await Promise.all(names.map(name => files.remove(`${folder}/${name}`)));
};

/**
 * Receipts, statements and photographs of the customer's papers: they stay in the cache only while another app may read
 * them, and never for the next customer.
 */
export const removeSharedFiles = (): Promise<void> =>
  allSettled([PICTURES, STATEMENTS, ...CHOSEN].map(empty));

/** Where the next picture goes. Each has a name of its own, because other apps remember a file by its name. */
export const nextSharedPicture = async (): Promise<string> => {
  await empty(PICTURES);
  return `${PICTURES}/${Date.now()}.jpg`;
};

/** The same for a statement; its name tells when it was made. */
export const nextStatement = async (now = new Date()): Promise<string> => {
  await empty(STATEMENTS).catch(() => undefined);
  const day = `${now.getFullYear()}${now.getMonth() + 1}${now.getDate()}`;
  const time = `${now.getHours()}${now.getMinutes()}${now.getSeconds()}`;
  return `${STATEMENTS}/${day}_${time}_receipt.pdf`;
};
