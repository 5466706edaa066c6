/** Properties for a control, with which the space key presses it as it presses a button. The phone has none. */
export type PressedBySpace = object;
