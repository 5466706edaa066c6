type Listener = (...details: unknown[]) => void;

/** What Expo's libraries build upon: parts of the phone that tell of events. */
export class EventEmitter {
  private readonly listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    const listeners = this.listeners.get(event) ?? new Set();
    this.listeners.set(event, listeners.add(listener));
    return {remove: () => void listeners.delete(listener)};
  }
}

export class NativeModule extends EventEmitter {
  /** Only Expo's own JavaScript has a name here. */
  readonly __expo_module_name__ = undefined;
  startObserving() {}
  removeListeners() {}
}

/** An object that the app's code and the phone both hold. */
export class SharedObject extends EventEmitter {
  release() {}
}

export class SharedRef extends SharedObject {}
