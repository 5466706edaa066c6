// npm start, npm run dev [-- <build>]: installs what is missing, then serves the app beside the sandbox bank.
import {ensureInstalled} from './installed.mjs';

await ensureInstalled();
// In this process, not in one of its own: that would go on when this one is ended.
const {require} = await import('tsx/cjs/api');
require('./start.ts', import.meta.url);
