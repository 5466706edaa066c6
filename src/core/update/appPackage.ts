import {device} from '../../platform/device';
import {files} from '../../platform/files';
import type {DownloadOptions} from '../../platform/files/types';
import {packageInstaller} from '../../platform/packageInstaller';
import type {GenuinePackage} from '../../platform/packageInstaller/types';

const PATH = 'update/app.apk';

const remove = (): Promise<void> => files.remove(PATH).catch(() => undefined);

/**
 * Whether a new version may come from there: from an encrypted address, or from a store, which has a scheme of its own
 * ("market://details?id=…").
 */
export const isSafeSource = (link: string): boolean =>
  /^[a-z][a-z\d+.-]*:\/\//i.test(link) && !/^(http|ftp|file|content):/i.test(link);

/** Whether the app can install what lies under the link. Any other link is for the system: a store, a web page. */
export const isInstallable = (link: string): boolean =>
  device.platformName === 'android' && /^https:.*\.apk/i.test(link) && packageInstaller !== undefined;

/** Downloads and verifies a package. If it isn't this app's, deletes it and returns undefined. */
export const downloadPackage = async (
  link: string,
  options: DownloadOptions,
): Promise<GenuinePackage | undefined> => {
  await remove();
  await files.download(link, PATH, options);
  const genuine = await packageInstaller?.verify(PATH).catch(() => undefined);
  if (!genuine) await remove();
  return genuine;
};

/** Opens the system's installer, which asks the customer. */
export const installPackage = async (genuine: GenuinePackage): Promise<void> => {
  try {
    await genuine.install();
  } catch (error) {
    await remove();
    throw error;
  }
};
