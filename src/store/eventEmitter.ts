/** The events that reach open overlays and inputs from anywhere in the app. */
interface UiEvents {
  /** Every open sheet closes, then runs the callback. */
  'close-modal': (() => void) | undefined;
  'update-modal': undefined;
  'dismiss-alert': undefined;
  /** A sheet or a search is about to open. */
  'sheet-opens': undefined;
  /**
   * Removes notices that are no longer true. Without an argument: those that disappear by themselves. With one: those
   * that were shown with it as `about`. With `EVERY_NOTICE`: all.
   */
  'dismiss-notice': unknown;
  onTextInputFocus: undefined;
}

/** Argument of 'dismiss-notice' after a logout: the next customer must not read the notices of this one. */
export const EVERY_NOTICE = Symbol('every notice');

/** `about` of a notice about what is wrong in a form: whoever opens another screen has turned to that. */
export const MISTAKE = Symbol('mistake in a form');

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

/** Closes every sheet and every alert. Call it when the session has ended. */
export const closeOverlays = (): void => {
  closeModal();
  eventEmitter.emit('dismiss-alert');
};

/** Every open sheet draws its content again. */
export const updateModal = (): void => eventEmitter.emit('update-modal');
