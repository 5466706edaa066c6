import {spawn} from 'node:child_process';
import {createServer, type AddressInfo} from 'node:net';
import path from 'node:path';
import {root} from './exportApp';

const freePort = (): Promise<number> =>
  new Promise((resolve, reject) => {
    const probe = createServer().once('error', reject);
    probe.listen(0, '127.0.0.1', () => {
      const {port} = probe.address() as AddressInfo;
      probe.close(() => resolve(port));
    });
  });

const isAnswering = (address: string): Promise<boolean> =>
  fetch(address).then(
    ({ok}) => ok,
    () => false,
  );

/**
 * Starts a server that builds the app anew when a file changes, and updates the page. Returns its address. The server
 * stops with this process.
 */
export const startDevServer = async (build: string): Promise<string> => {
  const port = await freePort();
  const address = `http://127.0.0.1:${port}`;
  const env: NodeJS.ProcessEnv = {
    ...process.env,
    BUILD: build,
    ENTRY: '',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
  };
  // With CI set, Expo's server doesn't watch the files.
  delete env.CI;
  const expo = spawn(
    process.execPath,
    [path.join(root, 'node_modules/expo/bin/cli'), 'start', '--localhost', '--port', String(port)],
    {
      cwd: root,
      env,
      stdio: ['ignore', 'ignore', 'inherit'],
    },
  );
  process.on('exit', () => expo.kill());
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(0));
  while (!(await isAnswering(address))) {
    if (expo.exitCode !== null) throw new Error('The development server has stopped.');
    await new Promise(resolve => setTimeout(resolve, 300));
  }
  return address;
};
