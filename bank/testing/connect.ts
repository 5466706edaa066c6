import type {SendRequest} from '../../src/platform/http/types';
import type {AgreedIn, ServerAnswer} from '../../src/server/ServerAnswer';
import {Services} from '../../src/server/Services';
import {GlobalStore} from '../../src/store/GlobalStore';
import {Bank} from '../Bank';
import {demoCustomers} from '../customers';
import {openServer, type RunningBank} from '../server';

// Tests call the app's `Services`, which reach the sandbox bank over the phone's HTTP code. They run in Node.js, and
// import this file before anything of the app: these mocks must come first.
jest.mock('../../src/platform/http', () => ({
  sendRequest: jest.requireActual<{fetchResponse: SendRequest}>('../../src/platform/http/fetchResponse')
    .fetchResponse,
}));
jest.mock('../../src/platform/device', () => ({
  device: {platformName: 'android', getUniqueId: () => Promise.resolve('test')},
}));
jest.mock('../../src/platform/networkState', () => ({
  getNetworkState: () => Promise.resolve({isConnected: true, type: 'other'}),
}));
jest.mock('../../src/platform/cookies', () => ({cookies: {clear: () => Promise.resolve()}}));

// Checking a password takes long on a busy machine.
jest.setTimeout(30_000);

type Agreed<Operation> = Operation extends (...given: infer Given) => Promise<ServerAnswer<infer Data>>
  ? (...given: Given) => Promise<ServerAnswer<AgreedIn<Data>>>
  : Operation;

/** `Services` with its answers as agreed with the bank: the sandbox sends nothing else, so tests needn't check them. */
const AgreedServices = Services as unknown as {
  [Name in keyof typeof Services]: Agreed<(typeof Services)[Name]>;
};
export {AgreedServices as Services};

let server: RunningBank | undefined;

/** Starts a new bank, and resets what the app remembers. */
export const connect = async (): Promise<Bank> => {
  await server?.close();
  const bank = new Bank('narvan');
  server = await openServer(bank);
  GlobalStore.reset();
  GlobalStore.multiSet([
    {key: 'serverUrl', value: `${server.address}/`},
    {key: 'currentLocale', value: 'en_us'},
  ]);
  return bank;
};

afterAll(() => server?.close());

export const resume = (session: string): void => {
  GlobalStore.set({key: 'sessionId', value: session});
};

/** Returns the session, for `resume`. */
export const logIn = async (username: string): Promise<string> => {
  const password = demoCustomers.find(customer => customer.username === username)?.password ?? '';
  const {data, headers} = await AgreedServices.login({username, password});
  GlobalStore.set({key: 'loginParams', value: data});
  const session = headers['set-cookie']?.join(';') ?? '';
  resume(session);
  return session;
};

/** The code that the bank has sent last. */
export const codeIn = (bank: Bank): string => /\d+$/.exec(bank.sentMessages.at(-1)!.text)![0];
