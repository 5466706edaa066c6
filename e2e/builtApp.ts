import {existsSync, readdirSync, statSync} from 'node:fs';
import path from 'node:path';

/** An exported app: a build, or one of the pages that only tests open. */
export type ExportedApp = 'narvan' | 'sepidar' | 'baran' | 'workbench' | 'gallery';

const root = path.resolve(__dirname, '..');
const changedAt = (file: string): number => statSync(file).mtimeMs;

/** The file of the app's code that was saved last. */
const findLatestFile = (): string =>
  ['src', 'builds']
    .flatMap(folder =>
      readdirSync(path.join(root, folder), {recursive: true, encoding: 'utf8'}).map(name =>
        path.join(root, folder, name),
      ),
    )
    .filter(name => /\.(?:tsx?|json)$/.test(name) && !/\.test\./.test(name))
    .reduce((latest, file) => (changedAt(file) > changedAt(latest) ? file : latest));

const warned = new Set<ExportedApp>();

/** The folder of an app as it was built last. Warns if its code has changed since: journeys don't see that change. */
export const builtApp = (app: ExportedApp): string => {
  const folder = path.join(root, 'dist', app, 'web');
  const command = `npx tsx tools/bundleAll.ts ${app}`;
  if (!existsSync(folder)) throw new Error(`"${app}" isn't built: ${command}`);
  if (warned.has(app)) return folder;
  warned.add(app);
  const latest = findLatestFile();
  if (changedAt(latest) > changedAt(path.join(folder, 'index.html')))
    console.warn(`"${app}" was built before ${path.relative(root, latest)} changed: ${command}`);
  return folder;
};
