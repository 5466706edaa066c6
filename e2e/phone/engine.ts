import vm from 'node:vm';

/** The phone's JavaScript engine: the language and timers, without what a browser or Node.js would add. */
export interface Engine {
  /** The global variables that the app's code can use. */
  globals: Record<string, unknown>;
  run(code: string): void;
  /** Calls into the app from outside; what it throws goes to the app's own handler, as on a phone. */
  call(action: () => unknown): void;
  later(action: () => unknown, delay?: number): number;
  stop(): void;
  /** Android runs no timers while the app is in the background, but all that were due when it comes back. */
  holdTimers(): void;
  releaseTimers(): void;
}

/** Removes what Node.js has and Hermes, the engine on phones, doesn't. */
const LIKE_HERMES = `
  delete Array.prototype.toSorted;
  delete Array.fromAsync;
  delete Object.groupBy;
  delete Map.groupBy;
  delete String.prototype.isWellFormed;
  delete String.prototype.toWellFormed;
  for (const name of ['toReversed', 'toSorted', 'with']) delete Object.getPrototypeOf(Int8Array.prototype)[name];
  for (const name of ['FinalizationRegistry', 'SharedArrayBuffer', 'Atomics', 'WebAssembly']) delete globalThis[name];
  for (const name of Object.getOwnPropertyNames(Intl))
    if (!['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'].includes(name)) delete Intl[name];
`;

export const startEngine = (): Engine => {
  const context = vm.createContext({}, {codeGeneration: {strings: false, wasm: false}});
  vm.runInContext(LIKE_HERMES, context);
  const globals = vm.runInContext('globalThis.global = globalThis', context) as Record<string, unknown>;
  const timers = new Set<number>();

  let isRunning = true;

  const call = (action: () => unknown): void => {
    if (!isRunning) return;
    try {
      action();
    } catch (error) {
      const errors = globals.ErrorUtils as {reportFatalError(error: unknown): void} | undefined;
      if (!errors) throw error;
      errors.reportFatalError(error);
    }
  };
  const keep = (timer: NodeJS.Timeout): number => {
    const id = timer[Symbol.toPrimitive]();
    timers.add(id);
    return id;
  };
  const later = (action: () => unknown, delay = 0) => keep(setTimeout(() => call(action), delay));

  /** What is due since the app went to the background. */
  let due: (() => unknown)[] | undefined;
  const inFront = (action: () => unknown) => () => {
    if (due) due.push(action);
    else action();
  };
  const forget = (id: number): void => {
    clearTimeout(id);
    timers.delete(id);
  };

  Object.assign(globals, {
    RN$Bridgeless: true,
    // Node.js itself reports the promises that nobody handles.
    HermesInternal: {},
    TextEncoder,
    nativePerformanceNow: () => performance.now(),
    setTimeout: (action: () => unknown, delay?: number) => later(inFront(action), delay),
    clearTimeout: forget,
    setInterval: (action: () => unknown, delay: number) => keep(setInterval(() => call(action), delay)),
    clearInterval: forget,
    requestAnimationFrame: (action: (time: number) => unknown) => later(() => action(performance.now()), 16),
    cancelAnimationFrame: forget,
  });
  return {
    globals,
    holdTimers: () => void (due ??= []),
    releaseTimers: () => {
      const actions = due ?? [];
      due = undefined;
      actions.forEach(call);
    },
    call,
    later,
    run: code => void vm.runInContext(code, context, {filename: 'app.js'}),
    stop: () => {
      isRunning = false;
      timers.forEach(forget);
    },
  };
};
