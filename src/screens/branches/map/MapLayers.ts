import {outcomeOf, tellOutcome} from '../../../core/tellOutcome';
import {LatestOnly} from '../../../core/LatestOnly';
import {showError} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import {hasSessionAgain} from '../../../server/afterPassword';
import {Observable} from '../../../store/Observable';
import {loadKept, loadMarkers, type MapLayer, type MapMarker} from './markers';

interface LayersState {
  /** The layer that is shown. */
  layer: MapLayer;
  /** The pins of that layer. */
  markers: readonly MapMarker[];
  /** Absent until they are loaded. */
  branches?: readonly MapMarker[];
  /** True while the other layer is loading. */
  isSwitching: boolean;
}

const NOTHING = {
  branch: 'map.exceptions.emptyBranchList',
  atm: 'map.exceptions.emptyAtmList',
} as const;

/** The branches and the cash machines, of which the map shows one at a time. */
export class MapLayers extends Observable<LayersState> {
  private readonly questions = new LatestOnly();

  constructor() {
    super({layer: 'branch', markers: [], isSwitching: false});
  }

  readonly switchTo = (layer: MapLayer): Promise<void> => {
    // Remove the pins of the old layer at once: they could be taken for those of the new one.
    this.change({layer, markers: [], isSwitching: true});
    return this.load();
  };

  readonly load = async (): Promise<void> => {
    const {layer} = this.state;
    const isLatest = this.questions.ask();
    try {
      const kept = await loadKept(layer);
      if (isLatest() && kept.markers.length > 0) this.show(kept.markers);
      const markers = await loadMarkers(layer, kept);
      if (!isLatest()) return;
      // If the bank has sent no list, keep the stored pins.
      if (markers && markers !== kept.markers) this.show(markers);
      this.change({isSwitching: false});
      if (!markers?.length) showError(i18n('general.error'), i18n(NOTHING[layer]));
    } catch (error) {
      if (!isLatest()) return;
      this.change({isSwitching: false});
      tellOutcome(outcomeOf(error));
      if ((await hasSessionAgain(error)) && isLatest()) await this.load();
    }
  };

  private show(markers: readonly MapMarker[]): void {
    const isBranches = this.state.layer === 'branch';
    this.change({markers, isSwitching: false, ...(isBranches && {branches: markers})});
  }

  /** Call when the map closes. */
  readonly forget = (): void => this.questions.forget();
}
