import type {Ref} from 'react';
import type {Position} from '../location/types';

export interface MapCamera {
  /** `duration` is in milliseconds. */
  moveTo(point: Position, zoom: number, duration: number): void;
}

export interface MapViewProps {
  /** The address of the map's style: a JSON file that says what to draw and where to load it from. */
  address: string;
  /** What a screen reader calls it. */
  label: string;
  start: Position;
  startZoom: number;
  pins: readonly Position[];
  pinColor: string;
  /** The customer's position, if they allow us to know it. */
  ownPosition?: Position;
  onPinPress: (index: number) => void;
  /** A press that hits no pin. */
  onPress: () => void;
  /** The customer has begun to move the map, or to zoom. */
  onMove: () => void;
  /** The map can't be shown at all, not even with the pins alone. */
  onFailure: () => void;
  ref?: Ref<MapCamera>;
}
