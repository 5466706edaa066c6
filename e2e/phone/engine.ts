import {readFileSync} from 'node:fs';
import path from 'node:path';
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

/**
 * What Hermes, the engine on phones, has built in: each line names an object, then what it has. When React Native brings a
 * newer Hermes, add what that has learnt.
 */
const BUILTINS = readFileSync(path.join(__dirname, 'hermesBuiltins.txt'), 'utf8')
  .trim()
  .split('\n')
  .map(line => line.split(' '));

/** Removes what Node.js has beyond that. */
const LIKE_HERMES = `
{
  const IteratorPrototype = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
  const unnamed = {IteratorPrototype, TypedArray: Object.getPrototypeOf(Int8Array)};
  const ofEach = ['constructor', 'prototype', 'name', 'length', 'BYTES_PER_ELEMENT'];
  for (const [place, ...names] of ${JSON.stringify(BUILTINS)}) {
    const part = place.split('.').reduce((part, name) => unnamed[name] ?? part[name], globalThis);
    for (const key of Reflect.ownKeys(part)) {
      const name = typeof key === 'symbol' ? '[' + key.description + ']' : key;
      if (!names.includes(name) && !ofEach.includes(name)) delete part[key];
    }
  }
}`;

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
    setTimeout: (action: (...details: unknown[]) => unknown, delay?: number, ...details: unknown[]) =>
      later(
        inFront(() => action(...details)),
        delay,
      ),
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
