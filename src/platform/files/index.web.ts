import {throughHost} from '../http/throughHost';
import {receive} from './receive';
import type {Files} from './types';

/** Files are kept in the browser's cache for server responses: each response in it stands for a file. */
const openCache = () => caches.open('files');

const addressOf = (path: string): string => new URL(`/files/${path}`, window.location.href).href;

const keep = async (path: string, content: BodyInit): Promise<void> =>
  (await openCache()).put(addressOf(path), new Response(content));

export const files: Files = {
  list: async folder => {
    const start = addressOf(`${folder}/`);
    const requests = await (await openCache()).keys();
    return requests.filter(({url}) => url.startsWith(start)).map(({url}) => url.slice(start.length));
  },

  read: async path => {
    const file = await (await openCache()).match(addressOf(path));
    if (!file) throw new Error(`There is no file "${path}".`);
    return file.text();
  },

  write: keep,
  // Kept as Base64 text, because `saveFile` and "data:" addresses take it in that form.
  writeBase64: keep,

  remove: async path => {
    await (await openCache()).delete(addressOf(path));
  },

  download: async (address, path, options) => {
    const pieces: Uint8Array<ArrayBuffer>[] = [];
    await receive(
      request => fetch(throughHost(address), request),
      piece => pieces.push(piece),
      options,
    );
    await keep(path, new Blob(pieces));
  },
};
