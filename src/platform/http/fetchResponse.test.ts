/** @jest-environment node */
import {createServer, type RequestListener} from 'node:http';
import type {AddressInfo} from 'node:net';
import {fetchResponse, splitCookies} from './fetchResponse';

const dated = 'id=1; Expires=Wed, 21 Oct 2026 07:28:00 GMT; Path=/';

const withServer = async (answer: RequestListener, test: (url: string) => Promise<void>) => {
  const server = createServer(answer).listen(0, '127.0.0.1');
  await new Promise(resolve => server.once('listening', resolve));
  try {
    await test(`http://127.0.0.1:${(server.address() as AddressInfo).port}/`);
  } finally {
    server.closeAllConnections();
    server.close();
  }
};

test('gives every cookie of an answer on its own, whatever the status', () =>
  withServer(
    (request, response) =>
      response.writeHead(401, {'Set-Cookie': [dated, 'node=2'], 'X-Seen': request.headers.cookie}).end('no'),
    async url => {
      const response = await fetchResponse({method: 'GET', url, headers: {Cookie: 'id=0'}});
      expect(response).toMatchObject({
        status: 401,
        headers: {'set-cookie': [dated, 'node=2'], 'x-seen': 'id=0'},
        body: 'no',
      });
    },
  ));

test('parts cookies that the system has joined', () => {
  expect(splitCookies(`${dated}, node=2,a=b=; Secure`)).toEqual([dated, 'node=2', 'a=b=; Secure']);
});

test('gives up at the time-out, also in the middle of an answer', () =>
  withServer(
    (_request, response) => response.writeHead(200).write('half'),
    url =>
      expect(fetchResponse({method: 'GET', url, headers: {}, timeout: 50})).rejects.toThrow('took too long'),
  ));
