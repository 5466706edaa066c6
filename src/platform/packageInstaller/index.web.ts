import configuration from 'build/configuration';
import {download} from '../browserDownload';
import {files} from '../files';
import type {PackageInstaller} from './types';

/** In the browser a package is a JSON text with these fields. */
interface PlayedPackage {
  name: string;
  signer: string;
}

const isOfThisApp = (text: string): boolean => {
  const {name, signer} = JSON.parse(text) as PlayedPackage;
  return name === configuration.BANK_ID && signer === 'sandbox';
};

/** The browser plays the phone's installer: it saves the package as a download. */
const install = (text: string): void => {
  const address = URL.createObjectURL(new Blob([text]));
  download(address, 'update.apk');
  URL.revokeObjectURL(address);
};

export const packageInstaller: PackageInstaller | undefined = {
  verify: async path => {
    const text = await files.read(path);
    return isOfThisApp(text) ? {install: () => Promise.resolve(install(text))} : undefined;
  },
};
