import express from 'express';
import {createProxyMiddleware} from 'http-proxy-middleware';
import type {AddressInfo} from 'node:net';
import path from 'node:path';

export interface WebHost {
  address: string;
  close(): Promise<void>;
}

export interface WebHostOptions {
  /** The exported app. */
  folder: string;
  /** The only server that requests are passed on to. */
  bankAddress: string;
  /** A free one when absent. */
  port?: number;
}

/**
 * Serves the app to a browser and passes its requests on to the bank. A page can neither set "Cookie" nor read
 * "Set-Cookie", the headers that carry the bank's session, so between page and host they go by other names.
 */
export const startWebHost = async ({folder, bankAddress, port = 0}: WebHostOptions): Promise<WebHost> => {
  const host = express();
  host.use(
    '/bank',
    createProxyMiddleware({
      target: bankAddress,
      changeOrigin: true,
      on: {
        proxyReq: (request, {headers}) => {
          request.removeHeader('cookie');
          request.removeHeader('x-cookie');
          if (headers['x-cookie']) request.setHeader('cookie', headers['x-cookie']);
        },
        proxyRes: ({headers}) => {
          const cookies = headers['set-cookie'];
          delete headers['set-cookie'];
          if (cookies) headers['x-set-cookie'] = JSON.stringify(cookies);
        },
        // The page sees what a phone sees when the bank can't be reached: a connection that breaks off.
        error: (_error, _request, response) => void response.destroy(),
      },
    }),
  );
  host.use(express.static(folder));
  host.get('/{*page}', (_request, response) => response.sendFile(path.join(folder, 'index.html')));

  const server = host.listen(port, '127.0.0.1');
  await new Promise<void>((resolve, reject) => server.once('listening', resolve).once('error', reject));
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise(resolve => {
        server.closeAllConnections();
        server.close(() => resolve());
      }),
  };
};
