import {Camera, GeoJSONSource, Layer, LogManager, Map, type CameraRef} from '@maplibre/maplibre-react-native';
import {useImperativeHandle, useMemo, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {isRtl} from '../layoutDirection';
import {ownPositionPaint, pinPaint, toFeatures, toLngLat, WITHOUT_DRAWING} from './pins';
import type {MapViewProps} from './types';

export type {MapCamera} from './types';

// Keep addresses out of the log: they contain the key of the map service.
LogManager.onLog(({message}) => /https?:|offline/i.test(message));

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
  ref,
}: MapViewProps) => {
  const [isDrawn, setDrawn] = useState(true);
  const camera = useRef<CameraRef>(null);
  /** Where the map was moved last. Until its drawing has come, it doesn't follow. */
  const place = useRef<{center: [number, number]; zoom: number}>(undefined);
  useImperativeHandle(ref, () => ({
    moveTo: (point, zoom, duration) => {
      place.current = {center: toLngLat(point), zoom};
      camera.current?.flyTo({...place.current, duration});
    },
  }));
  const features = useMemo(() => toFeatures(pins), [pins]);
  const compassSide = isRtl() ? {left: 25} : {right: 25};
  return (
    <Map
      // On Android, a map whose drawing never came doesn't show the pins on another one either: begin a new map.
      key={String(isDrawn)}
      accessibilityLabel={label}
      mapStyle={isDrawn ? address : WITHOUT_DRAWING}
      onDidFailLoadingMap={() => setDrawn(false)}
      onDidFinishLoadingStyle={() => place.current && camera.current?.jumpTo(place.current)}
      // The default kind of view stays in place while the screen slides in.
      androidView="texture"
      attribution={false}
      logo={false}
      compass
      compassPosition={{top: 20, ...compassSide}}
      style={StyleSheet.absoluteFill}
      onPress={onPress}
      onRegionWillChange={({nativeEvent}) => nativeEvent.userInteraction && onMove()}
      onRegionDidChange={({nativeEvent: {center, zoom, userInteraction}}) => {
        if (userInteraction) place.current = {center, zoom};
      }}
    >
      <Camera ref={camera} initialViewState={{center: toLngLat(start), zoom: startZoom}} />
      <GeoJSONSource id="own-position" data={toFeatures(ownPosition ? [ownPosition] : [])}>
        <Layer id="own-position" type="circle" paint={ownPositionPaint} />
      </GeoJSONSource>
      <GeoJSONSource
        id="pins"
        data={features}
        onPress={event => {
          // Otherwise this also counts as a press on the map.
          event.stopPropagation();
          const index: unknown = event.nativeEvent.features[0]?.properties?.index;
          if (typeof index === 'number') onPinPress(index);
        }}
      >
        <Layer id="pins" type="circle" paint={pinPaint(pinColor)} />
      </GeoJSONSource>
    </Map>
  );
};
