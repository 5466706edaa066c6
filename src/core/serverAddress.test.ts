import {toServerAddress} from './serverAddress';

test.each<[string, boolean, string | undefined]>([
  ['https://bank.example', false, 'https://bank.example/'],
  ['https://bank.example:8443/mobile', false, 'https://bank.example:8443/mobile/'],
  ['http://bank.example/', true, undefined],
  ['http://localhost:3000/', true, 'http://localhost:3000/'],
  ['http://localhost:3000/', false, undefined],
  ['http://localhost.bank.example/', true, undefined],
  ['https://name:password@bank.example/', false, undefined],
  ['https://bank.example/?to=', false, undefined],
  ['bank.example', false, undefined],
])('%s in a developer build: %s', (text, isDevelopment, address) => {
  expect(toServerAddress(text, isDevelopment)).toBe(address);
});
