import type {PhoneState} from './phoneState';
import {SharedObject} from './sharedObjects';

export const CACHE = 'file:///data/user/0/app/cache/';
/** The folder that the customer chooses. */
const CHOSEN = 'content://com.android.externalstorage.documents/tree/primary%3ADocuments';

/** Expo's module for files, as far as the app's few texts need it. */
export const fileSystem = ({files, faults}: PhoneState) => {
  class FileSystemFile extends SharedObject {
    constructor(readonly uri: string) {
      super();
    }
    get exists() {
      return files.has(this.uri);
    }
    get size() {
      return files.get(this.uri)?.length ?? null;
    }
    base64() {
      return Promise.resolve(btoa(files.get(this.uri) ?? ''));
    }
    validatePath() {}
    create() {
      files.set(this.uri, '');
    }
    get type() {
      return this.uri.endsWith('.txt') ? 'text/plain' : null;
    }
    write(content: string, options?: {encoding?: string}) {
      const text = options?.encoding === 'base64' ? atob(content) : content;
      files.set(this.uri, text);
      if (this.uri.includes('/crash/')) faults.add(text);
    }
    delete() {
      files.delete(this.uri);
    }
  }

  class FileSystemDirectory extends SharedObject {
    constructor(readonly uri: string) {
      super();
    }
    private get inside() {
      return [...files.keys()].filter(uri => uri.startsWith(this.uri));
    }
    get exists() {
      return this.inside.length > 0;
    }
    validatePath() {}
    createFile(name: string, type: string) {
      return new FileSystemFile(`${this.uri}/document/${type} ${name}`);
    }
    listAsRecords() {
      return this.inside.map(uri => ({uri, isDirectory: false}));
    }
  }

  return {
    FileSystemFile,
    FileSystemDirectory,
    cacheDirectory: CACHE,
    pickDirectoryAsync: () => Promise.resolve(new FileSystemDirectory(CHOSEN)),
  };
};
