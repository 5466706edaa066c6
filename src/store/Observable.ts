import {useSyncExternalStore} from 'react';

/** A state that is watched: what is loaded, typed or chosen, apart from what draws it. */
export class Observable<State extends object> {
  private readonly watchers = new Set<() => void>();

  constructor(private current: State) {}

  get state(): State {
    return this.current;
  }

  /** Tells everybody who watches; what isn't named stays. */
  change(part: Partial<State>): void {
    this.current = {...this.current, ...part};
    this.watchers.forEach(watcher => watcher());
  }

  readonly watch = (watcher: () => void): (() => void) => {
    this.watchers.add(watcher);
    return () => void this.watchers.delete(watcher);
  };
}

/** The state of the moment; the component that asks is drawn again on each change. */
export const useObservable = <State extends object>(observable: Observable<State>): State =>
  useSyncExternalStore(observable.watch, () => observable.state);
