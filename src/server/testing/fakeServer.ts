import {sendRequest} from '../../platform/http';
import type {HttpHeaders, HttpRequest} from '../../platform/http/types';

interface Answer {
  status?: number;
  headers?: HttpHeaders;
  /** Sent as JSON; a text goes as it is. */
  body?: unknown;
}

/** Gives the answer to a request, or fails as a request without an answer does. */
export type Behaviour = (request: HttpRequest) => Answer | Promise<Answer>;

export const refuse = (key: string, status = 400): Answer => ({status, body: {error: {key}}});

/** Answers in the server's place, in a test that has mocked `platform/http`; gives the requests as they came. */
export const fakeServer = (behaviour: Behaviour): HttpRequest[] => {
  const requests: HttpRequest[] = [];
  jest.mocked(sendRequest).mockImplementation(async request => {
    requests.push(request);
    const {status = 200, headers = {}, body = {}} = await behaviour(request);
    return {status, headers, body: typeof body === 'string' ? body : JSON.stringify(body)};
  });
  return requests;
};
