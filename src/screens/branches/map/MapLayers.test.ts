/*
 * Checks which pins MapLayers shows when the device's copy, the bank's answer and a switch of the
 * layer compete. Spies take the place of the two service calls, and each test queues their
 * answers. A second MapLayers over the same storage acts like a restarted app: the first one's
 * load has stored the list with its hash, and the next one starts from both.
 */
import {showError} from '../../../core/overlays/show';
import {platformStorage} from '../../../platform/storage';
import {refusalError} from '../../../server/errors';
import {Services} from '../../../server/Services';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {MapLayers} from './MapLayers';

jest.mock('../../../core/overlays/show');

const answer = <Data>(data: Data, status = 200) => ({data, status, headers: {}});
const failure = (status: number) => refusalError(answer({}, status));

/**
 * One field name starts with a blank and the coordinates are text. The expected pin has a plain
 * code and numbers, so both must be put right on reading.
 */
const vanak = {name: 'Vanak', ' code': '104', latitude: '35.7577', longitude: '51.4098'};
/**
 * Just the first of the three gives a pin: the second has no latitude, and 95 is beyond the limit
 * of 90.
 */
const content = [vanak, {...vanak, latitude: ''}, {...vanak, latitude: '95'}];
const branches = answer({content: content as never, hash: 'h1'});
const machines = answer({content: [{latitude: '29.6', longitude: '52.5'}], hash: 'm1'});

const askBranches = jest.spyOn(Services, 'getMapBranchList');
const askMachines = jest.spyOn(Services, 'getMapAtmList');

const latitudes = ({state}: MapLayers) => state.markers.map(({latlng}) => latlng.latitude);

// A list stored by an earlier test would be drawn and its hash sent. The resets also drop queued
// answers that no call has used.
beforeEach(async () => {
  GlobalStore.set({key: KEYS.CURRENT_LOCALE, value: 'en_us'});
  await platformStorage.clear();
  askBranches.mockReset();
  askMachines.mockReset();
});

test('what the device keeps is drawn while it is current, and while the bank is out of reach', async () => {
  askBranches.mockResolvedValueOnce(branches);
  await new MapLayers().load();
  expect(askBranches).toHaveBeenLastCalledWith({hash: undefined});
  // With 304 the bank says that the stored list is current, with 500 it fails; either way the
  // stored pin must be shown.
  for (const status of [304, 500]) {
    askBranches.mockRejectedValueOnce(failure(status));
    const layers = new MapLayers();
    await layers.load();
    expect(askBranches).toHaveBeenLastCalledWith({hash: 'h1'});
    expect(layers.state.markers).toEqual([
      {name: 'Vanak', code: '104', latlng: {latitude: 35.7577, longitude: 51.4098}},
    ]);
  }
});

test('nobody waits for the bank while the device has the pins', async () => {
  askBranches.mockResolvedValueOnce(branches);
  await new MapLayers().load();
  // This promise never settles, like a bank that doesn't answer. Awaiting switchTo below would
  // therefore hang the test.
  askBranches.mockReturnValueOnce(new Promise(() => undefined));
  const layers = new MapLayers();
  void layers.switchTo('branch');
  await new Promise(resolve => setTimeout(resolve, 0));
  expect([latitudes(layers), layers.state.isSwitching]).toEqual([[35.7577], false]);
});

test('a hash whose list is lost is not sent: the bank would say that nothing has changed', async () => {
  // The hash is whole but the JSON of the list breaks off, so the list can't be read and the hash
  // must not be used.
  await platformStorage.multiSet([
    ['mapBranchHashCode', 'h1'],
    ['mapBranchList', '[{"latlng"'],
  ]);
  askBranches.mockResolvedValueOnce(branches);
  const layers = new MapLayers();
  await layers.load();
  expect(askBranches).toHaveBeenCalledWith({hash: undefined});
  expect(latitudes(layers)).toEqual([35.7577]);
});

test('no layer shows the pins of the other', async () => {
  // Lets the test hold back the branches until the other layer has been loaded.
  let answerLate: (late: typeof branches) => void = () => undefined;
  askBranches.mockReturnValueOnce(new Promise(resolve => (answerLate = resolve)));
  askMachines.mockResolvedValueOnce(machines);
  const layers = new MapLayers();
  const first = layers.load();
  await layers.switchTo('atm');
  // The cash machines were asked for last, so this answer must neither replace their pins nor fill
  // in the branches.
  answerLate(branches);
  await first;
  expect([latitudes(layers), layers.state.branches]).toEqual([[29.6], undefined]);

  // The pins that the device keeps stay when the bank has no list any more.
  askBranches.mockResolvedValueOnce(answer({}, 204));
  // The late branches weren't shown but were stored all the same: they are the pins expected here,
  // although the bank now answers without a list.
  await layers.switchTo('branch');
  expect([latitudes(layers), layers.state.isSwitching]).toEqual([[35.7577], false]);
  expect(showError).toHaveBeenCalledWith('Error', 'No branches were found');
});
