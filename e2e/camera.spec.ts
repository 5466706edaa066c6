/*
 * Lets Chromium play a film of a QR code in place of a camera and checks what the app makes of it.
 * `filmCode` writes the film before the tests run; whether a page may see it depends on the camera
 * permission, which two tests grant and one leaves out. The gallery shows the bare text that was
 * read, the cheque form what it takes from it.
 */
import {tmpdir} from 'node:os';
import path from 'node:path';
import {filmCode} from './cameraPicture';
import {expect, test, turnTo} from './fixtures';
import {button} from './steps';
import {en_us} from './texts';

const film = path.join(tmpdir(), `camera-${process.pid}.y4m`);
const SAYAD_ID = '5120440077530010';
/** The QR code of a cheque has several lines. */
const CODE = `Narvan\r\n${SAYAD_ID}\r\n7753`;

test.use({
  launchOptions: {
    executablePath: process.env.CHROMIUM as string,
    args: ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`],
  },
});
test.beforeAll(() => filmCode(CODE, film));

/**
 * `test` has several signatures and TypeScript's `Parameters` looks at the last one, where the
 * test's function comes third: hence the index 2. Its first argument holds the fixtures, and so
 * the type of `page`.
 */
const openCamera = async (page: Parameters<Parameters<typeof test>[2]>[0]['page']) => {
  await turnTo(page, 'en/cameras');
  await page.getByRole('button', {name: 'Barcode'}).click();
};

test('what the camera reads is handed on, whatever the window looks like', async ({page, context, open}) => {
  // Granted before the page opens, so no question comes up that nobody would answer.
  await context.grantPermissions(['camera']);
  await open('gallery');
  await openCamera(page);
  await expect(page.getByText(en_us.messages.barcodeInfo)).toBeVisible();
  // A busy machine takes its time to find a code in a picture.
  await expect(page.getByRole('status')).toHaveText(CODE, {timeout: 30_000});
  // The camera closes by itself once it has read a code.
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('who allows no camera learns where to change that, and gets back', async ({page, open}) => {
  // No permission is granted here, so the browser refuses the camera although a film is there.
  await open('gallery');
  await openCamera(page);
  await expect(page.getByText(en_us.billPaymentScreen.neverAskAgain)).toBeVisible();
  await page.getByRole('button', {name: en_us.general.back}).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('the number of a cheque is read from its QR code', async ({page, context, openAs}) => {
  const {mainMenuItems, screens} = en_us.payCheque;
  await context.grantPermissions(['camera']);
  await openAs('bamdad', 'en_us');
  await button(page, 'Digital cheques').click();
  await page.getByText(mainMenuItems.register.title).click();
  await button(page, en_us.otp.qrScannerScreen.title).click();
  // A busy machine takes its time to find a code in a picture.
  const field = page.getByRole('textbox', {name: screens.transfer.sayadId});
  await expect(field).toHaveValue(SAYAD_ID, {timeout: 30_000});
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
