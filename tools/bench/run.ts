import {chromium} from '@playwright/test';
import {startBank} from '../../bank/server';
import texts from '../../src/i18n/fa_ir';
import {exportApp} from '../exportApp';
import {startWebHost} from '../webHost';
import {measureLogins} from './login';
import {measureStart, median, type Start} from './measure';
import {measureOpenings} from './openings';
import {measureScrolling} from './work';

const RUNS = 9;

/** A machine is never quite as quick as the last time. */
const TOLERANCE = 1.25;

const broken: string[] = [];

/** Says what was measured, and remembers what is beyond its limit. */
const report = (what: string, ...measures: {text: string; value?: number; limit?: number}[]) => {
  console.log(`${what.padEnd(36)} ${measures.map(({text}) => text).join(', ')}`);
  for (const {text, value = 0, limit = Infinity} of measures)
    if (value > limit * TOLERANCE) broken.push(`${what}: ${text}; the limit is ${limit}`);
};

const main = async () => {
  const bank = await startBank();
  const hosts: Awaited<ReturnType<typeof startWebHost>>[] = [];
  const serve = async (entry?: string) => {
    const folder = await exportApp({build: 'narvan', platform: 'web', entry});
    const host = await startWebHost({app: folder, bankAddress: bank.address});
    hosts.push(host);
    return host.address;
  };
  const app = await serve();
  const empty = await serve('tools/bench/empty/index.tsx');
  const statement = await serve('tools/bench/statement/index.tsx');
  const withEmptySheet = await serve('tools/bench/withEmptySheet/index.ts');
  const browser = await chromium.launch({executablePath: process.env.CHROMIUM as string});

  const appStarts: Start[] = [];
  const emptyStarts: Start[] = [];
  for (let run = 0; run < RUNS; run++) {
    emptyStarts.push(await measureStart(browser, empty, 'Empty'));
    appStarts.push(await measureStart(browser, app, texts.login.signInToAccount));
  }
  const compare = (what: string, unit: string, of: (start: Start) => number, limit?: number) => {
    const [ours, theirs] = [median(appStarts.map(of)), median(emptyStarts.map(of))];
    const value = ours / theirs;
    const text = `${value.toFixed(2)} times an empty page (${Math.round(ours)} ${unit}, ${Math.round(theirs)} ${unit})`;
    report(what, {text, value, limit});
  };
  compare('Time to the first picture', 'ms', start => start.firstPicture, 1.5);
  compare('Time to a usable login page', 'ms', start => start.usable);
  compare('Transferred', 'kB', start => start.bytes / 1000);

  const login = await measureLogins(browser, app);
  report('From the password to the home screen', {
    text: `${Math.round(login)} ms beside the bank’s own time`,
  });
  const frame = await measureScrolling(browser, statement);
  report('Longest frame in a long statement', {text: `${Math.round(frame)} ms`, value: frame, limit: 50});

  console.log('\nOn a phone, from the tap to the first picture, and the longest time without an answer:');
  for (const [name, {firstPicture, longestBlock}] of await measureOpenings(browser, withEmptySheet))
    report(
      name,
      {text: `${Math.round(firstPicture)} ms`, value: firstPicture, limit: 250},
      {text: `${Math.round(longestBlock)} ms`, value: longestBlock, limit: 100},
    );

  await browser.close();
  await Promise.all([bank.close(), ...hosts.map(host => host.close())]);
  if (broken.length > 0) throw new Error(`Too slow:\n${broken.join('\n')}`);
};

main().catch((error: unknown) => {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
});
