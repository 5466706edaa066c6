/** The events that reach open overlays and inputs from anywhere in the app. */
interface UiEvents {
  /** Every open sheet closes, then runs the callback. */
  'close-modal': (() => void) | undefined;
  'update-modal': undefined;
  'dismiss-alert': undefined;
  /**
   * What notices say doesn't hold any more. Without an argument those go that pass by themselves; with one, those that
   * were shown with it as `about`; with `EVERY_NOTICE` all.
   */
  'dismiss-notice': unknown;
  onTextInputFocus: undefined;
}

/** For 'dismiss-notice': the customer has logged out, and the next one may read along. */
export const EVERY_NOTICE = Symbol('every notice');

type Handler<Name extends keyof UiEvents> = (argument: UiEvents[Name]) => void;

class UiEventEmitter {
  private handlers = new Map<keyof UiEvents, readonly Handler<never>[]>();

  addListener<Name extends keyof UiEvents>(name: Name, handler: Handler<Name>): {remove(): void} {
    this.handlers.set(name, [...(this.handlers.get(name) ?? []), handler]);
    return {remove: () => this.removeListener(name, handler)};
  }

  removeListener<Name extends keyof UiEvents>(name: Name, handler: Handler<Name>): void {
    this.handlers.set(
      name,
      (this.handlers.get(name) ?? []).filter(other => other !== handler),
    );
  }

  emit<Name extends keyof UiEvents>(name: Name, argument?: UiEvents[Name]): void {
    for (const handler of this.handlers.get(name) ?? []) (handler as Handler<Name>)(argument);
  }
}

export const eventEmitter = new UiEventEmitter();

/** Closes every open sheet; the callback runs once for each, when it has gone. */
export const closeModal = (callback?: () => void): void =>
  eventEmitter.emit('close-modal', typeof callback === 'function' ? callback : undefined);

/** Closes every sheet and every alert: whoever opened them has lost their session. */
export const closeOverlays = (): void => {
  closeModal();
  eventEmitter.emit('dismiss-alert');
};

/** Every open sheet draws its content again. */
export const updateModal = (): void => eventEmitter.emit('update-modal');
