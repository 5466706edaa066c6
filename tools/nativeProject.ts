import {createHash} from 'node:crypto';
import {existsSync, readdirSync, readFileSync, statSync, writeFileSync} from 'node:fs';
import path from 'node:path';

interface NativeProject {
  root: string;
  platform: string;
  build: string;
}

/** What the native projects are generated from. */
const SOURCES = [
  'app.config.ts',
  'builds',
  'package-lock.json',
  'src/Images',
  'src/theme/fonts',
  'tools/androidProject',
  'tools/iosProject',
];

const filesIn = (place: string): string[] =>
  statSync(place).isDirectory()
    ? readdirSync(place).flatMap(name => filesIn(path.join(place, name)))
    : [place];

/**
 * Generates the folder `android` or `ios` if it is missing, belongs to another build or is older than its sources.
 * Expo alone would keep whatever is there.
 */
export const ensureNativeProject = ({root, platform, build}: NativeProject, generate: () => void): void => {
  const hash = createHash('sha256').update(build);
  for (const file of SOURCES.flatMap(source => filesIn(path.join(root, source))))
    hash.update(path.relative(root, file)).update(readFileSync(file));
  const sources = hash.digest('hex');
  const stamp = path.join(root, platform, '.generated-from');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return;
  generate();
  writeFileSync(stamp, sources);
};
