import {spawn} from 'node:child_process';
import {copyFileSync, readdirSync, readFileSync, writeFileSync} from 'node:fs';
import path from 'node:path';

export const root = path.resolve(__dirname, '..');

export const buildNames = (): string[] =>
  readdirSync(path.join(root, 'builds'))
    .filter(name => name.endsWith('.json'))
    .map(name => name.slice(0, -'.json'.length));

export const requireBuild = (name: string): void => {
  if (!buildNames().includes(name))
    throw new Error(`There is no build "${name}"; there are ${buildNames().join(', ')}.`);
};

export interface AppExport {
  /** The name of a file in builds/. */
  build: string;
  platform: 'web' | 'android' | 'ios';
  /** The file to start in place of the app. */
  entry?: string;
  /** The folder in dist/. When absent, it is named like the entry's folder, or like the build. */
  name?: string;
}

const filesIn = (folder: string) => readdirSync(folder, {recursive: true, encoding: 'utf8'});

/**
 * The page loads only the plain size of each picture: overwrite it with the sharpest, which is shown at the same size.
 */
const sharpenPictures = (folder: string) => {
  for (const name of filesIn(folder))
    if (name.endsWith('@3x.png'))
      copyFileSync(path.join(folder, name), path.join(folder, name.replace('@3x.png', '.png')));
};

/** Shows the logo while the app's code loads, in the same place as the splash screen does afterwards. */
const beginWithLogo = (folder: string) => {
  const logo = filesIn(folder).find(name => /splash-logo\.\w+\.png$/.test(name));
  if (!logo) return;
  const page = path.join(folder, 'index.html');
  const style = `<style>#root { background-image: url(/${logo}); }</style>`;
  writeFileSync(page, readFileSync(page, 'utf8').replace('</head>', `${style}</head>`));
};

/** The map library's web worker, which needs a file of its own. */
export const MAP_WORKER = 'maplibre-gl-worker.mjs';
export const MAP_WORKER_FILE = path.join(root, 'node_modules/maplibre-gl/dist', MAP_WORKER);

/** The one file of code in an app that was exported for a phone. */
export const scriptIn = (folder: string): string => {
  const script = filesIn(folder).find(name => name.endsWith('.js'));
  if (!script) throw new Error(`There is no script in ${folder}.`);
  return path.join(folder, script);
};

/** Tests need a script that can be read. Without these options, it would be compiled for the phone's engine. */
const READABLE = ['--no-bytecode', '--no-minify'];

/** Bundles the app as a release and gives the folder that holds the result. */
export const exportApp = async ({
  build,
  platform,
  entry,
  name = entry ? path.basename(path.dirname(entry)) : build,
}: AppExport): Promise<string> => {
  requireBuild(build);
  const folder = path.join(root, 'dist', name, platform);
  const env: NodeJS.ProcessEnv = {
    ...process.env,
    BUILD: build,
    ENTRY: entry ?? '',
    NODE_ENV: 'production',
    CI: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
  };
  const expo = path.join(root, 'node_modules/expo/bin/cli');
  const options = ['--platform', platform, '--output-dir', folder, ...(platform === 'web' ? [] : READABLE)];
  const child = spawn(process.execPath, [expo, 'export', ...options], {
    cwd: root,
    env,
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  let output = '';
  child.stdout.on('data', chunk => (output += chunk));
  child.stderr.on('data', chunk => (output += chunk));
  const code = await new Promise<number | null>(resolve => child.on('close', resolve));
  if (code !== 0) throw new Error(`Bundling ${build} for ${platform} failed:\n${output}`);
  if (platform === 'web') {
    sharpenPictures(folder);
    beginWithLogo(folder);
    copyFileSync(MAP_WORKER_FILE, path.join(folder, MAP_WORKER));
  }
  return folder;
};
