/** Returns whether it has handled the press. */
export type BackHandler = () => boolean;

export interface BackButton {
  /** A press is offered to the latest handler first, until one deals with it. */
  addBackHandler(handler: BackHandler): {remove(): void};
  /** The same as a press of the button, for gestures that mean "back". */
  pressBack(): boolean;
}
