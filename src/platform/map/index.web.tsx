import type {GeoJSONSource, Map as VectorMap, MapMouseEvent, StyleSpecification} from 'maplibre-gl';
import {useEffect, useEffectEvent, useImperativeHandle, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {throughHost} from '../http/throughHost';
import {Navigation} from '../navigation';
import {ownPositionPaint, pinPaint, toFeatures, toLngLat, WITHOUT_DRAWING} from './pins';
import {pause} from '../pause';
import {within} from '../within';
import type {MapViewProps} from './types';

export type {MapCamera} from './types';

/** In pixels: a press this far from a pin still counts. */
const REACH = 12;

/** In milliseconds. The pins wait this long for the map's style; if it comes later, it is added below them. */
const PATIENCE = 1000;
const LONGEST_WAIT = 60_000;

const fetchStyle = async (address: string): Promise<StyleSpecification> => {
  try {
    const response = await fetch(throughHost(address), {signal: AbortSignal.timeout(LONGEST_WAIT)});
    const style = (await response.json()) as StyleSpecification | null;
    return response.ok && style?.sources && Array.isArray(style.layers) ? style : WITHOUT_DRAWING;
  } catch {
    return WITHOUT_DRAWING;
  }
};

const loadLibrary = async () => {
  // Its code is so large that it would hold up the screen while it moves in.
  await Navigation.atRest();
  const library = await import('maplibre-gl');
  library.setWorkerUrl('/maplibre-gl-worker.mjs');
  return library;
};

/** The map's data, by the name of their source. */
type MapData = Record<'pins' | 'ownPosition', ReturnType<typeof toFeatures>>;

const withPins = (
  {sources, layers, ...style}: StyleSpecification,
  data: MapData,
  pinColor: string,
): StyleSpecification => ({
  ...style,
  // The page has loaded the fonts already.
  'font-faces': undefined,
  sources: {
    pins: {type: 'geojson', data: data.pins},
    ownPosition: {type: 'geojson', data: data.ownPosition},
    ...sources,
  },
  layers: [
    ...layers,
    {id: 'ownPosition', type: 'circle', source: 'ownPosition', paint: ownPositionPaint},
    {id: 'pins', type: 'circle', source: 'pins', paint: pinPaint(pinColor)},
  ],
});

/** The few styles that the canvas needs. The library's style sheet is mostly for controls that we don't show. */
const arrange = (map: VectorMap) => {
  Object.assign(map.getCanvas().style, {position: 'absolute', top: 0, left: 0, touchAction: 'none'});
  map.getCanvasContainer().style.touchAction = 'none';
};

/** A map with pins. */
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
  onMove,
  onFailure,
  ref,
}: MapViewProps) => {
  const place = useRef<View>(null);
  const map = useRef<VectorMap>(undefined);
  /** Where the map opens, or the last move that was asked for before it was ready. */
  const awaited = useRef({center: toLngLat(start), zoom: startZoom});
  useImperativeHandle(ref, () => ({
    moveTo: (point, zoom, duration) => {
      awaited.current = {center: toLngLat(point), zoom};
      // For customers who prefer less motion, `flyTo` jumps there at once.
      map.current?.flyTo({...awaited.current, duration});
    },
  }));

  const getData = useEffectEvent((): MapData => ({
    pins: toFeatures(pins),
    ownPosition: toFeatures(ownPosition ? [ownPosition] : []),
  }));
  /** The pins changed while the map's style was loading: update them afterwards. */
  const isOutdated = useRef(false);
  const update = useEffectEvent(() => {
    for (const [name, data] of Object.entries(getData())) {
      const source = map.current?.getSource<GeoJSONSource>(name);
      if (source) void source.setData(data);
      else isOutdated.current = map.current !== undefined;
    }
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
  const move = useEffectEvent(() => onMove());
  const fail = useEffectEvent(() => onFailure());
  const open = useEffectEvent(async (isGone: () => boolean) => {
    const drawing = fetchStyle(address);
    const inTime = within(PATIENCE, drawing).catch(() => undefined);
    const [{Map: VectorMap}, style] = await Promise.all([loadLibrary(), inTime]);
    await pause();
    if (isGone()) return;
    map.current = new VectorMap({
      container: place.current as unknown as HTMLElement,
      style: withPins(style ?? WITHOUT_DRAWING, getData(), pinColor),
      ...awaited.current,
      locale: {'Map.Title': label},
      attributionControl: false,
      // Don't let the customer turn the map: there is no compass to turn it back.
      dragRotate: false,
      touchPitch: false,
      fadeDuration: 0,
    });
    arrange(map.current);
    map.current.touchZoomRotate.disableRotation();
    map.current.on('style.load', () => isOutdated.current && update());
    map.current.on('click', event => press(event));
    // `flyTo` has no event of the customer's.
    map.current.on('movestart', ({originalEvent}) => originalEvent && move());
    if (!style) {
      const late = await drawing;
      map.current?.setStyle(withPins(late, getData(), pinColor));
    }
  });

  useEffect(() => {
    let isGone = false;
    open(() => isGone).catch(() => fail());
    return () => {
      isGone = true;
      map.current?.remove();
      map.current = undefined;
    };
  }, []);
  useEffect(() => update(), [pins, ownPosition]);
  return <View ref={place} style={StyleSheet.absoluteFill} />;
};
