import type {Ref} from 'react';
import type {Position} from '../location/types';

export interface MapCamera {
  /** In so many milliseconds. */
  moveTo(point: Position, zoom: number, duration: number): void;
}

export interface MapViewProps {
  /** Of the style: what is drawn, and from where it comes. */
  address: string;
  /** What a screen reader calls it. */
  label: string;
  start: Position;
  startZoom: number;
  pins: readonly Position[];
  pinColor: string;
  /** Where the customer is, if they have told. */
  ownPosition?: Position;
  onPinPress: (index: number) => void;
  /** Beside the pins. */
  onPress: () => void;
  /** There can be no map, not even one without a drawing. */
  onFailure: () => void;
  ref?: Ref<MapCamera>;
}
