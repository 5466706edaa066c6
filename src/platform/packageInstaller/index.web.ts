import configuration from 'build/configuration';
import {files} from '../files';
import type {PackageInstaller} from './types';

/** What the played phone reads of a package: a JSON text in place of the real thing. */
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
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([text]));
  link.download = 'update.apk';
  link.click();
  URL.revokeObjectURL(link.href);
};

export const packageInstaller: PackageInstaller | undefined = {
  verify: async path => {
    const text = await files.read(path);
    return isOfThisApp(text) ? {install: () => Promise.resolve(install(text))} : undefined;
  },
};
