/*
 * Checks what `GeneralUtils` removes from the phone when the customer's data has to go, how it
 * computes the height left for a screen, and that a help text appears once unless it is forced.
 * The secure store is replaced by a map, and overlays are counted instead of shown. The removal
 * tests start from a storage in which every known key is filled, so they can compare exactly what
 * is left.
 */
import {savedCardsBeforeLogin} from '../domain/accounts/savedCardsBeforeLogin';
import {Navigation} from '../platform/navigation';
import {secureStore} from '../platform/secureStore';
import {platformStorage} from '../platform/storage';
import {ASYNC_STORAGE_KEYS} from '../store/constants/asyncStorageKeys';
import {GlobalStore} from '../store/GlobalStore';
import {Constants} from '../theme/Constants';
import {GeneralUtils} from './GeneralUtils';
import {showHelpInAlert} from './UserHelpUtils';

/**
 * The `mock` prefix lets the factory below use this map although Jest moves `jest.mock` above the
 * imports. The map is read when `get` or `remove` is called, by which time it exists.
 */
const mockSecrets = new Map<string, string>();
jest.mock('../platform/secureStore', () => ({
  secureStore: {
    get: (name: string) => Promise.resolve(mockSecrets.get(name) ?? null),
    remove: (name: string) => Promise.resolve(void mockSecrets.delete(name)),
  },
}));

/** What another customer may find on the phone. Whatever else is stored there goes with its owner. */
const OF_THE_DEVICE = [
  'appVersion UpdateChangeList serverUrl countryCode defaultCurrency depositPattern internalOtpEnabled',
  'currentLocale isRtl currentCalendarType languageChangeList languageChangeListHashCode',
  'mapBranchHashCode mapBranchList mapAtmHashCode mapAtmList permissions loginMenuList openedMessages',
  // They go with the certificate.
  'digitalSigningCertificateType digitalSigningRefusals',
  'lastCrash HELP_SORT_CARDS_AND_DEPOSITS',
].flatMap(line => line.split(' '));

describe('forgetting the customer before', () => {
  const notice = jest.spyOn(Navigation, 'showOverlay').mockResolvedValue('');
  beforeEach(async () => {
    notice.mockClear();
    await platformStorage.clear();
    // `OTP` is a nested group of keys, so its values are spread separately from the others.
    const {OTP, ...others} = ASYNC_STORAGE_KEYS;
    const keys = new Set([...Object.values(others), ...Object.values(OTP)]);
    // A key added to the constants is filled here, too. The first test then fails until
    // `resetStoredData` removes it or `OF_THE_DEVICE` lists it.
    await platformStorage.multiSet([...keys].map(key => [key, 'something']));
    const ofLogins = ['ownerUsername', 'ownerPassword', 'username', 'password'];
    [...ofLogins, 'otpSecretKey_BRANCH', 'otpLoginPassword'].forEach(item => mockSecrets.set(item, '1'));
  });

  test('removes the customer’s data and leaves the device’s', async () => {
    await GeneralUtils.resetStoredData();
    expect([...mockSecrets.keys()]).toEqual([]);
    expect(notice).toHaveBeenCalledTimes(1);
    // Compared as sets, so order doesn't matter, but both a key left behind and a device key lost
    // make it fail.
    expect(new Set(await platformStorage.getAllKeys())).toEqual(new Set(OF_THE_DEVICE));
  });

  test('takes the cards away that the login page would still show', async () => {
    await savedCardsBeforeLogin.save('9097011049100367', 'Sara');
    await GeneralUtils.resetStoredData();
    // Asks the module rather than the storage, so a list still held in memory would be noticed as
    // well.
    expect(await savedCardsBeforeLogin.getList()).toEqual([]);
  });

  test('fails when something is left, but only after everything else has gone', async () => {
    const remove = jest.spyOn(secureStore, 'remove');
    // Rejects the first removal and lets later ones through to the map. That `ownerUsername` alone
    // remains shows that it is removed first and that its failure doesn't stop the rest.
    remove.mockImplementationOnce(() => Promise.reject(new Error('locked')));
    await expect(GeneralUtils.resetStoredData()).rejects.toThrow('locked');
    expect([...mockSecrets.keys()]).toEqual(['ownerUsername']);
    expect(await platformStorage.getAllKeys()).toHaveLength(OF_THE_DEVICE.length);
  });
});

test('what a screen may fill ends at the safe areas', () => {
  // Without stored safe areas both count as 0. With 44 above and 34 below, the height shrinks by
  // 78.
  GlobalStore.reset();
  expect(GeneralUtils.getContainerHeight()).toBe(Constants.screenHeight - Constants.topBarHeight);
  GlobalStore.multiSet([
    {key: 'topAreaHeight', value: 44},
    {key: 'bottomAreaHeight', value: 34},
  ]);
  expect(GeneralUtils.getContainerHeight()).toBe(Constants.screenHeight - Constants.topBarHeight - 78);
  // Without an argument the top area is meant.
  expect([GeneralUtils.getSafeAreaHeight(), GeneralUtils.getSafeAreaHeight('bottom')]).toEqual([44, 34]);
});

test('a help shows once, and again when the customer asks for it', async () => {
  // The key of this help is among those that the removal tests leave in the storage, where it
  // could count as already shown.
  await platformStorage.clear();
  const alerts = jest.spyOn(Navigation, 'showOverlay').mockResolvedValue('');
  const help = {message: 'Drag to sort', key: 'HELP_SORT_CARDS_AND_DEPOSITS'} as const;
  await showHelpInAlert(help);
  await showHelpInAlert(help);
  expect(alerts).toHaveBeenCalledTimes(1);
  await showHelpInAlert({...help, forceShow: true});
  // Two after three calls: the second added none, the forced one did.
  expect(alerts).toHaveBeenCalledTimes(2);
});
