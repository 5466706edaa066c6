import {files} from '../platform/files';

const FOLDER = 'shared';

/** Pictures of receipts tell of the customer's money: they stay in the cache only while another app may read them. */
export const removeSharedPictures = async (): Promise<void> => {
  const names = await files.list(FOLDER);
  await Promise.all(names.map(name => files.remove(`${FOLDER}/${name}`)));
};

/** Where the next one goes. Each has a name of its own, because other apps remember a file by its name. */
export const nextSharedPicture = async (): Promise<string> => {
  await removeSharedPictures();
  return `${FOLDER}/${Date.now()}.jpg`;
};
