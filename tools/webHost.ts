import express from 'express';
import {createProxyMiddleware} from 'http-proxy-middleware';
import type {AddressInfo} from 'node:net';
import path from 'node:path';
import {MAP_WORKER, MAP_WORKER_FILE} from './exportApp';

export interface WebHost {
  address: string;
  close(): Promise<void>;
}

export interface WebHostOptions {
  /** The folder of an exported app, or the address of a development server. */
  app: string;
  /** The only server that requests are passed on to. */
  bankAddress: string;
  /** A free one when absent. */
  port?: number;
}

/**
 * Serves the app to a browser and passes its requests on to the bank. A page can neither set "Cookie" nor read
 * "Set-Cookie", the headers that carry the bank's session, so between page and host they go by other names.
 */
export const startWebHost = async ({app, bankAddress, port = 0}: WebHostOptions): Promise<WebHost> => {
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
  if (app.startsWith('http:')) {
    host.use(`/${MAP_WORKER}`, express.static(MAP_WORKER_FILE));
    host.use(createProxyMiddleware({target: app, ws: true}));
  } else {
    host.use(express.static(app));
    host.get('/{*page}', (_request, response) => response.sendFile(path.join(app, 'index.html')));
  }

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
