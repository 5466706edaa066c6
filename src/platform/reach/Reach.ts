import {createContext} from 'react';
import type {HostInstance} from 'react-native';
import {withdrawFocus} from './focus';

/** Whether presses count in a part of the screen. */
export class Reach {
  private covered = false;
  private lastPressed?: HostInstance;

  constructor(private readonly around?: Reach) {}

  /** Call the result to uncover it and to give the focus back. Pass null to leave the focus alone. */
  cover(view: HostInstance | null): () => void {
    this.covered = true;
    const returnFocus = withdrawFocus(view, view ? this.lastPressed : undefined);
    return () => {
      this.covered = false;
      returnFocus();
    };
  }

  /** Nothing lies upon it. */
  isOpen(): boolean {
    return !this.covered && this.around?.isOpen() !== false;
  }

  /** Whether to handle a press. With a keyboard attached, phones also press controls that something covers. */
  takesPress(pressed: HostInstance): boolean {
    if (this.covered || this.around?.takesPress(pressed) === false) return false;
    this.lastPressed = pressed;
    return true;
  }
}

export const ReachContext = createContext(new Reach());
