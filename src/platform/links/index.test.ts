/*
 * Checks how the phone follows links, with `Linking` spied on. The mocked store keeps what was
 * followed, so a second `follow` in the same test acts like a restart of the app.
 */
import {Linking} from 'react-native';
import type {Links} from './types';

jest.mock('../secureStore');
const phone = jest.requireActual<Links>('./index.ts');

const listen = jest.spyOn(Linking, 'addEventListener');
const initial = jest.spyOn(Linking, 'getInitialURL');
/**
 * A timer fires only after the pending promise callbacks, so `getInitialURL` has been dealt with
 * by then.
 */
const settle = () => new Promise(resolve => setTimeout(resolve));

/** Acts like a page that waits for links while some arrive. The phone reports the link that started the app each time. */
const follow = async (skipsLaunch: boolean, ...arriving: string[]) => {
  const links: string[] = [];
  const following = phone.followLinks(link => links.push(link), {skipsLaunch});
  await settle();
  const [, tell] = listen.mock.lastCall as unknown as [string, (event: {url: string}) => void];
  for (const url of arriving) {
    tell({url});
    // `remember` reads the list before it writes it: two links at once could start from the same
    // list, and one would be lost.
    await settle();
  }
  following.remove();
  return links;
};

test('a link is followed once, also when the phone reports it again after a restart', async () => {
  initial.mockResolvedValue('app://activate?token=1');
  expect(await follow(false, 'app://activate?token=2')).toEqual([
    'app://activate?token=1',
    'app://activate?token=2',
  ]);
  for (const token of [1, 2]) {
    initial.mockResolvedValue(`app://activate?token=${token}`);
    expect(await follow(false)).toEqual([]);
  }
});

test('who asks for new links only is not given the one that started the app, now or later', async () => {
  initial.mockResolvedValue('app://activate?token=3');
  expect(await follow(true, 'app://activate?token=4')).toEqual(['app://activate?token=4']);
  // Token 3 was skipped above but still remembered, so even a listener that wants the launch link
  // gets nothing.
  expect(await follow(false)).toEqual([]);
});
