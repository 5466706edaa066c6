import {readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';
import {buildNames, exportApp, type AppExport} from './exportApp';

/** The first bytes of a file that Hermes, the phone's engine, has compiled. */
const HERMES_MAGIC = Buffer.from('c61fbc03c103191f', 'hex');

const checkBytecode = (folder: string) => {
  const bundles = readdirSync(folder, {recursive: true, encoding: 'utf8'}).filter(name =>
    name.endsWith('.hbc'),
  );
  const compiled = bundles.filter(name =>
    readFileSync(path.join(folder, name)).subarray(0, HERMES_MAGIC.length).equals(HERMES_MAGIC),
  );
  if (compiled.length === 0) throw new Error(`No bytecode for Android in ${folder}.`);
};

/** What is started in place of the app for the journeys through navigation and controls. */
const TEST_ENTRIES = ['e2e/workbench/index.ts', 'e2e/gallery/index.ts'];

/** Every build for the browser, the pages that only tests open, and one build as the phone runs it. */
const EXPORTS: Record<string, AppExport> = Object.fromEntries(
  [
    ...buildNames().map((build): AppExport => ({build, platform: 'web', name: build})),
    ...TEST_ENTRIES.map((entry): AppExport => ({
      build: 'narvan',
      platform: 'web',
      entry,
      name: path.basename(path.dirname(entry)),
    })),
    ...['narvan', 'sepidar'].map((build): AppExport => ({
      build,
      platform: 'web',
      entry: 'e2e/menus/index.ts',
      name: `${build}Menus`,
    })),
    {build: 'narvan', platform: 'android', name: 'android'} satisfies AppExport,
  ].map(app => [app.name, app]),
);

/** All of them, or those that the command names: `npx tsx tools/bundleAll.ts narvan gallery`. */
const main = async () => {
  const names = process.argv.slice(2);
  for (const name of names.length > 0 ? names : Object.keys(EXPORTS)) {
    const app = EXPORTS[name];
    if (!app) throw new Error(`There is no "${name}"; there are ${Object.keys(EXPORTS).join(', ')}.`);
    const folder = await exportApp(app);
    if (app.platform === 'android') checkBytecode(folder);
    console.log(folder);
  }
};

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
