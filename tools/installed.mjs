// Runs before anything of ours is installed, so it uses Node.js alone.
import {spawn} from 'node:child_process';
import {existsSync, readFileSync, writeFileSync} from 'node:fs';
import {createHash} from 'node:crypto';
import {once} from 'node:events';
import {fileURLToPath} from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const lock = createHash('sha256')
  .update(readFileSync(`${root}/package-lock.json`))
  .digest('hex');
const stamp = `${root}/node_modules/.installed-lock`;

/** Installs the packages of package-lock.json when that has changed since the last time. */
export const ensureInstalled = async () => {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    console.error(`This project needs Node.js 20.19 or later; this is ${process.version}.`);
    process.exit(1);
  }
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  process.stdout.write('Installing packages, which takes about a minute ');
  const dots = setInterval(() => process.stdout.write('.'), 2000);
  const npm = spawn('npm ci --no-audit --no-fund --no-progress --loglevel=error', {
    cwd: root,
    stdio: 'inherit',
    shell: true,
  });
  const [code] = await once(npm, 'close');
  clearInterval(dots);
  console.log();
  if (code !== 0) process.exit(code ?? 1);
  writeFileSync(stamp, lock);
};
