import {execSync} from 'node:child_process';
import {accessSync, constants} from 'node:fs';
import path from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const find = () => {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const folder of (process.env.PATH ?? '').split(path.delimiter)) {
    for (const name of NAMES) {
      try {
        accessSync(path.join(folder, name), constants.X_OK);
        return path.join(folder, name);
      } catch {
        // Not in this folder.
      }
    }
  }
  return undefined;
};

/** The browser for the journeys: $CHROMIUM, one on PATH, or one installed from the system's packages. */
export const ensureChromium = () => {
  const found = find();
  if (found) return found;
  const canInstall = process.getuid?.() === 0 && process.platform === 'linux';
  if (canInstall) {
    console.log('Installing Chromium …');
    try {
      execSync('apt-get update -qq && apt-get install -y -qq --no-install-recommends chromium', {
        stdio: 'ignore',
      });
    } catch {
      // The message below says what to do.
    }
  }
  const installed = find();
  if (installed) return installed;
  console.error(
    'The tests need Chromium. Install it (Debian, Ubuntu: sudo apt install chromium), or name a Chromium or Chrome that you have in the variable CHROMIUM.',
  );
  process.exit(1);
};
