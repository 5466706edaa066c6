/*
 * Plays the phone's HTTP client with the `fetch` of Node.js: a request is made with its response
 * object, and `start` fills that, before status, headers and body are read from it.
 */
import {SharedObject} from './sharedObjects';

interface RequestInit {
  method: string;
  headers: [string, string][];
}

/** The phone's HTTP client. It sends what is meant for the build's server to `toBank`. */
export const fetchModule = (toBank: (address: string) => string) => {
  class NativeResponse extends SharedObject {
    answer?: Response;

    get status() {
      // No answer has come yet.
      return this.answer?.status ?? -1;
    }
    get _rawHeaders() {
      return [...(this.answer?.headers ?? [])];
    }
    text() {
      // Needs a finished `start`, and works once per answer.
      return this.answer!.text();
    }
  }

  class NativeRequest extends SharedObject {
    constructor(private readonly response: NativeResponse) {
      super();
    }
    async start(address: string, {method, headers}: RequestInit, body: Uint8Array<ArrayBuffer> | null) {
      this.response.answer = await fetch(toBank(address), {method, headers, body});
    }
  }

  return {NativeRequest, NativeResponse};
};
