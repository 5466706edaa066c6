import {useSyncExternalStore} from 'react';

/** A state that components can watch. It keeps what is loaded, typed or chosen apart from what draws it. */
export class Observable<State extends object> {
  private readonly watchers = new Set<() => void>();

  constructor(private current: State) {}

  get state(): State {
    return this.current;
  }

  /** Changes the given fields only, and tells all watchers. */
  change(part: Partial<State>): void {
    this.current = {...this.current, ...part};
    this.watchers.forEach(watcher => watcher());
  }

  readonly watch = (watcher: () => void): (() => void) => {
    this.watchers.add(watcher);
    return () => void this.watchers.delete(watcher);
  };
}

/** The current state. The component that calls this renders again on each change. */
export const useObservable = <State extends object>(observable: Observable<State>): State =>
  useSyncExternalStore(observable.watch, () => observable.state);
