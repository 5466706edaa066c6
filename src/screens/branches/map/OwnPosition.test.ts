/*
 * Checks when OwnPosition reports a failure and when it gives out a position anew. Mock functions
 * replace the phone's location, so each test decides whether locating is allowed and whether it
 * succeeds, fails or never ends.
 */
import {showError} from '../../../core/overlays/show';
import {location} from '../../../platform/location';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {OwnPosition} from './OwnPosition';

jest.mock('../../../core/overlays/show');
// Has no openSettings, which OwnPosition allows for by calling it optionally.
jest.mock('../../../platform/location', () => ({location: {mayLocate: jest.fn(), locate: jest.fn()}}));

test('who refuses to be found reads so once, although the app was in the background for the question', async () => {
  GlobalStore.set({key: KEYS.CURRENT_LOCALE, value: 'en_us'});
  let answer: (mayLocate: boolean) => void = () => undefined;
  jest.mocked(location.mayLocate).mockReturnValue(new Promise(resolve => (answer = resolve)));
  jest.mocked(location.locate).mockRejectedValue(new Error('not allowed'));

  const ownPosition = new OwnPosition();
  // Not awaited: the question stays open, as if the dialog were on the screen, and findAgain must
  // do nothing meanwhile.
  const asked = ownPosition.findNow();
  await ownPosition.findAgain();
  answer(false);
  await asked;
  expect(showError).toHaveBeenCalledTimes(1);

  // This time locate is called and fails, but the refusal is known already, so the count stays at
  // 1.
  await ownPosition.findAgain();
  expect(showError).toHaveBeenCalledTimes(1);
});

test('who may be found, and isn’t, reads so', async () => {
  jest.mocked(location.mayLocate).mockResolvedValue(true);
  jest.mocked(location.locate).mockRejectedValue(new Error('no satellite'));
  await new OwnPosition().findNow();
  // findNow doesn't wait for the search it starts, so the error needs one more turn to appear.
  await Promise.resolve();
  expect(showError).toHaveBeenLastCalledWith('Error', 'Cannot access current location');
});

test('a press on the button shows the last known position again, however long the phone looks for a new one', async () => {
  const ownPosition = new OwnPosition();
  jest.mocked(location.mayLocate).mockResolvedValue(true);
  jest.mocked(location.locate).mockResolvedValue({latitude: 35.7, longitude: 51.4});
  await ownPosition.findIfAllowed();
  // Clears isAwaited, so the check below shows that the press sets it again.
  ownPosition.giveWay();
  const before = ownPosition.state.position;
  jest.mocked(location.locate).mockReturnValue(new Promise(() => undefined));
  await ownPosition.findNow();
  expect(ownPosition.isAwaited).toBe(true);
  // The map moves to each new object.
  expect(ownPosition.state.position).not.toBe(before);
  expect(ownPosition.state.position).toEqual(before);
});
