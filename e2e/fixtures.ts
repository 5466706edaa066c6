import {expect, test as base, type Page} from '@playwright/test';
import type {SandboxOrders} from '../bank/sandbox';
import {startBank, type RunningBank} from '../bank/server';
import {startWebHost} from '../tools/webHost';
import {watchAccess} from './access';
import {builtApp, type ExportedApp} from './builtApp';
import {logIn, speak, type Language} from './logIn';
import {watchTouches} from './touches';

export type Ask = <Answer>(what: string) => Promise<Answer>;

export type Cause = (what: string, details?: object, language?: Language) => Promise<void>;

export type Order = (order: SandboxOrders) => Promise<void>;

export type OpenAs = (username: string, language: Language, app?: ExportedApp) => Promise<void>;

interface Fixtures {
  /** A bank of the test's own, which begins anew with it. */
  bank: RunningBank;
  /** Opens an app that talks to that bank; the address stays the same when it is opened again. */
  open: (app: ExportedApp, language?: Language) => Promise<void>;
  /** Opens the app and logs a customer in. */
  openAs: OpenAs;
  /** Gives the bank an order (its bad days, an update, a message …). */
  order: Order;
  /** Makes something happen at the bank at once: "expireSessions", a push message … See bank/sandbox.ts. */
  cause: Cause;
  /** Asks the bank what it has seen or sent. */
  ask: Ask;
}

export const test = base.extend<Fixtures>({
  /** Fails the journey if one of its screens can't be used by everybody, or not on a phone. */
  page: async ({page}, provide, journey) => {
    const findFaults = await watchAccess(page, spent => journey.setTimeout(journey.timeout + spent));
    const findUntouchable = await watchTouches(page);
    await provide(page);
    expect(await findFaults(), 'Not everybody can use this').toEqual([]);
    expect(findUntouchable(), 'Nobody can touch this on a phone').toEqual([]);
  },
  bank: async ({}, provide) => {
    const bank = await startBank({onMisfit: console.warn});
    await provide(bank);
    await bank.close();
  },
  open: async ({page, bank}, provide) => {
    const hosts = new Map<ExportedApp, Awaited<ReturnType<typeof startWebHost>>>();
    await provide(async (app, language) => {
      if (language) await speak(page, language);
      bank.serve(app.startsWith('sepidar') ? 'sepidar' : 'narvan');
      const host = hosts.get(app) ?? (await startWebHost({app: builtApp(app), bankAddress: bank.address}));
      hosts.set(app, host);
      await page.goto(host.address);
    });
    for (const host of hosts.values()) await host.close();
  },
  openAs: async ({page, open}, provide) => {
    await provide(async (username, language, app = 'narvan') => {
      await open(app, language);
      await logIn(page, username, language);
    });
  },
  order: async ({cause}, provide) => {
    await provide(order => cause('orders', order));
  },
  cause: async ({bank}, provide) => {
    await provide(async (what, details = {}, language = 'en_us') => {
      const headers = {'Content-Type': 'application/json', lang: language};
      const body = JSON.stringify(details);
      await fetch(`${bank.address}/sandbox/${what}`, {method: 'POST', headers, body});
    });
  },
  ask: async ({bank}, provide) => {
    await provide(async <Answer>(what: string) => {
      const response = await fetch(`${bank.address}/sandbox/${what}`);
      return (await response.json()) as Answer;
    });
  },
});

/** Shows a page of the gallery, which reads its address when it starts. */
export const turnTo = async (page: Page, address: string): Promise<void> => {
  // Replaces the address and reloads: the app may be changing the history itself, and a plain `goto` would get lost.
  await page.evaluate(hash => window.history.replaceState(null, '', hash), `#${address}`);
  await page.reload();
};

export {expect};
