import {useState} from 'react';

/** An area on which something can be dropped. It shows only while something is dragged. */
class DropZone {
  isActive = false;
  isOver = false;
  private hit = false;

  constructor(private readonly onChange: () => void) {}

  readonly begin = (): void => {
    this.hit = false;
    this.set(true, false);
  };

  readonly move = (isOver: boolean): void => {
    if (isOver !== this.isOver) this.set(true, isOver);
  };

  /** Ends the drag and tells whether the item was dropped here. */
  readonly end = (): boolean => {
    this.hit = this.isOver;
    this.set(false, false);
    return this.hit;
  };

  /** Whether the last drag ended here. */
  readonly wasHit = (): boolean => this.hit;

  /** Call once the drop has been dealt with: `wasHit` is false from then on. */
  readonly forget = (): void => {
    this.hit = false;
  };

  private set(isActive: boolean, isOver: boolean): void {
    Object.assign(this, {isActive, isOver});
    this.onChange();
  }
}

/** Draws its component again when something enters the zone or leaves it, not with each movement. */
export const useDropZone = (): DropZone => {
  const [, redraw] = useState(0);
  const [zone] = useState(() => new DropZone(() => redraw(count => count + 1)));
  return zone;
};
