// npm run bench: how quick the app is beside an empty page of the same framework.
import {spawnSync} from 'node:child_process';
import {ensureChromium} from './chromium.mjs';
import {ensureInstalled} from './installed.mjs';

await ensureInstalled();
process.env.CHROMIUM = ensureChromium();
const {status} = spawnSync(process.execPath, ['--import', 'tsx', 'tools/bench/run.ts'], {stdio: 'inherit'});
process.exit(status ?? 1);
