/** In milliseconds: so long after a touch, the caret may still follow it. */
const TOUCH = 500;
/** Whoever has seen the caret go to the end touches again after so long, */
const SOONEST = 500;
/** and before so long. */
const LATEST = 3000;

/** Tells from what the customer does with the caret where they mean to type. */
export class Aim {
  /** Whether the next key replaces a part of the text. Android lets go of the selection right before. */
  isSelected = false;
  private touchedAt = 0;
  private ledToEndAt = 0;
  /** Android says nothing if a touch puts the caret where it was last. */
  private isUnheard = false;

  /** Call with each touch into the field. */
  readonly touch = (): void => {
    this.touchedAt = Date.now();
    this.isUnheard = true;
    this.isSelected = false;
  };

  /** Call when the finger lifts. Only then a phone puts the caret where it was. */
  readonly lift = (): void => {
    this.touchedAt = Date.now();
  };

  /** Call with each change. Returns whether a touch may have put the caret before the text, unheard. */
  readonly type = (): boolean => {
    const {isUnheard} = this;
    this.touchedAt = this.ledToEndAt = 0;
    this.isUnheard = this.isSelected = false;
    return isUnheard;
  };

  /** Call when the caret has moved. Returns whether a touch has put it before the text by mistake. */
  readonly move = ({start, end}: {start: number; end: number}, length: number): boolean => {
    const now = Date.now();
    const sinceLed = now - this.ledToEndAt;
    this.isUnheard = false;
    if (start !== end) this.isSelected = true;
    if (end < length) this.ledToEndAt = 0;
    const isAimed = sinceLed > SOONEST && sinceLed < LATEST;
    if (end > 0 || isAimed || now - this.touchedAt > TOUCH) return false;
    this.ledToEndAt = now;
    return true;
  };
}
