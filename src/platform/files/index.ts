import {Directory, File, Paths} from 'expo-file-system';
import {fetch} from 'expo/fetch';
import {receive} from './receive';
import type {Files} from './types';

const fileAt = (path: string): File => new File(Paths.cache, path);

const newFileAt = (path: string): File => {
  const file = fileAt(path);
  file.create({intermediates: true, overwrite: true});
  return file;
};

/** The file library is synchronous and throws: turn its result or error into a promise. */
const promise = <Result>(call: () => Result): Promise<Result> => new Promise(resolve => resolve(call()));

const removeIfThere = (file: File): void => {
  if (file.exists) file.delete();
};

export const files: Files = {
  list: folder =>
    promise(() => {
      const directory = new Directory(Paths.cache, folder);
      return directory.exists ? directory.list().map(({name}) => name) : [];
    }),

  read: path => fileAt(path).text(),

  write: (path, text) => promise(() => newFileAt(path).write(text)),
  writeBase64: (path, content) => promise(() => newFileAt(path).write(content, {encoding: 'base64'})),

  remove: path => promise(() => removeIfThere(fileAt(path))),

  download: async (address, path, options) => {
    const file = newFileAt(path);
    const handle = file.open();
    let isWhole = false;
    try {
      await receive(
        request => fetch(address, request),
        bytes => handle.writeBytes(bytes),
        options,
      );
      isWhole = true;
    } finally {
      handle.close();
      if (!isWhole) removeIfThere(file);
    }
  },
};
