import {readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';
import {buildNames, exportApp} from './exportApp';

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
const main = async () => {
  for (const build of buildNames()) console.log(await exportApp({build, platform: 'web'}));
  for (const entry of TEST_ENTRIES) console.log(await exportApp({build: 'narvan', platform: 'web', entry}));
  for (const build of ['narvan', 'sepidar'])
    console.log(
      await exportApp({build, platform: 'web', entry: 'e2e/menus/index.ts', name: `${build}Menus`}),
    );
  const android = await exportApp({build: 'narvan', platform: 'android'});
  checkBytecode(android);
  console.log(android);
};

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
