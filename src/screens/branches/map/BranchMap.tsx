/*
 * Draws the map with its pins, the switch between the layers, the tool bar and the panel about a
 * branch. The pins come from MapLayers and the customer's place from OwnPosition, both observed;
 * the component itself keeps just the chosen branch and whether its panel is up. The camera
 * follows either a found position or a chosen marker. The flag isAwaited settles which: choosing a
 * marker or moving the map clears it, so that a position found late doesn't pull the map away.
 */
import {useEffect, useMemo, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ScreenLoader} from '../../../components/frame/ScreenLoader';
import {SwitchButton} from '../../../components/inputs/SwitchButton';
import {showError} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import {MapView, type MapCamera} from '../../../platform/map';
import {useObservable} from '../../../store/Observable';
import {CustomerColors} from '../../../theme/CustomerColors';
import {CallOutView} from './CallOutView';
import type {MapLayers} from './MapLayers';
import {initialRegion, mapAddress} from './mapSettings';
import type {MapMarker} from './markers';
import type {OwnPosition} from './OwnPosition';
import {ToolBar} from './ToolBar';

interface BranchMapProps {
  title: string;
  layers: MapLayers;
  ownPosition: OwnPosition;
  onClose: () => unknown;
  /** Lets the customer choose one of the branches. */
  onSearch: (branches: readonly MapMarker[], onFound: (branch: MapMarker) => void) => unknown;
}

/**
 * The map starts at the first zoom; moves to a marker or to the customer's position end at the
 * second.
 */
const COUNTRY_ZOOM = 5;
const STREET_ZOOM = 15;

/** Where the bank's branches and cash machines are. */
export const BranchMap = ({title, layers, ownPosition, onClose, onSearch}: BranchMapProps) => {
  const {layer, markers, branches, isSwitching} = useObservable(layers);
  const {position} = useObservable(ownPosition);
  const {top} = useSafeAreaInsets();
  // Stays set when the panel is hidden, so that the panel still has its content while it slides
  // out.
  const [branch, setBranch] = useState<MapMarker>();
  const [isCalledOut, setCalledOut] = useState(false);
  const camera = useRef<MapCamera>(null);
  useEffect(() => {
    // Runs for each new position object, even one with equal coordinates: this is how findNow
    // brings the map back to a known place. A change of isAwaited alone moves nothing.
    if (position && ownPosition.isAwaited) camera.current?.moveTo(position, STREET_ZOOM, 2000);
  }, [position, ownPosition]);

  // Must keep the order of the markers, because onPinPress gives an index that is looked up in
  // them. The memo spares the map a new array when, for example, just the panel opens.
  const pins = useMemo(() => markers.map(({latlng}) => latlng), [markers]);

  // Without giveWay, a position found later would move the map off the marker.
  const goTo = ({latlng}: MapMarker, duration: number) => {
    ownPosition.giveWay();
    camera.current?.moveTo(latlng, STREET_ZOOM, duration);
  };
  // Serves both a pressed pin and the search screen, which gets it as its callback.
  const showCallOut = (chosen: MapMarker) => {
    goTo(chosen, 2000);
    setBranch(chosen);
    setCalledOut(true);
  };
  // There is no marker if the index doesn't fit the current list, for example when a switch has
  // just emptied it. A branch opens the panel; a cash machine is just moved to, with a duration of
  // 500 instead of 2000.
  const press = (marker?: MapMarker) => {
    if (!marker) return;
    if (layer === 'branch') showCallOut(marker);
    else goTo(marker, 500);
  };
  const hideCallOut = () => setCalledOut(false);

  return (
    <View style={styles.screen}>
      <MapView
        ref={camera}
        address={mapAddress()}
        label={title}
        start={initialRegion()}
        startZoom={COUNTRY_ZOOM}
        pins={pins}
        pinColor={CustomerColors.primary}
        ownPosition={position}
        onPinPress={index => press(markers[index])}
        onPress={hideCallOut}
        onMove={ownPosition.giveWay}
        onFailure={() => showError('', i18n('exceptions.noConnection'))}
      />
      <View pointerEvents="box-none" style={[styles.layers, {top: top + 20}]}>
        <SwitchButton
          buttonTextList={[i18n('map.branch'), i18n('map.atm')]}
          switchWidth={220}
          switchHeight={30}
          switchSpeedChange={150}
          onValueChange={index => {
            // The panel may tell about a branch of the layer that is being left. Index 0 is the
            // first text of the switch, so 0 gives 'branch' and 1 gives 'atm'.
            hideCallOut();
            void layers.switchTo(index === 0 ? 'branch' : 'atm');
          }}
        />
      </View>
      <ToolBar
        onClosePress={onClose}
        onCurrentLocationPress={ownPosition.findNow}
        // No search until the branches are loaded: it would say that there are none.
        onSearchPress={layer === 'branch' && branches ? () => onSearch(branches, showCallOut) : undefined}
      />
      <CallOutView marker={branch} isVisible={isCalledOut} onClose={hideCallOut} />
      <ScreenLoader loading={isSwitching} />
    </View>
  );
};

/**
 * The view named layers spans the full width to centre the switch; with box-none, touches beside
 * the switch still reach the map.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, overflow: 'hidden'},
  layers: {position: 'absolute', start: 0, end: 0, alignItems: 'center'},
});
