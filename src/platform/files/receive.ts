import type {DownloadOptions} from './types';

type Connect = (request: RequestInit) => Promise<Response>;
type Keep = (piece: Uint8Array<ArrayBuffer>) => void;

/** In milliseconds. A download that receives nothing for so long is given up. */
const PATIENCE = 60_000;
const PROGRESS_INTERVAL = 250;

const lengthOf = ({headers}: Response): number | undefined =>
  // The length of a compressed answer isn't that of its content.
  headers.has('content-encoding') ? undefined : Number(headers.get('content-length')) || undefined;

const read = async (
  response: Response,
  keep: Keep,
  onProgress: DownloadOptions['onProgress'],
): Promise<void> => {
  if (response.status !== 200 || !response.body) throw new Error(`The server answered ${response.status}.`);
  const length = lengthOf(response);
  const reader = response.body.getReader();
  let received = 0;
  let told = Date.now();
  for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
    keep(piece.value);
    received += piece.value.byteLength;
    if (length === undefined || Date.now() - told < PROGRESS_INTERVAL) continue;
    told = Date.now();
    onProgress(received / length);
  }
  if (received === 0 || (length !== undefined && received !== length))
    throw new Error(`Only ${received} of ${length} bytes have come.`);
};

/** Passes each piece of a file to `keep` as it arrives. Rejects unless the whole file arrives. */
export const receive = async (
  connect: Connect,
  keep: Keep,
  {onProgress, signal}: DownloadOptions,
): Promise<void> => {
  const connection = new AbortController();
  const giveUp = () => connection.abort();
  let timer = setTimeout(giveUp, PATIENCE);
  const keepAndWaitOn: Keep = piece => {
    clearTimeout(timer);
    timer = setTimeout(giveUp, PATIENCE);
    keep(piece);
  };
  if (signal.aborted) giveUp();
  signal.addEventListener('abort', giveUp);
  try {
    const headers = {'Content-Type': 'octet-stream'};
    const response = await connect({headers, credentials: 'omit', signal: connection.signal});
    await read(response, keepAndWaitOn, onProgress);
  } finally {
    clearTimeout(timer);
    signal.removeEventListener('abort', giveUp);
  }
};
