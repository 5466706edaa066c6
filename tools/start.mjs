// npm start, npm run dev [-- <build>]: installs what is missing, then serves the app beside the sandbox bank.
import {spawnSync} from 'node:child_process';
import {ensureInstalled} from './installed.mjs';

await ensureInstalled();
const {status} = spawnSync(
  process.execPath,
  ['--import', 'tsx', 'tools/start.ts', ...process.argv.slice(2)],
  {
    stdio: 'inherit',
  },
);
process.exit(status ?? 1);
