import {TextEncoder} from 'node:util';
import {configure} from '@testing-library/dom';
import type AsyncStorage from '@react-native-async-storage/async-storage';
import {loadTexts} from '../src/i18n/i18n';

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual<typeof AsyncStorage>(
    '@react-native-async-storage/async-storage/jest/async-storage-mock',
  ),
);

// Browsers and phones have it; the tests' browser hasn't.
Object.assign(globalThis, {TextEncoder});

// The machine may be busy with other work.
configure({asyncUtilTimeout: 10_000});

beforeAll(async () => {
  await loadTexts('en_us');
  await loadTexts('fa_ir');
});
