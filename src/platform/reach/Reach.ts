import {createContext} from 'react';
import type {HostInstance} from 'react-native';
import {withdrawFocus} from './focus';

/** Whether presses count in a part of the screen. */
export class Reach {
  private covered = false;
  private returning = false;
  private lastPressed?: HostInstance;
  private readonly watchers = new Set<() => void>();

  constructor(private readonly around?: Reach) {}

  /** Call the result to uncover it and to give the focus back. Pass null to leave the focus alone. */
  cover(view: HostInstance | null): () => void {
    this.setCovered(true);
    const returnFocus = withdrawFocus(view, view ? this.lastPressed : undefined);
    return () => {
      this.setCovered(false);
      returnFocus();
    };
  }

  /** Nothing lies upon it, or only what is on its way out. */
  readonly isInView = (): boolean => (!this.covered || this.returning) && this.around?.isInView() !== false;

  /** Calls back whenever `isInView` may have changed. */
  readonly watch = (watcher: () => void): (() => void) => {
    this.watchers.add(watcher);
    const stop = this.around?.watch(watcher);
    return () => {
      this.watchers.delete(watcher);
      stop?.();
    };
  };

  setReturning(returning: boolean) {
    this.returning = returning;
    this.watchers.forEach(watcher => watcher());
  }

  /** Whether to handle a press. With a keyboard attached, phones also press controls that something covers. */
  takesPress(pressed: HostInstance): boolean {
    if (this.covered || this.around?.takesPress(pressed) === false) return false;
    this.lastPressed = pressed;
    return true;
  }

  private setCovered(covered: boolean) {
    this.covered = covered;
    this.watchers.forEach(watcher => watcher());
  }
}

export const ReachContext = createContext(new Reach());
