import {originOf} from './answerScript';

test.each([
  'https://Store.example:443/widgets?a=1',
  'http://store.example:80',
  'https://store.example:8443/',
  'http://store.example:443#top',
])('the page at %s is known by the origin that it has itself', address => {
  expect(originOf(address)).toBe(new URL(address).origin);
});

test('what doesn’t come from a server has none', () => expect(originOf('about:blank')).toBeUndefined());
