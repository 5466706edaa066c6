/** @jest-environment node */
import {cpSync, mkdirSync, mkdtempSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import path from 'node:path';
import {root as repository} from './exportApp';
import {ensureNativeProject} from './nativeProject';

test('a native project is generated anew for another build and after a change, and at no other time', () => {
  const root = mkdtempSync(path.join(tmpdir(), 'native-'));
  // ensureNativeProject reads its sources below the root it is given, so each must be in this
  // copy, and one can be changed here without touching the repository.
  for (const source of [
    'app.config.ts',
    'package-lock.json',
    'builds',
    'src/Images',
    'src/theme/fonts',
    'tools',
  ])
    cpSync(path.join(repository, source), path.join(root, source), {recursive: true});
  const generated: string[] = [];
  const start = (build: string, outcome = 'generated') =>
    ensureNativeProject({root, platform: 'android', build}, () => {
      // Throwing before the folder exists leaves no stamp behind, so the next start for narvan
      // still has to generate.
      if (outcome === 'failed') throw new Error(outcome);
      mkdirSync(path.join(root, 'android'), {recursive: true});
      generated.push(build);
    });

  expect(() => start('narvan', 'failed')).toThrow();
  // Each repeated build finds its own stamp and adds nothing; sepidar differs from narvan only by
  // the name that goes into the hash.
  for (const build of ['narvan', 'narvan', 'sepidar', 'sepidar']) start(build);
  expect(generated).toEqual(['narvan', 'sepidar']);
  writeFileSync(path.join(root, 'tools/androidProject/RecentApps.kt'), '// Mended');
  start('sepidar');
  expect(generated).toEqual(['narvan', 'sepidar', 'sepidar']);
  rmSync(root, {recursive: true});
});
