import type {Cookies} from './types';

const mockClear = jest.fn<void, [answer: (cleared: boolean) => void]>();
jest.mock('react-native', () => ({
  TurboModuleRegistry: {getEnforcing: () => ({clearCookies: mockClear})},
}));

const {cookies} = jest.requireActual<{cookies: Cookies}>('./index.ts');

test('on a phone that never answers, requests wait once', async () => {
  jest.useFakeTimers();
  const first = cookies.clear();
  jest.advanceTimersByTime(1000);
  await first;

  const second = cookies.clear();
  jest.advanceTimersByTime(0);
  await second;

  mockClear.mockImplementation(answer => answer(true));
  await cookies.clear();
});
