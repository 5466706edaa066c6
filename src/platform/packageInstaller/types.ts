/** A downloaded package that is a version of the running app. */
export interface GenuinePackage {
  /** Hands it to the system's installer; fails when that doesn't open. */
  install(): Promise<void>;
}

export interface PackageInstaller {
  /** The package under this path of the cache folder, if its name and its signer are those of the running app. */
  verify(path: string): Promise<GenuinePackage | undefined>;
}
