// Runs before anything of ours is installed, so it uses Node.js alone.
import {spawn} from 'node:child_process';
import {readFileSync} from 'node:fs';
import {once} from 'node:events';
import {fileURLToPath} from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));

/** The packages that a list of npm's names, by their folders. */
const packagesIn = list => JSON.parse(readFileSync(`${root}/${list}`, 'utf8')).packages;

/** What npm has installed, whoever called it. It writes this list last: an install that was broken off has none. */
const installedPackages = () => {
  try {
    return packagesIn('node_modules/.package-lock.json');
  } catch {
    return {};
  }
};

const isInstalled = () => {
  const {'': _project, ...wanted} = packagesIn('package-lock.json');
  const installed = installedPackages();
  return Object.keys({...wanted, ...installed}).every(folder =>
    folder in installed
      ? folder in wanted && installed[folder].integrity === wanted[folder].integrity
      : // Packages for other systems are left out.
        wanted[folder].optional,
  );
};

/** Installs the packages of package-lock.json, unless exactly these are installed. */
export const ensureInstalled = async () => {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    console.error(`This project needs Node.js 20.19 or later; this is ${process.version}.`);
    process.exit(1);
  }
  if (isInstalled()) return;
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
};
