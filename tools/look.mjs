// npm run look: a picture of the app as a phone lays it out.
import {spawnSync} from 'node:child_process';
import {ensureChromium} from './chromium.mjs';
import {ensureInstalled} from './installed.mjs';

await ensureInstalled();
process.env.CHROMIUM = ensureChromium();
const words = process.argv.slice(2);
const run = (script, ...details) =>
  spawnSync(process.execPath, ['--import', 'tsx', script, ...details], {stdio: 'inherit'}).status ?? 1;
process.exit(
  run('tools/bundleAll.ts', words.includes('--ios') ? 'ios' : 'android') ||
    run('e2e/phone/look.ts', ...words),
);
