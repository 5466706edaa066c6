import {toServerAddress} from './serverAddress';

test.each<[string, boolean, string | undefined]>([
  ['https://mobile.narvan.example', false, 'https://mobile.narvan.example/'],
  ['https://Narvan.example:8443/mobile', false, 'https://narvan.example:8443/mobile/'],
  ['https://thief.example/', false, undefined],
  ['https://narvan.example.thief.example/', false, undefined],
  ['https://other-narvan.example/', false, undefined],
  ['https://thief.example\\.narvan.example/', false, undefined],
  ['https://thief.example\uFF0F.narvan.example/', false, undefined],
  ['https://narvan.example@thief.example/', false, undefined],
  ['https://name:password@narvan.example/', false, undefined],
  ['https://narvan.example/?to=', false, undefined],
  ['http://narvan.example/', false, undefined],
  ['http://localhost:3000/', false, undefined],
  ['narvan.example', false, undefined],
  ['https://test.example/', true, 'https://test.example/'],
  ['http://localhost:3000/', true, 'http://localhost:3000/'],
  ['http://localhost.narvan.example/', true, undefined],
])('%s in a developer build: %s', (text, isDevelopment, address) => {
  expect(toServerAddress(text, isDevelopment)).toBe(address);
});
