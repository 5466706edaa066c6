/** All in milliseconds. So long after a touch, the caret may still follow it. */
const TOUCH = 500;
/** Whoever has seen the caret go to the end touches again not sooner, and not later. */
const SOONEST = 500;
const LATEST = 3000;
/** Android lets go of a selected text right before it replaces it. */
const AT_ONCE = 100;

/** Tells from what the customer does with the caret where they mean to type. */
export class Aim {
  /** When they have touched the field, not to put the caret into a certain place. */
  private touchedAt = 0;
  private ledToEndAt = 0;
  private selectedUntil = 0;
  /** Android says nothing if a touch puts the caret where it was last. */
  private isTold = true;

  /** Whether something is selected, which the next key replaces. */
  get isSelected(): boolean {
    return Date.now() < this.selectedUntil;
  }

  /** Call with each touch into the field. */
  readonly touch = (): void => {
    this.touchedAt = Date.now();
    this.isTold = false;
  };

  /** Call with each change. Returns whether a touch may have put the caret before the text, unheard. */
  readonly type = (): boolean => {
    const isUnheard = !this.isTold;
    this.touchedAt = this.ledToEndAt = this.selectedUntil = 0;
    this.isTold = true;
    return isUnheard;
  };

  /** Call when the caret has moved. Returns whether a touch has put it before the text by mistake. */
  readonly move = ({start, end}: {start: number; end: number}, length: number): boolean => {
    const now = Date.now();
    const sinceLed = now - this.ledToEndAt;
    this.isTold = true;
    this.selectedUntil = start === end ? Math.min(this.selectedUntil, now + AT_ONCE) : Infinity;
    if (end < length) this.ledToEndAt = 0;
    const isAimed = sinceLed > SOONEST && sinceLed < LATEST;
    if (end > 0 || isAimed || now - this.touchedAt > TOUCH) return false;
    this.ledToEndAt = now;
    return true;
  };
}
