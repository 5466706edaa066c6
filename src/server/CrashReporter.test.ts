/*
 * Follows crash reports from the error to the upload. The cache folder is a map in memory, the
 * server is a fake, and restart and system alert are mocks. The crash tests start a new reporter,
 * call the handler that it gave to the platform, wait briefly, and look at the files and mocks.
 * The upload tests put reports into the map themselves and use the shared instance.
 */
import {crashHandlers} from '../platform/crashHandlers';
import {files} from '../platform/files';
import {restartApp} from '../platform/restart';
import {platformStorage} from '../platform/storage';
import {showSystemAlert} from '../platform/systemAlert';
import {GlobalStore} from '../store/GlobalStore';
import {CrashReporter} from './CrashReporter';
import {SessionManager} from './SessionManager';
import {fakeServer, refuse} from './testing/fakeServer';

// Jest hoists these calls above the imports, so the modules under test are loaded with the mocks
// in place.
jest.mock('../platform/http');
jest.mock('../platform/restart', () => ({restartApp: jest.fn()}));
jest.mock('../platform/systemAlert');

/** The cache folder, in memory. */
const kept = new Map<string, string>();

beforeEach(async () => {
  // This forgets recorded calls but keeps implementations. The file functions therefore get theirs
  // again below: one test makes write fail, and that must not carry over to the next.
  jest.clearAllMocks();
  kept.clear();
  // Gives names without their folder, as uploadAll expects: crash/one is listed as one.
  jest
    .spyOn(files, 'list')
    .mockImplementation(folder =>
      Promise.resolve([...kept.keys()].map(path => path.replace(`${folder}/`, ''))),
    );
  jest.spyOn(files, 'read').mockImplementation(path => Promise.resolve(kept.get(path) ?? ''));
  jest.spyOn(files, 'write').mockImplementation((path, text) => Promise.resolve(void kept.set(path, text)));
  jest.spyOn(files, 'remove').mockImplementation(path => Promise.resolve(void kept.delete(path)));
  jest.mocked(restartApp).mockResolvedValue();
  // The digest is the browser's.
  jest.spyOn(SessionManager, 'getMaskedSession').mockResolvedValue('*SEMIENCRYPTED:0a1b2c3d');
  await platformStorage.clear();
  GlobalStore.reset();
  GlobalStore.set({key: 'defaultLocale', value: 'en_us'});
  SessionManager.setSession('SESSION=secret');
});

/**
 * The reporter gives its callers no promise to wait for, so the tests wait for a moment of real
 * time.
 */
const settle = () => new Promise(resolve => setTimeout(resolve, 20));

/** A started app, as it runs on a customer's phone; gives what the platform calls on an error. */
const start = (event: 'onScriptError' | 'onUnhandledRejection') => {
  const install = jest.spyOn(crashHandlers, event);
  // A new reporter has isRestarting false, like an app after its restart. The flag makes init
  // register the script handlers in development builds, too.
  Object.assign(new CrashReporter(), {allowInDevMode: true}).init();
  return install.mock.lastCall![0] as (error: unknown, isFatal?: boolean) => void;
};

test('a script error leaves a report without secrets, then restarts the app', async () => {
  // Not fatal, and yet the app must restart: isFatal only goes into the report.
  start('onScriptError')(new TypeError('Bad PIN 1234'), false);
  await settle();
  const [path, text] = [...kept][0]!;
  expect(path).toMatch(/^crash\/crash\.\d{13}\.txt$/);
  expect(text.split('\n').slice(0, 4)).toEqual([
    expect.stringMatching(
      /^\[ERROR\] \[Crash Time: \d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\] \[\*SEMIENCRYPTED:0a1b2c3d\]$/,
    ),
    '[Version: 1.0.0] [Platform: android] [AppType: mobileBank] [Language: ]',
    expect.stringMatching(/^\[Model: .*\] \[OS version: .*\] \[Manufacturer: .*\]$/),
    'TypeError',
  ]);
  // The error's message held the PIN and the session cookie holds the other two words; none of
  // them may reach the file.
  expect(text).not.toMatch(/1234|SESSION|secret/);
  expect(restartApp).toHaveBeenCalledTimes(1);
});

test('an error that is none changes nothing', async () => {
  // Undefined has neither name nor message, so stackOf finds nothing to report and the handler
  // returns early.
  start('onScriptError')(undefined, true);
  await settle();
  expect(kept.size).toBe(0);
  expect(restartApp).not.toHaveBeenCalled();
});

test('restarts also when the report can’t be written', async () => {
  jest.spyOn(files, 'write').mockRejectedValue(new Error('No room'));
  start('onScriptError')(new Error('x'), true);
  await settle();
  expect(restartApp).toHaveBeenCalledTimes(1);
});

test('an app that crashes again at once asks the customer in place of restarting for ever', async () => {
  const isKept = async (key: string) => Boolean(await platformStorage.getItem(key));
  const suspects = ['loginMenuList', 'en_us_languageChangeList', 'fa_ir_languageChangeListHashCode'];
  // The second name ends like a suspect but has no locale before it, so it must survive the
  // clearing.
  const innocent = ['currentLocale', 'languageChangeListHashCode'];
  await platformStorage.multiSet([...suspects, ...innocent].map(key => [key, 'x']));
  start('onScriptError')(new Error('x'), true);
  await settle();
  expect(await Promise.all(suspects.map(isKept))).toEqual([true, true, true]);
  // It takes a second reporter: the first one ignores further errors once it is restarting.
  start('onScriptError')(new Error('x'), true);
  await settle();
  // Still the one restart of the first crash. The second crash cleared the suspects and showed the
  // alert, whose button then brings the count to two.
  expect(restartApp).toHaveBeenCalledTimes(1);
  expect(await Promise.all(suspects.map(isKept))).toEqual([false, false, false]);
  expect(await Promise.all(innocent.map(isKept))).toEqual([true, true]);
  const [alert] = jest.mocked(showSystemAlert).mock.lastCall!;
  expect(alert.buttonLabel).toBe('Restart the app');
  alert.onPress();
  expect(restartApp).toHaveBeenCalledTimes(2);
});

test('a promise that fails unheard is reported, and the app goes on', async () => {
  start('onUnhandledRejection')(new Error('x'));
  await settle();
  expect([...kept.values()][0]).toMatch(/^\[ERROR\]/);
  expect(restartApp).not.toHaveBeenCalled();
});

test('a report goes once the bank has taken it; a refused one waits', async () => {
  for (const name of ['one', 'two', 'three']) kept.set(`crash/${name}`, name);
  const requests = fakeServer(({body}) => (body?.includes('two') ? refuse('general_error') : {}));
  CrashReporter.getInstance().uploadFiles();
  // Joins the upload that is still running: three reports make three requests, not six.
  CrashReporter.getInstance().uploadFiles();
  await settle();
  expect(requests).toHaveLength(3);
  expect(requests[0]!.headers).toMatchObject({Cookie: 'SESSION=secret', UserId: 'general'});
  // The refusal of the second report neither removes it nor stops the third.
  expect([...kept.keys()]).toEqual(['crash/two']);
});

test('a report is sent again when the login page has opened a session meanwhile', async () => {
  kept.set('crash/one', 'one');
  const requests = fakeServer(({headers}) => {
    if (headers.Cookie === 'SESSION=new') return {};
    // Stands for a login during the upload: the first request still carries the old cookie and is
    // refused, and the repeated one carries the new cookie and is taken.
    SessionManager.setSession('SESSION=new');
    return refuse('session_expire_error', 401);
  });
  CrashReporter.getInstance().uploadFiles();
  await settle();
  expect(requests).toHaveLength(2);
  expect(kept.size).toBe(0);
});
