import {receive} from './receive';

const answer = (status: number, headers: Record<string, string>, ...pieces: string[]) => {
  const left = pieces.map(text => ({done: false, value: Buffer.from(text)}));
  return {
    status,
    headers: new Headers(headers),
    body: {getReader: () => ({read: () => Promise.resolve(left.shift() ?? {done: true})})},
  } as unknown as Response;
};

const receiveAll = async (response: Response) => {
  let text = '';
  await receive(
    () => Promise.resolve(response),
    piece => (text += Buffer.from(piece).toString()),
    {onProgress: () => undefined, signal: new AbortController().signal},
  );
  return text;
};

test.each([
  ['all that was announced', answer(200, {'content-length': '4'}, 'ab', 'cd')],
  ['an answer of unknown length', answer(200, {}, 'ab', 'cd')],
  ['a compressed answer', answer(200, {'content-length': '2', 'content-encoding': 'gzip'}, 'abcd')],
])('takes %s', async (_name, response) => {
  await expect(receiveAll(response)).resolves.toBe('abcd');
});

test.each([
  ['less than was announced', answer(200, {'content-length': '4'}, 'ab')],
  ['a part of the file', answer(206, {'content-length': '4'}, 'abcd')],
  ['a page in place of the file', answer(404, {}, 'Not found')],
  ['nothing', answer(200, {})],
])('refuses %s', async (_name, response) => {
  await expect(receiveAll(response)).rejects.toThrow();
});

test('gives up when told to, or when the server has fallen silent', async () => {
  jest.useFakeTimers();
  const silence = ({signal}: RequestInit) =>
    new Promise<Response>((_resolve, reject) =>
      signal?.addEventListener('abort', () => reject(new Error('gone'))),
    );
  const user = new AbortController();
  const options = {onProgress: () => undefined, signal: user.signal};
  const cancelled = receive(silence, () => undefined, options);
  user.abort();
  await expect(cancelled).rejects.toThrow('gone');
  const silent = receive(silence, () => undefined, {...options, signal: new AbortController().signal});
  jest.advanceTimersByTime(60_000);
  await expect(silent).rejects.toThrow('gone');
});
