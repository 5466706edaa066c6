import {execFileSync} from 'node:child_process';
import path from 'node:path';
import {buildNames, exportApp, root, scriptIn, type AppExport} from './exportApp';

const HERMES = {linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe'};

/**
 * Compiles the script for Hermes, the phone's engine. It fails on whatever Hermes doesn't understand, as a release
 * would.
 */
const compileForPhone = (folder: string) => {
  const compiler = path.join(
    root,
    'node_modules/hermes-compiler/hermesc',
    HERMES[process.platform as keyof typeof HERMES],
  );
  execFileSync(compiler, ['-w', '-emit-binary', '-out', path.join(folder, 'app.hbc'), scriptIn(folder)]);
};

/** Started in place of the app, for the journeys through navigation and controls. */
const TEST_ENTRIES = ['e2e/workbench/index.ts', 'e2e/gallery/index.ts'];

/** Every build for the browser, the pages that only tests open, and one build as phones run it. */
const EXPORTS: Record<string, AppExport> = Object.fromEntries(
  [
    ...buildNames().map((build): AppExport => ({build, platform: 'web', name: build})),
    ...TEST_ENTRIES.map((entry): AppExport => ({
      build: 'narvan',
      platform: 'web',
      entry,
      name: path.basename(path.dirname(entry)),
    })),
    ...(['android', 'ios'] as const).map((platform): AppExport => ({
      build: 'narvan',
      platform,
      name: platform,
    })),
  ].map((app): [string, AppExport] => [app.name ?? app.build, app]),
);

/** All of them, or those that the command names: `npx tsx tools/bundleAll.ts narvan gallery`. */
const main = async () => {
  const names = process.argv.slice(2);
  for (const name of names.length > 0 ? names : Object.keys(EXPORTS)) {
    const app = EXPORTS[name];
    if (!app) throw new Error(`There is no "${name}"; there are ${Object.keys(EXPORTS).join(', ')}.`);
    const folder = await exportApp(app);
    if (app.platform !== 'web') compileForPhone(folder);
    console.log(folder);
  }
};

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
