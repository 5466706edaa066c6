/*
 * Runs the update check, the choice of change lines and the link rules against a fake server, with
 * the real storage and global store between them. Storage and store are emptied before each test,
 * so the previous version counts as 0.0.0 and no update is known. A test then picks the path
 * through `checkUpdate` by what it puts under `updateInfo`: nothing leads to the question about
 * the last run, a record without a list to the question about a newer version.
 */
import {platformStorage} from '../../platform/storage';
import {onUpdateDemanded} from '../../server/forceUpdate';
import {fakeServer, refuse} from '../../server/testing/fakeServer';
import type {UpdateInfo} from '../../server/UpdateInfo';
import {GlobalStore} from '../../store/GlobalStore';
import {isInstallable, isSafeSource} from './appPackage';
import {getChangeLines} from './prompt';
import {UpdateUtils} from './UpdateUtils';

jest.mock('../../platform/http');

const list = {global: ['New look'], mapPermission: ['New map']};
const link = 'https://bank.test/app.apk';
const optional: UpdateInfo = {forceUpdate: false, link, list};
const compulsory: UpdateInfo = {forceUpdate: true, link};

beforeEach(async () => {
  await platformStorage.clear();
  GlobalStore.reset();
  GlobalStore.set({key: 'defaultLocale', value: 'en_us'});
});

test('the first start of a version tells what is new in it, once, though the one before had to be updated', async () => {
  const demanded = jest.fn();
  onUpdateDemanded(demanded);
  const requests = fakeServer(() => ({body: {update: {...compulsory, list}}}));
  // The answer says `forceUpdate: true`, but only its list is taken and the flag is set to false,
  // so the installed version isn't told to update itself.
  await expect(UpdateUtils.checkUpdate()).resolves.toEqual({forceUpdate: false, list});
  expect(requests[0]!.url).toMatch(/checkUpdate\?version=0\.0\.0$/);

  // The first call stored a record with a list, which `checkUpdate` would return at once. Without
  // it, the second call has to rely on the stored app version.
  GlobalStore.set({key: 'updateInfo', value: null});
  await expect(UpdateUtils.checkUpdate()).resolves.toBeUndefined();
  expect(requests).toHaveLength(1);
  expect(demanded).not.toHaveBeenCalled();
});

test('asks again at the next start while the bank has not told what is new', async () => {
  const requests = fakeServer(() => refuse('general_error'));
  await expect(UpdateUtils.checkUpdate()).resolves.toBeUndefined();
  await UpdateUtils.checkUpdate();
  // The running version is stored only once changes have arrived, so after a refusal the second
  // call still finds 0.0.0 and asks again.
  expect(requests).toHaveLength(2);
});

test.each<[string, Parameters<typeof fakeServer>[0], UpdateInfo | undefined]>([
  ['an optional update', () => ({body: {update: optional}}), optional],
  ['a compulsory update', () => ({body: {update: compulsory}}), compulsory],
  ['one in other words', () => ({body: {update: {...compulsory, forceUpdate: 'true'}}}), compulsory],
  ['no update', () => ({body: {}}), undefined],
  ['something else', () => ({body: {update: {version: 2}}}), undefined],
  ['nothing', () => refuse('general_error'), undefined],
])('when the session has said little of an update, the bank is asked: %s', async (_name, answer, update) => {
  GlobalStore.set({key: 'updateInfo', value: {forceUpdate: false}});
  fakeServer(answer);
  await expect(UpdateUtils.checkUpdate()).resolves.toEqual(update);
  // Without a usable answer nothing is written, and the session's own record stays.
  expect(GlobalStore.get('updateInfo')).toEqual(update ?? {forceUpdate: false});
});

test('the prompt lists the changes of its own update that concern the customer', async () => {
  // This also writes the list to storage, where `getChangeLines` looks for an update without a
  // list, such as `compulsory` below.
  UpdateUtils.setGlobalStorage({list: {global: ['Earlier change']}});
  await expect(getChangeLines(optional)).resolves.toEqual(['New look']);
  GlobalStore.set({key: 'permissions', value: ['mapPermission']});
  await expect(getChangeLines(optional)).resolves.toEqual(['New look', 'New map']);
  await expect(getChangeLines(compulsory)).resolves.toEqual(['Earlier change']);
  // A list that came with the update is never replaced by the stored one: if no line is left after
  // the permission filter, the general text appears.
  await expect(getChangeLines({list: {other: ['x']}})).resolves.toEqual(['General improvements']);
});

test.each([
  ['https://bank.test/app.apk', true, true],
  ['http://bank.test/app.apk', false, false],
  ['https://store.test/app', true, false],
  ['market://details?id=test.apk', true, false],
  ['itms-apps://store.test/app/id1', true, false],
  ['javascript:alert(1)', false, false],
])('a new version under %s: may be followed %s, is installed by the app %s', (link, isSafe, isInstalled) => {
  // `javascript:` fails for want of "//", `http` by its name; a store link passes the first check
  // but isn't an https link to an .apk.
  expect([isSafeSource(link), isInstallable(link)]).toEqual([isSafe, isInstalled]);
});
