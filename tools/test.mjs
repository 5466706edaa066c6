// npm test: everything that must pass. Installs what is missing first, so it uses Node.js alone until then.
import {spawn} from 'node:child_process';
import path from 'node:path';
import {ensureChromium} from './chromium.mjs';
import {ensureInstalled} from './installed.mjs';

await ensureInstalled();
process.env.CHROMIUM = ensureChromium();

const bin = name => path.join('node_modules', '.bin', name);

/** Steps of one group run side by side; a group begins when the one before it has ended. */
const GROUPS = [
  {
    format: [bin('prettier'), '--check', '.'],
    lint: [bin('eslint'), '.'],
    types: [bin('tsc'), '--noEmit'],
    layers: [bin('depcruise'), 'src', 'bank', 'e2e', 'tools', '--config', '.dependency-cruiser.cjs'],
    bundles: [bin('tsx'), 'tools/bundleAll.ts'],
  },
  {unit: [bin('jest'), '--silent=false']},
  {journeys: [bin('playwright'), 'test']},
];

const run = ([command, ...args]) =>
  new Promise(resolve => {
    const started = Date.now();
    let output = '';
    const child = spawn(command, args, {stdio: ['ignore', 'pipe', 'pipe'], env: {...process.env, CI: '1'}});
    child.stdout.on('data', chunk => (output += chunk));
    child.stderr.on('data', chunk => (output += chunk));
    child.on('close', code => resolve({code, output, seconds: Math.round((Date.now() - started) / 1000)}));
  });

let passed = 0;
let failed = 0;
for (const group of GROUPS) {
  await Promise.all(
    Object.entries(group).map(async ([name, command]) => {
      const {code, output, seconds} = await run(command);
      if (code === 0) passed++;
      else failed++;
      const summary = output
        .trim()
        .split('\n')
        .slice(code === 0 ? -5 : 0)
        .join('\n');
      console.log(`\n── ${name}: ${code === 0 ? 'passed' : 'FAILED'} (${seconds} s)\n${summary}`);
    }),
  );
}
console.log(`\nsteps: ${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
