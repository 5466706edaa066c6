/*
 * Checks that screens go on behind the phone's own bars, and that the clock there can be read. The
 * browser tests give the page a phone's insets, look for borders between colours at the side of a
 * screenshot, and ask that none lies exactly where a bar begins or ends. A load drops the insets,
 * so they are given after opening or turning to a page and before the borders are read. The tests
 * on the simulated phones follow the clock's colour instead, from one screen to the next.
 */
import type {Page} from '@playwright/test';
import {pushMessages} from '../bank/data/pushMessages';
import {EDGES, findBorders, giveEdges, isBrightAtTop} from './edges';
import {expect, test, turnTo} from './fixtures';
import {endSession, logIn, words} from './logIn';
import {logIn as logInOnPhone, test as onPhone} from './phone/journey';
import {button} from './steps';
import {en_us, fa_ir} from './texts';

/**
 * Borders are counted in rows from the top, in CSS pixels, so the bottom bar begins at HEIGHT -
 * edges.bottom: 844 - 34 = 810 on the iPhone and 844 - 48 = 796 on Android.
 */
const HEIGHT = 844;
test.use({viewport: {width: 390, height: HEIGHT}});

for (const [phone, edges, language, texts] of [
  ['an iPhone', EDGES.iPhone, 'en_us', en_us],
  ['Android', EDGES.Android, 'fa_ir', fa_ir],
] as const) {
  /** What stands at the edges goes on behind the phone's own bars: no colour ends there. Answers where any does. */
  const goesOn = async (page: Page) => {
    // A border is the first row of a new colour. A strip painted over rows 0 to 58 of the iPhone
    // would give 59, which is edges.top. Borders elsewhere are allowed and handed back, so that a
    // caller can count them.
    const borders = await findBorders(page);
    expect(borders).not.toContain(edges.top);
    expect(borders).not.toContain(HEIGHT - edges.bottom);
    return borders;
  };

  test(`on ${phone}, screens fill the whole screen`, async ({page, open, cause}) => {
    await open('narvan', language);
    await giveEdges(page, edges);
    // The borders come from one screenshot that isn't retried, so the screen has to be there
    // before it is taken.
    await expect(page.getByRole('button', {name: words[language].login})).toBeVisible();
    await goesOn(page);

    await cause('push/newDevice', {}, language);
    await page.getByLabel('notification_open').click();
    await expect(page.getByRole('dialog', {name: pushMessages.newDevice.title[language]})).toBeFocused();
    // Between the coloured head and the text.
    expect(await goesOn(page)).toHaveLength(1);
    await page.getByLabel('modal_close_button').click();
    await expect(page.getByRole('dialog')).toHaveCount(0);

    await logIn(page, 'sara', language);
    await goesOn(page);
    // The wheel turns wherever the mouse is, so it is first put over the content.
    await page.mouse.move(200, 500);
    // Scrolls 20 pixels further at each try, then looks at the middle of the bottom bar: y = 827
    // on the iPhone, 820 on Android. It answers true once something that can be pressed lies
    // there, which shows that the content passes behind the bar.
    const findEntryAtFoot = async () => {
      await page.mouse.wheel(0, 20);
      // This function runs inside the page and can't see the variables of the test, so the point
      // is handed over as an argument.
      const isEntry = ([x, y]: [number, number]) =>
        Boolean(document.elementFromPoint(x, y)?.closest('button, [role="button"]'));
      return page.evaluate(isEntry, [195, HEIGHT - edges.bottom / 2] as [number, number]);
    };
    await expect.poll(findEntryAtFoot).toBe(true);
    await page.mouse.wheel(0, 100);
    // The picture behind the status bar makes way as well.
    await expect.poll(() => findBorders(page)).toEqual([]);
    await button(page, texts.general.more).click();
    await expect(button(page, texts.drawer.logout)).toBeInViewport({ratio: 1});
    // Being in the viewport isn't enough, as the status bar's strip is part of it: the button must
    // also begin at or below the bar's end.
    expect((await button(page, texts.drawer.logout).boundingBox())!.y).toBeGreaterThanOrEqual(edges.top);
    await goesOn(page);
    await page.keyboard.press('Escape');
    await expect(button(page, texts.drawer.logout)).toBeHidden();

    // Only the English run, with the iPhone's edges, goes on to the end of the session.
    if (language === 'fa_ir') return;
    await endSession(page, cause);
    await expect.poll(() => findBorders(page)).toEqual([]);
  });

  test(`on ${phone}, so do sheets, and nothing in them is cut off`, async ({page, open}) => {
    const turn = async (place: string) => {
      // The gallery's addresses begin with the short language: 'en_us' gives 'en', 'fa_ir' gives
      // 'fa'. turnTo reloads the page, so the edges must follow it.
      await turnTo(page, `${language.slice(0, 2)}/${place}`);
      await giveEdges(page, edges);
    };
    await open('gallery');
    await turn('overlays');
    for (const name of ['Bottom sheet', 'Full screen']) {
      await button(page, name).click();
      await expect(page.getByRole('dialog')).toBeFocused();
      await goesOn(page);
      await button(page, 'Load').click();
      // The cover is there at once.
      await expect(button(page, texts.general.close)).toBeVisible();
      await goesOn(page);
      // Only the full screen sheet brings a bright colour up to the first row. Above a bottom
      // sheet that row has to stay dark, even with the cover on.
      expect(await isBrightAtTop(page)).toBe(name === 'Full screen');
      await page.keyboard.press('Escape');
      // The next round presses a button of the page below, so the sheet has to be gone first.
      await expect(page.getByRole('dialog')).toHaveCount(0);
    }

    await button(page, 'Long alert').click();
    const alert = page.getByRole('alertdialog');
    await expect(alert).toBeFocused();
    const {y, height} = (await alert.boundingBox())!;
    // Unlike the sheets, an alert has to keep clear of both bars: on the iPhone it lies wholly
    // between 59 and 810, on Android between 24 and 796.
    expect(y).toBeGreaterThan(edges.top);
    expect(y + height).toBeLessThan(HEIGHT - edges.bottom);

    await turn('cameras');
    await button(page, 'QR code').click();
    await expect(page.getByText(texts.messages.barcodeInfo)).toBeInViewport({ratio: 1});
    await expect(page.getByRole('dialog')).toBeFocused();
    await goesOn(page);

    await turn('frame');
    await expect(button(page, texts.general.confirm)).toBeVisible();
    await goesOn(page);
  });
}

for (const system of ['android', 'ios'] as const)
  onPhone.describe(system, () => {
    // Holds within this describe only, so each system gets a run of its own.
    onPhone.use({system});
    onPhone('the clock is white on what is dark, and black on what is bright', async ({phone, cause}) => {
      const {accountInfoScreen, drawer, general, login, transfer} = en_us;
      // Polls, because the colour may follow the screen a moment later.
      const clockTurns = (color: 'black' | 'white') => expect.poll(() => phone.clock).toBe(color);
      await logInOnPhone(phone);
      await clockTurns('black');
      await phone.press(general.more);
      await phone.find(drawer.logout);
      await clockTurns('white');
      await phone.press('Branches');
      await clockTurns('black');
      await phone.press(general.back);

      await phone.press('Transfer');
      await phone.press(transfer.transfersInfo.title);
      await clockTurns('white');
      await phone.press('modal_close_button');
      await clockTurns('black');
      await phone.press(general.back);

      await phone.press('Cards');
      await clockTurns('white');
      await phone.press(new RegExp(accountInfoScreen.copyIbanNumber));
      await phone.find('IBAN number copied');
      // Read once, without polling: the clock has to be white at the very moment the message is
      // found.
      expect(phone.clock).toBe('white');
      await phone.press(general.back);
      await clockTurns('black');

      // The sessions end while the clock is black. The press on Loans then leads to the login
      // screen, where it has to turn white.
      await cause('expireSessions');
      await phone.press('Loans');
      await phone.find(login.signIn);
      await clockTurns('white');
    });
  });
