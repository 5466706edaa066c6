import type {Feature, FeatureCollection} from 'geojson';
import type {StyleSpecification} from 'maplibre-gl';
import {words, type Words} from '../words';
import {cities} from './cities';
// The outlines of the countries are those of Natural Earth, which belong to everybody.
import land from './land.json';
import {roads} from './roads';

const SEA = '#CFE3EC';
const FONT = 'Vazir-Regular';

const waters = [
  {name: words('دریای خزر', 'Caspian Sea'), at: [51, 38.6]},
  {name: words('خلیج فارس', 'Persian Gulf'), at: [51, 27.2]},
  {name: words('دریای عمان', 'Gulf of Oman'), at: [59, 24.9]},
];

/** Around the branches in the middle of the capital. */
const parks = [
  // Laleh
  [
    [51.3918, 35.7092],
    [51.3975, 35.7103],
    [51.3973, 35.7148],
    [51.392, 35.7145],
  ],
  // The university
  [
    [51.3943, 35.7019],
    [51.3995, 35.702],
    [51.3993, 35.7072],
    [51.3941, 35.7068],
  ],
  // The City Park
  [
    [51.4105, 35.681],
    [51.4152, 35.6812],
    [51.415, 35.6845],
    [51.4103, 35.6843],
  ],
];

const collection = (features: Feature[]) => ({
  type: 'geojson' as const,
  data: {type: 'FeatureCollection' as const, features},
});

const point = (coordinates: number[], properties: object): Feature => ({
  type: 'Feature',
  properties,
  geometry: {type: 'Point', coordinates},
});

/** A calm map of the country, drawn from a few shapes: no tiles, and nothing from elsewhere. */
export const mapStyle = (language: keyof Words, fontAddress: string): StyleSpecification => ({
  version: 8,
  name: 'Sandbox',
  // A phone draws the letters from this file, a browser with the fonts of the page.
  'font-faces': {[FONT]: fontAddress},
  sources: {
    land: {type: 'geojson', data: land as FeatureCollection},
    roads: collection(
      roads.map(({kind, name, points}) => ({
        type: 'Feature',
        properties: {kind, name: name?.[language] ?? ''},
        geometry: {type: 'LineString', coordinates: points},
      })),
    ),
    cities: collection(
      cities.map(({name, longitude, latitude, isLarge}) =>
        point([longitude, latitude], {name: name[language], isLarge}),
      ),
    ),
    parks: collection(
      parks.map(outline => ({
        type: 'Feature',
        properties: {},
        geometry: {type: 'Polygon', coordinates: [[...outline, outline[0]!]]},
      })),
    ),
    waters: collection(waters.map(({name, at}) => point(at, {name: name[language]}))),
  },
  layers: [
    {id: 'sea', type: 'background', paint: {'background-color': SEA}},
    {
      id: 'land',
      type: 'fill',
      source: 'land',
      paint: {
        'fill-color': ['match', ['get', 'kind'], 'country', '#F7F5F0', '#E9E9E6'],
        // The lines below are smooth.
        'fill-antialias': false,
      },
    },
    {id: 'borders', type: 'line', source: 'land', paint: {'line-color': '#C9C6BE'}},
    {
      id: 'parks',
      type: 'fill',
      source: 'parks',
      minzoom: 10,
      paint: {'fill-color': '#DCE8D2'},
    },
    {
      id: 'rivers',
      type: 'line',
      source: 'roads',
      filter: ['==', ['get', 'kind'], 'river'],
      layout: {'line-join': 'round', 'line-cap': 'round'},
      paint: {'line-color': SEA, 'line-width': ['interpolate', ['linear'], ['zoom'], 5, 1, 15, 14]},
    },
    {
      id: 'streets',
      type: 'line',
      source: 'roads',
      minzoom: 8,
      filter: ['==', ['get', 'kind'], 'street'],
      layout: {'line-join': 'round', 'line-cap': 'round'},
      paint: {'line-color': '#FFFFFF', 'line-width': ['interpolate', ['linear'], ['zoom'], 8, 1, 15, 14]},
    },
    {
      id: 'highways',
      type: 'line',
      source: 'roads',
      filter: ['==', ['get', 'kind'], 'highway'],
      layout: {'line-join': 'round', 'line-cap': 'round'},
      paint: {'line-color': '#F0D9A8', 'line-width': ['interpolate', ['linear'], ['zoom'], 5, 1, 15, 14]},
    },
    {
      id: 'road-names',
      type: 'symbol',
      source: 'roads',
      minzoom: 11,
      layout: {
        'symbol-placement': 'line',
        'text-field': ['get', 'name'],
        'text-font': [FONT],
        'text-size': 12,
        // Beside the road, where no pin covers them.
        'text-offset': [0, 1.4],
      },
      paint: {'text-color': '#6B6B6B', 'text-halo-color': '#FFFFFF', 'text-halo-width': 1.5},
    },
    {
      id: 'water-names',
      type: 'symbol',
      source: 'waters',
      maxzoom: 8,
      layout: {'text-field': ['get', 'name'], 'text-font': [FONT], 'text-size': 12},
      paint: {'text-color': '#5B8296'},
    },
    ...([true, false] as const).map(isLarge => ({
      id: isLarge ? 'large-cities' : 'small-cities',
      type: 'symbol' as const,
      source: 'cities',
      minzoom: isLarge ? 4 : 5.5,
      maxzoom: 13,
      filter: ['==', ['get', 'isLarge'], isLarge] as ['==', ['get', string], boolean],
      layout: {
        'text-field': ['get', 'name'] as ['get', string],
        'text-font': [FONT],
        'text-size': isLarge ? 14 : 12,
        'text-anchor': 'top' as const,
        'text-offset': [0, 0.6] as [number, number],
      },
      paint: {'text-color': '#3C3C3C', 'text-halo-color': '#FFFFFF', 'text-halo-width': 1.5},
    })),
  ],
});
