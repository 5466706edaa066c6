// npm run android, npm run ios [-- <build>]: installs what is missing, then starts the app on a phone.
import {ensureInstalled} from './installed.mjs';

await ensureInstalled();
const {require} = await import('tsx/cjs/api');
require('./phone.ts', import.meta.url);
