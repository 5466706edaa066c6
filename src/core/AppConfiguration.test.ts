import type {HttpRequest, HttpResponse} from '../platform/http/types';
import {platformStorage} from '../platform/storage';
import {ServiceError} from '../server/ServiceError';
import {GlobalStore} from '../store/GlobalStore';
import {subscribe} from '../store/topics';
import {AppConfiguration} from './AppConfiguration';
import {configureForCustomer} from './configuration/customerConfiguration';

const mockSend = jest.fn<Promise<HttpResponse>, [HttpRequest]>();
jest.mock('../platform/http', () => ({sendRequest: (request: HttpRequest) => mockSend(request)}));
jest.mock('../platform/device', () => ({
  device: {platformName: 'android', manufacturer: 'HUAWEI', getUniqueId: () => Promise.resolve('device')},
}));

const MENUS = [{name: 'BranchMap', title: 'Branches', icon: 'map'}];

const SECTION = {
  menuList: {LoginMenus: MENUS, DrawerMenus: [], HomeMenus: []},
  user: {
    languages: {
      available: [{locale: 'fa_ir', title: 'فارسی', calendar: 'JALALI', isRtl: true}],
      change: ['fa_ir'],
    },
    timeOut: 90,
    depositPattern: '4-3-8-1',
    transfers: {ACHMax: 500_000_000},
  },
  currency: {code: 'IRR'},
  widgetStore: {clientId: 'store', url: 'https://widgets.example/'},
  countryCode: '98',
  internalOtpEnabled: true,
  reasonType: 'ACH',
  showMap: true,
};

type Answer = [body: unknown, status?: number, headers?: HttpResponse['headers']];
let answers: Record<string, Answer>;
const withConfig = (section: object) => {
  answers['config/mobileBank'] = [{mobileBank: section}];
};

const asked = () => mockSend.mock.calls.map(([{url}]) => url.replace('https://mobile.narvan.example/', ''));
const settle = () => new Promise(resolve => setTimeout(resolve, 20));

beforeEach(async () => {
  await platformStorage.clear();
  GlobalStore.reset();
  answers = {
    'login/session': [{}, 200, {'set-cookie': ['JSESSIONID=anonymous']}],
    'config/mobileBank': [{mobileBank: SECTION}],
    'customers/permissions': [['login']],
    'customers/resources': [{}],
  };
  mockSend.mockReset().mockImplementation(({url}) => {
    const path = Object.keys(answers).find(known => url.includes(known)) ?? '';
    const [body, status = 200, headers = {}] = answers[path] ?? [{}, 404];
    return Promise.resolve({status, headers, body: JSON.stringify(body)});
  });
});

const start = async () => {
  await AppConfiguration.initClientConfigs();
  await AppConfiguration.preferencesReady();
};

describe('the customer’s preferences', () => {
  test('a first start has the values of the build, and so does the moment before they are read', async () => {
    const build = {serverUrl: 'https://mobile.narvan.example/', countryCode: '+98', defaultCurrency: 'IRR'};
    const inForce = () =>
      Object.fromEntries(Object.keys(build).map(key => [key, GlobalStore.get(key as 'serverUrl')]));
    await AppConfiguration.initClientConfigs();
    expect(inForce()).toEqual(build);
    await AppConfiguration.preferencesReady();
    expect(inForce()).toEqual(build);
    expect(GlobalStore.get('isRtl')).toBe(true);
    expect(GlobalStore.get('internalOtpEnabled')).toBe(false);
    expect(GlobalStore.get('loginMenuList')).toBeUndefined();
    expect(GlobalStore.get('deviceMan')).toBe('HUAWEI');
  });

  test('are in force after the next start, with the wording and the calendar of their language', async () => {
    await platformStorage.multiSet([
      ['currentLocale', 'en_us'],
      ['isRtl', 'FALSE'],
      ['currentCalendarType', 'jalali'],
      ['en_us_currentCalendarType', 'Gregorian'],
      ['en_us_languageChangeList', '{"general.help":"Need a hand?"}'],
      ['serverUrl', ''],
      ['internalOtpEnabled', 'TRUE'],
      ['permissions', '["login"]'],
    ]);
    await start();
    expect(GlobalStore.get('currentLocale')).toBe('en_us');
    expect(GlobalStore.get('defaultLocale')).toBe('fa_ir');
    expect(GlobalStore.get('isRtl')).toBe(false);
    expect(GlobalStore.get('currentCalendarType')).toBe('gregorian');
    expect(GlobalStore.get('en_us_languageChangeList')).toEqual({'general.help': 'Need a hand?'});
    expect(GlobalStore.get('serverUrl')).toBe('https://mobile.narvan.example/');
    expect(GlobalStore.get('internalOtpEnabled')).toBe(false);
    expect(GlobalStore.get('permissions')).toEqual(['login']);
  });

  test('one that is broken or can’t be read takes no other with it', async () => {
    await platformStorage.multiSet([
      ['loginMenuList', '[{"name":'],
      ['fa_ir_languageChangeList', '{'],
      ['permissions', '["login"]'],
      ['countryCode', '+49'],
    ]);
    const read = jest.mocked(platformStorage.getItem);
    const readItem = read.getMockImplementation();
    read.mockImplementation((key, ...rest) =>
      key === 'currentLocale' ? Promise.reject(new Error('unreadable')) : readItem!(key, ...rest),
    );
    await start();
    read.mockImplementation(readItem);
    expect(GlobalStore.get('currentLocale')).toBe('fa_ir');
    expect(GlobalStore.get('loginMenuList')).toBeUndefined();
    expect(GlobalStore.get('permissions')).toEqual(['login']);
    expect(GlobalStore.get('countryCode')).toBe('+49');
  });
});

describe('what the login page needs of the bank', () => {
  test('is asked for in order, at the address that the customer chose', async () => {
    withConfig({...SECTION, user: {...SECTION.user, languages: {available: [], change: []}}});
    await platformStorage.setItem('serverUrl', 'https://other.example/');
    const menus = jest.fn();
    const subscription = subscribe(['loginMenus'], menus);
    await AppConfiguration.initClientConfigs();
    await AppConfiguration.initServerConfigsAndPermissions();
    subscription.unsubscribe();
    expect(asked()).toEqual(
      ['login/session', 'config/mobileBank', 'customers/permissions'].map(
        path => `https://other.example/${path}`,
      ),
    );
    expect(menus).toHaveBeenCalledWith({topic: 'loginMenus', data: MENUS});
    expect(GlobalStore.get('sessionId')).toBe('JSESSIONID=anonymous');
    expect(GlobalStore.get('permissions')).toEqual(['login', 'mapPermission']);
  });

  test.each([
    ['an accepted', 200],
    ['a refused', 400],
  ])('ends with %s session request that demands an update', async (_, status) => {
    const update = {forceUpdate: true, link: 'https://mobile.narvan.example/app.apk'};
    answers['login/session'] = [
      {error: {key: 'force_update_error'}, update},
      status,
      {'set-cookie': ['JSESSIONID=anonymous']},
    ];
    await start();
    await AppConfiguration.initServerConfigsAndPermissions();
    expect(asked()).toEqual(['login/session']);
    expect(GlobalStore.get('updateInfo')).toEqual(update);
    expect(GlobalStore.get('sessionId')).toBeUndefined();
  });

  test('fails when the session is refused, though a newer version is offered', async () => {
    answers['login/session'] = [{error: {key: 'server_error'}, update: {forceUpdate: false}}, 500];
    await start();
    await expect(AppConfiguration.initServerConfigsAndPermissions()).rejects.toThrow('server_error');
    expect(GlobalStore.get('updateInfo')).toEqual({forceUpdate: false});
  });

  test('an anonymous session that comes too late leaves the customer logged in', async () => {
    await start();
    GlobalStore.set({key: 'sessionId', value: 'JSESSIONID=customer'});
    const session = AppConfiguration.getCardSession();
    GlobalStore.set({key: 'loginParams', value: {username: 'sara'}});
    await session;
    expect(GlobalStore.get('sessionId')).toBe('JSESSIONID=customer');
  });

  test('a customer has the map, though the login was quicker than the start', async () => {
    await start();
    await configureForCustomer();
    expect(GlobalStore.get('private_permissions')).toEqual(['login', 'mapPermission']);
  });

  test('what the bank has withdrawn from a customer is gone, though the configuration doesn’t come', async () => {
    await start();
    GlobalStore.set({key: 'private_permissions', value: ['login', 'topupMobile']});
    answers['config/mobileBank'] = [{}, 500];
    await expect(configureForCustomer()).rejects.toThrow();
    expect(GlobalStore.get('private_permissions')).not.toContain('topupMobile');
  });

  test('nothing more is asked for the login page once somebody has logged in', async () => {
    await start();
    void AppConfiguration.initServerConfigsAndPermissions();
    GlobalStore.set({key: 'loginParams', value: {username: 'sara'}});
    await settle();
    expect(asked()).toEqual(['login/session']);
  });

  test('a configuration that comes after a login is void', async () => {
    await start();
    const usual = mockSend.getMockImplementation()!;
    let answer = () => {};
    const slow = new Promise<void>(resolve => (answer = resolve));
    mockSend.mockImplementation(async request => {
      if (request.url.includes('config/')) await slow;
      return usual(request);
    });
    void AppConfiguration.initServerConfigsAndPermissions();
    await settle();
    GlobalStore.multiSet([
      {key: 'loginParams', value: {username: 'sara'}},
      {key: 'homeMenuList', value: MENUS},
    ]);
    answer();
    await settle();
    expect(GlobalStore.get('homeMenuList')).toBe(MENUS);
    expect(asked()).not.toContain('customers/permissions');
  });

  test.each(['before', 'meanwhile'])('a session in which a sign-up has begun %s stays', async begun => {
    await start();
    const begin = () => GlobalStore.set({key: 'sessionId', value: 'JSESSIONID=applicant'});
    if (begun === 'before') begin();
    const session = AppConfiguration.getCardSession();
    begin();
    await session;
    expect(GlobalStore.get('sessionId')).toBe('JSESSIONID=applicant');
  });
});

describe('the server configuration', () => {
  test('replaces all of the earlier one, and is kept for the next start', async () => {
    await start();
    await AppConfiguration.getIntegrateConfigList();
    expect(GlobalStore.get('ACH_MAX')).toBe(500_000_000);
    expect(GlobalStore.get('reasonType')).toBe('ach');
    expect(await platformStorage.getItem('loginMenuList')).toBe(JSON.stringify(MENUS));
    expect(await platformStorage.getItem('internalOtpEnabled')).toBe('true');
    expect(await platformStorage.getItem('countryCode')).toBe('98');

    withConfig({
      ...SECTION,
      countryCode: undefined,
      internalOtpEnabled: undefined,
      user: {...SECTION.user, depositPattern: undefined, transfers: {}},
    });
    await AppConfiguration.getIntegrateConfigList();
    expect(GlobalStore.get('ACH_MAX')).toBeUndefined();
    const kept = await platformStorage.multiGet(['countryCode', 'internalOtpEnabled', 'depositPattern']);
    expect(kept.map(([, value]) => value ?? null)).toEqual([null, null, null]);
  });

  test('locks nobody out for a detail that is missing, or of another kind', async () => {
    const user = {languages: [], transfers: []};
    const others = {widgetStore: '', currency: [], datePicker: {bpms: {yearsCount: 5}}, ticketLength: 0};
    const menuList = {HomeMenus: [{title: 'Nothing to open'}, {flowId: 'loan'}, {urlId: 'https://shop'}]};
    answers['config/mobileBank'] = [{mobileBank: {...SECTION, user, ...others, menuList}}];
    await start();
    await AppConfiguration.getIntegrateConfigList();
    expect(['yearsCount', 'fromYear', 'ticketLength'].map(key => GlobalStore.get(key as 'fromYear'))).toEqual(
      [5, undefined, undefined],
    );
    expect(GlobalStore.get('homeMenuList')).toMatchObject([{flowId: 'loan'}, {urlId: 'https://shop'}]);
  });

  test.each([
    ['menuList', {...SECTION, menuList: undefined}],
    ['languages', {...SECTION, user: {transfers: {}}}],
    ['currency', {...SECTION, currency: undefined}],
    ['years of the date picker', {...SECTION, datePicker: {other: 1}}],
    ['section of this app', undefined],
  ])('fails as every request does when it lacks the %s', async (_, section) => {
    answers['config/mobileBank'] = [{mobileBank: section}];
    await start();
    const failure = await AppConfiguration.getIntegrateConfigList().catch((error: unknown) => error);
    expect(failure).toBeInstanceOf(ServiceError);
    expect(failure).toHaveProperty('message', 'general_unknown');
  });
});

describe('the bank’s own wording', () => {
  beforeEach(async () => {
    await platformStorage.multiSet([
      ['fa_ir_languageChangeList', '{"general.help":"راهنمای ما"}'],
      ['fa_ir_languageChangeListHashCode', 'v1'],
    ]);
    await start();
  });

  test('is fetched when it has changed', async () => {
    answers['customers/resources'] = [{file: {hash: 'v2', content: {'general.help': 'کمک'}}}];
    await AppConfiguration.getIntegrateConfigList();
    await settle();
    expect(asked()).toContain('customers/resources?hash=v1');
    expect(GlobalStore.get('fa_ir_languageChangeList')).toEqual({'general.help': 'کمک'});
    expect(await platformStorage.getItem('fa_ir_languageChangeListHashCode')).toBe('v2');
    expect(GlobalStore.get('fa_ir_currentCalendarType')).toBe('jalali');
  });

  test('stays when the bank doesn’t answer', async () => {
    answers['customers/resources'] = [{error: {key: 'server_error'}}, 500];
    await AppConfiguration.getIntegrateConfigList();
    await settle();
    expect(GlobalStore.get('fa_ir_languageChangeList')).toEqual({'general.help': 'راهنمای ما'});
    expect(await platformStorage.getItem('fa_ir_languageChangeListHashCode')).toBe('v1');
  });

  test('is asked for once more, with the same version, when the session had expired', async () => {
    const usual = mockSend.getMockImplementation()!;
    let refusals = 1;
    mockSend.mockImplementation(request =>
      request.url.includes('resources') && refusals-- > 0
        ? Promise.resolve({status: 401, headers: {}, body: '{"error":{"key":"session_expire_error"}}'})
        : usual(request),
    );
    answers['customers/resources'] = [{file: {hash: 'v2', content: {'general.help': 'کمک'}}}];
    await AppConfiguration.getIntegrateConfigList();
    await settle();
    expect(asked().slice(1)).toEqual([
      'customers/resources?hash=v1',
      'login/session',
      'customers/resources?hash=v1',
    ]);
    expect(await platformStorage.getItem('fa_ir_languageChangeListHashCode')).toBe('v2');
  });
});
