import {Linking} from 'react-native';
import type {Links} from './types';

jest.mock('../secureStore');
const phone = jest.requireActual<Links>('./index.ts');

/** Acts like a page that waits for links. The phone reports the link that started the app each time. */
const follow = async () => {
  const links: string[] = [];
  const following = phone.followLinks(link => links.push(link));
  await new Promise(resolve => setTimeout(resolve));
  following.remove();
  return links;
};

test('the link that started the app is followed once, also when the app starts anew', async () => {
  const initial = jest.spyOn(Linking, 'getInitialURL');
  for (const link of ['app://activate?token=1', 'app://activate?token=2']) {
    initial.mockResolvedValue(link);
    expect(await follow()).toEqual([link]);
    expect(await follow()).toEqual([]);
  }
});
