import type {GeoJSONSource, Map as VectorMap, MapMouseEvent, StyleSpecification} from 'maplibre-gl';
import {useEffect, useEffectEvent, useImperativeHandle, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {throughHost} from '../http/throughHost';
import {ownPositionPaint, pinPaint, toFeatures, toLngLat} from './pins';
import type {MapPoint, MapViewProps} from './types';

export type {MapCamera, MapPoint} from './types';

/** How far beside a pin a finger may come down. */
const REACH = 12;

/** Without the bank's drawing there are the pins all the same. */
const EMPTY: StyleSpecification = {version: 8, sources: {}, layers: []};

const fetchStyle = async (address: string): Promise<StyleSpecification> => {
  try {
    const response = await fetch(throughHost(address));
    return response.ok ? ((await response.json()) as StyleSpecification) : EMPTY;
  } catch {
    return EMPTY;
  }
};

/** Both come while the screen slides in. */
const loadLibrary = () => import('maplibre-gl');
loadLibrary().then(
  ({setWorkerUrl, prewarm}) => {
    setWorkerUrl('/maplibre-gl-worker.mjs');
    prewarm();
  },
  () => undefined,
);

const withPins = ({sources, layers, ...style}: StyleSpecification, pinColor: string): StyleSpecification => {
  const none = {type: 'geojson', data: toFeatures([])} as const;
  return {
    ...style,
    // The page has its letters already.
    'font-faces': undefined,
    sources: {pins: none, 'own-position': none, ...sources},
    layers: [
      ...layers,
      {id: 'own-position', type: 'circle', source: 'own-position', paint: ownPositionPaint},
      {id: 'pins', type: 'circle', source: 'pins', paint: pinPaint(pinColor)},
    ],
  };
};

/** The library's own style sheet is for controls that this map doesn't have. */
const arrange = (map: VectorMap) => {
  Object.assign(map.getCanvas().style, {position: 'absolute', top: 0, left: 0, touchAction: 'none'});
  map.getCanvasContainer().style.touchAction = 'none';
};

/** A map with pins. Its code is loaded when it is first drawn, beside what it draws. */
export const MapView = ({
  address,
  label,
  start,
  startZoom,
  pins,
  pinColor,
  ownPosition,
  onPinPress,
  onPress,
  ref,
}: MapViewProps) => {
  const place = useRef<View>(null);
  const map = useRef<VectorMap>(undefined);
  /** Where to go as soon as the map is there. */
  const awaited = useRef({center: toLngLat(start), zoom: startZoom});
  useImperativeHandle(ref, () => ({
    moveTo: (point, zoom, duration) => {
      awaited.current = {center: toLngLat(point), zoom};
      map.current?.flyTo({...awaited.current, duration, essential: true});
    },
  }));

  const put = (source: string, points: readonly MapPoint[]) =>
    void map.current?.getSource<GeoJSONSource>(source)?.setData(toFeatures(points));
  const putAll = useEffectEvent(() => {
    put('pins', pins);
    put('own-position', ownPosition ? [ownPosition] : []);
  });
  const press = useEffectEvent(({target, point}: MapMouseEvent) => {
    const {x, y} = point;
    const around: [[number, number], [number, number]] = [
      [x - REACH, y - REACH],
      [x + REACH, y + REACH],
    ];
    const found = target
      .queryRenderedFeatures(around, {layers: ['pins']})
      .map(({properties}) => Number(properties.index));
    const distanceOf = (index: number) => target.project(toLngLat(pins[index]!)).dist(point);
    const [nearest] = found.sort((one, other) => distanceOf(one) - distanceOf(other));
    if (nearest === undefined) onPress();
    else onPinPress(nearest);
  });
  const open = useEffectEvent(async (isGone: () => boolean) => {
    const [{Map: VectorMap}, style] = await Promise.all([loadLibrary(), fetchStyle(address)]);
    if (isGone()) return;
    map.current = new VectorMap({
      container: place.current as unknown as HTMLElement,
      style: withPins(style, pinColor),
      ...awaited.current,
      locale: {'Map.Title': label},
      attributionControl: false,
      // Without a compass the map stays upright.
      dragRotate: false,
      touchPitch: false,
      fadeDuration: 0,
    });
    arrange(map.current);
    map.current.touchZoomRotate.disableRotation();
    map.current.on('style.load', () => putAll());
    map.current.on('click', event => press(event));
  });

  useEffect(() => {
    let isGone = false;
    void open(() => isGone);
    return () => {
      isGone = true;
      map.current?.remove();
      map.current = undefined;
    };
  }, []);
  useEffect(() => putAll(), [pins, ownPosition]);
  return <View ref={place} style={StyleSheet.absoluteFill} />;
};
