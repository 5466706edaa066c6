import {tmpdir} from 'node:os';
import path from 'node:path';
import {filmCode} from './cameraPicture';
import {expect, test, turnTo} from './fixtures';
import {en_us} from './texts';

const film = path.join(tmpdir(), `camera-${process.pid}.y4m`);
const CODE = 'https://narvan.example/pay?id=42';

test.use({
  launchOptions: {
    executablePath: (process.env.CHROMIUM as string | undefined) ?? '/usr/bin/chromium',
    args: ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`],
  },
});
test.beforeAll(() => filmCode(CODE, film));

const openCamera = async (page: Parameters<Parameters<typeof test>[2]>[0]['page']) => {
  await turnTo(page, 'en/cameras');
  await page.getByRole('button', {name: 'Barcode'}).click();
};

test('what the camera reads is handed on, whatever the window looks like', async ({page, context, open}) => {
  await context.grantPermissions(['camera']);
  await open('gallery');
  await openCamera(page);
  await expect(page.getByText(en_us.messages.barcodeInfo)).toBeVisible();
  await expect(page.getByRole('status')).toHaveText(CODE);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('who allows no camera learns where to change that, and gets back', async ({page, open}) => {
  await open('gallery');
  await openCamera(page);
  await expect(page.getByText(en_us.billPaymentScreen.neverAskAgain)).toBeVisible();
  await page.getByRole('button', {name: en_us.general.back}).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
