/*
 * Throws an uncaught error in the page and follows what becomes of it: the app restarts, and a
 * report without the error's message reaches the bank. A second crash soon after the first brings
 * up a question instead of another restart. The time of the latest crash is kept in localStorage
 * as lastCrash, which the last test sets beforehand to reach that question with a single crash.
 */
import type {Page} from '@playwright/test';
import type {CrashReport} from '../bank/Bank';
import {expect, test} from './fixtures';
import {fa_ir as fa} from './texts';

/**
 * The error is thrown from a timer, so it goes uncaught in the page instead of making evaluate
 * fail in the test. Its message carries a PIN, which the report must not contain.
 */
const crash = (page: Page) =>
  page.evaluate(() => {
    setTimeout(() => {
      throw new TypeError('The PIN 1234 is wrong');
    });
  });

test('a script error restarts the app, and its report reaches the bank once, without secrets', async ({
  page,
  open,
  ask,
}) => {
  const loginPage = page.getByRole('button', {name: fa.login.signInToAccount});
  const reports = () => ask<CrashReport[]>('crashReports');
  await open('narvan');
  await expect(loginPage).toBeVisible();
  await expect.poll(() => ask('requests')).toContain('GET customers/permissions');

  // Listens for the load before the crash, since the restart may follow at once.
  const restarted = page.waitForEvent('load');
  await crash(page);
  await restarted;
  await expect(loginPage).toBeVisible();
  await expect.poll(reports).toHaveLength(1);
  const [report] = await reports();
  expect(report).toMatchObject({
    userId: 'general',
    fileName: expect.stringMatching(/^crash\.\d+\.txt$/),
  });
  expect(report!.text).toMatch(/^\[FATAL_ERROR\] .* \[\*SEMIENCRYPTED:[0-9a-f]{8}\]\n/);
  // The stack comes right after the name of the error, so there is no room for the message between
  // them.
  expect(report!.text).toMatch(/\nTypeError\n\s+at /);
  expect(report!.text).not.toContain('1234');

  // After a second crash so soon, the app asks before it restarts: otherwise it might restart for ever.
  await crash(page);
  const alert = page.getByRole('alertdialog', {name: fa.crashReporter.title});
  await expect(alert).toBeVisible();
  // Escape must not dismiss this question: the app has crashed and can only be started again.
  await page.keyboard.press('Escape');
  await expect(alert).toBeVisible();
  await alert.getByRole('button', {name: fa.crashReporter.restart}).click();
  await expect(loginPage).toBeVisible();
  // Two different file names and, below, a length of two together mean that both crashes were
  // reported and neither was sent twice.
  await expect.poll(async () => new Set((await reports()).map(({fileName}) => fileName)).size).toBe(2);
  expect(await reports()).toHaveLength(2);
});

test('the generator by itself sends its reports, too', async ({page, open, ask}) => {
  // The text has a placeholder that is filled in at run time, so the part before it is what can be
  // searched for.
  const password = page.getByText(fa.otp.authenticationScreen.login.description.split('{0}')[0]!);
  await open('baran');
  await expect(password).toBeVisible();
  const restarted = page.waitForEvent('load');
  await crash(page);
  await restarted;
  await expect.poll(() => ask('crashReports')).toHaveLength(1);
});

test('an app that crashes before it has its texts still finds words for it', async ({page, open}) => {
  const earlier = String(Date.now());
  const latestCrash = () => page.evaluate(() => localStorage.getItem('lastCrash'));
  // Runs before the scripts of the page, so the app starts with a crash that seems to have
  // happened just now.
  await page.addInitScript(time => localStorage.setItem('lastCrash', time), earlier);
  // Holds back the file with the texts, crashes the app meanwhile, and lets the file through once
  // the app has noted the new crash.
  await page.route(/fa_ir-/, async route => {
    await crash(page);
    await expect.poll(latestCrash).not.toBe(earlier);
    await route.continue();
  });
  await open('narvan');
  await expect(page.getByRole('alertdialog', {name: fa.crashReporter.title})).toBeVisible();
});
