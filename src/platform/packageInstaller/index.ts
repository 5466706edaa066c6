import {requireOptionalNativeModule} from 'expo';
import {File, Paths} from 'expo-file-system';
import type {PackageInstaller} from './types';

interface PackageInstallerModule {
  /** Compares the package's name and signing certificate with the running app's. */
  isOfThisApp(uri: string): Promise<boolean>;
  install(uri: string): Promise<void>;
}

/** Only the bank's own build of the app contains this module, which can look into another package. */
const installer = requireOptionalNativeModule<PackageInstallerModule>('PackageInstallerModule');

/** Undefined where packages can't be verified: then none may be installed. */
export const packageInstaller: PackageInstaller | undefined = installer
  ? {
      verify: async path => {
        const {uri} = new File(Paths.cache, path);
        return (await installer.isOfThisApp(uri)) ? {install: () => installer.install(uri)} : undefined;
      },
    }
  : undefined;
