import type {FeatureCollection, Point} from 'geojson';
import type {Position} from '../location/types';

/** An empty map style. If the real one can't be loaded, the pins are still shown. */
export const WITHOUT_DRAWING = {version: 8 as const, sources: {}, layers: []};

export const toLngLat = ({latitude, longitude}: Position): [number, number] => [longitude, latitude];

export const toFeatures = (points: readonly Position[]): FeatureCollection<Point, {index: number}> => ({
  type: 'FeatureCollection',
  features: points.map((point, index) => ({
    type: 'Feature',
    properties: {index},
    geometry: {type: 'Point', coordinates: toLngLat(point)},
  })),
});

export const pinPaint = (color: string) => ({
  'circle-color': color,
  'circle-radius': 8,
  'circle-stroke-color': '#FFFFFF',
  'circle-stroke-width': 2.5,
});

export const ownPositionPaint = pinPaint('#2F7CF6');
