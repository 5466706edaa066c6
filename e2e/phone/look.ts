/*
 * Replays a few steps on a simulated phone and saves its screen as a PNG. The command's flags
 * choose the system, the screen and the language; its other arguments become presses and typing
 * after the login. The drawing that results is a page, which Chromium renders at twice its size in
 * pixels.
 */
import {chromium} from '@playwright/test';
import path from 'node:path';
import {setTimeout as wait} from 'node:timers/promises';
import {parseArgs} from 'node:util';
import {startBank} from '../../bank/server';
import playwright from '../../playwright.config';
import {root} from '../../tools/exportApp';
import {logIn, startPhone} from './journey';
import {loadLayout} from './layout/layOut';

const flag = {type: 'boolean', default: false} as const;

/** Logs in, presses or types what the command names, and takes a picture of what shows then. */
const main = async () => {
  const {values, positionals} = parseArgs({
    allowPositionals: true,
    options: {ios: flag, small: flag, english: flag},
  });
  await loadLayout();
  const bank = await startBank({onMisfit: console.warn});
  const phone = startPhone(bank, values.ios ? 'ios' : 'android', values.small);
  await logIn(phone, values.english ? 'en_us' : 'fa_ir');
  for (const step of positionals) {
    // "Amount" alone is pressed, while "Amount=500" types 500 into it. "Amount=" still types,
    // since an empty text isn't undefined.
    const [name = '', text] = step.split('=');
    if (text === undefined) await phone.press(name);
    else await phone.type(name, text);
  }
  // What moves comes to rest, and the bank answers.
  await wait(1000);
  const {page: drawn, size} = phone.draw();
  const browser = await chromium.launch(playwright.use?.launchOptions);
  const page = await browser.newPage({viewport: size, deviceScaleFactor: 2});
  await page.setContent(drawn);
  const file = path.join(root, 'dist/look.png');
  await page.screenshot({path: file});
  for (const fault of [...phone.faults, ...phone.outOfReach]) console.log(fault);
  console.log(file);
};

// main closes neither the browser nor the bank, and either could keep Node running, so both
// outcomes exit explicitly.
main().then(
  () => process.exit(),
  (error: unknown) => {
    console.error(error instanceof Error ? error.message : error);
    process.exit(1);
  },
);
