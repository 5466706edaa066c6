import type {Ref} from 'react';

/** In decimal degrees. */
export interface MapPoint {
  latitude: number;
  longitude: number;
}

export interface MapCamera {
  /** In so many milliseconds. */
  moveTo(point: MapPoint, zoom: number, duration: number): void;
}

export interface MapViewProps {
  /** Of the style: what is drawn, and from where it comes. */
  address: string;
  /** What a screen reader calls it. */
  label: string;
  start: MapPoint;
  startZoom: number;
  pins: readonly MapPoint[];
  pinColor: string;
  /** Where the customer is, if they have told. */
  ownPosition?: MapPoint;
  onPinPress: (index: number) => void;
  /** Beside the pins. */
  onPress: () => void;
  /** There can be no map, not even one without a drawing. */
  onFailure: () => void;
  ref?: Ref<MapCamera>;
}
