import {chromium, type Page} from '@playwright/test';
import {startBank} from '../../bank/server';
import texts from '../../src/i18n/fa_ir';
import {exportApp} from '../exportApp';
import {startWebHost} from '../webHost';
import {measureLogins} from './login';
import {measureLongestFrame, measureStart, median, type Start} from './measure';

const RUNS = 9;

const untilLogin = (page: Page) => page.getByRole('button', {name: texts.login.signInToAccount}).waitFor();

const main = async () => {
  const app = await exportApp({build: 'narvan', platform: 'web'});
  const empty = await exportApp({build: 'narvan', platform: 'web', entry: 'tools/bench/empty/index.tsx'});
  const statement = await exportApp({
    build: 'narvan',
    platform: 'web',
    entry: 'tools/bench/statement/index.tsx',
  });
  const bank = await startBank();
  const host = (folder: string) => startWebHost({folder, bankAddress: bank.address});
  const appHost = await host(app);
  const emptyHost = await host(empty);
  const statementHost = await host(statement);
  const browser = await chromium.launch({executablePath: process.env.CHROMIUM as string});

  const appStarts: Start[] = [];
  const emptyStarts: Start[] = [];
  for (let run = 0; run < RUNS; run++) {
    emptyStarts.push(
      await measureStart(browser, emptyHost.address, page => page.getByText('Empty').waitFor()),
    );
    appStarts.push(await measureStart(browser, appHost.address, untilLogin));
  }
  const longestFrame = await measureLongestFrame(browser, statementHost.address);
  const login = await measureLogins(browser, appHost.address);
  await browser.close();
  await Promise.all([appHost.close(), emptyHost.close(), statementHost.close(), bank.close()]);

  const line = (what: string, unit: string, of: (start: Start) => number) => {
    const [ours, theirs] = [median(appStarts.map(of)), median(emptyStarts.map(of))];
    console.log(
      `${what.padEnd(36)} ${(ours / theirs).toFixed(2)} times an empty page (${Math.round(ours)} ${unit}, ${Math.round(theirs)} ${unit})`,
    );
  };
  line('Time to the first picture', 'ms', start => start.firstPicture);
  line('Time to a usable login page', 'ms', start => start.usable);
  line('Transferred', 'kB', start => start.bytes / 1000);
  console.log(
    `${'From the password to the home screen'.padEnd(36)} ${Math.round(login)} ms beside the bank’s own time`,
  );
  console.log(`${'Longest frame in a long statement'.padEnd(36)} ${Math.round(longestFrame)} ms`);
};

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
