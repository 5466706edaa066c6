/** @jest-environment node */
import {createCipheriv, createECDH, hkdfSync, randomBytes} from 'node:crypto';
import {createKeyPair, decrypt, encrypt} from './scheme';

const random = (count: number) => new Uint8Array(randomBytes(count));
const device = createKeyPair(random);
const server = createKeyPair(random);

test('a text reaches the other side, and nobody and nothing else', () => {
  const message = encrypt('رمز ۱۲۳', device.secretKey, server.publicKey, 'device to server', random);
  const read =
    (key: string, other: string, text = message) =>
    () =>
      decrypt(text, key, other, 'device to server');

  expect(read(server.secretKey, device.publicKey)()).toBe('رمز ۱۲۳');
  expect(read(createKeyPair(random).secretKey, device.publicKey)).toThrow();
  const changed = message.slice(0, -1) + (message.endsWith('0') ? '1' : '0');
  expect(read(server.secretKey, device.publicKey, changed)).toThrow();
  expect(() => decrypt(message, server.secretKey, device.publicKey, 'server to device')).toThrow();
});

/** Follows the description in scheme.ts with Node's own functions, as a server in another language would. */
test('a server that follows the description is understood', () => {
  const ecdh = createECDH('prime256v1');
  ecdh.setPrivateKey(server.secretKey, 'hex');
  const secret = ecdh.computeSecret(device.publicKey, 'hex');
  const key = Buffer.from(hkdfSync('sha256', secret, '', 'server to device', 32));
  const nonce = randomBytes(12);
  const cipher = createCipheriv('aes-256-gcm', key, nonce);
  const message = Buffer.concat([
    nonce,
    cipher.update('secret', 'utf8'),
    cipher.final(),
    cipher.getAuthTag(),
  ]);

  expect(decrypt(message.toString('hex'), device.secretKey, server.publicKey, 'server to device')).toBe(
    'secret',
  );
});
