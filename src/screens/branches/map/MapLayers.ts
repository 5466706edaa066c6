import {outcomeOf, tellOutcome} from '../../../core/carryOut';
import {LatestOnly} from '../../../core/LatestOnly';
import {showError} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import {Observable} from '../../../store/Observable';
import {loadKept, loadMarkers, type MapLayer, type MapMarker} from './markers';

interface LayersState {
  /** The one that is shown. */
  layer: MapLayer;
  /** Its pins. */
  markers: readonly MapMarker[];
  /** Absent until they have come. */
  branches?: readonly MapMarker[];
  /** The customer waits for another layer. */
  isSwitching: boolean;
}

const NOTHING = {
  branch: 'map.exceptions.emptyBranchList',
  atm: 'map.exceptions.emptyAtmList',
} as const;

/** The branches and the cash machines, of which the map shows one at a time. */
export class MapLayers extends Observable<LayersState> {
  private readonly questions = new LatestOnly();
  private hasFailed = false;

  constructor() {
    super({layer: 'branch', markers: [], isSwitching: false});
  }

  readonly switchTo = (layer: MapLayer): Promise<void> => {
    // The pins of one layer must not pass for those of the other.
    this.change({layer, markers: [], isSwitching: true});
    return this.load();
  };

  readonly load = async (): Promise<void> => {
    const {layer} = this.state;
    const isLatest = this.questions.ask();
    this.hasFailed = false;
    try {
      const kept = await loadKept(layer);
      if (isLatest() && kept.markers.length > 0) this.show(kept.markers);
      const markers = await loadMarkers(layer, kept);
      if (!isLatest()) return;
      // Without a list of the bank's, the pins stay.
      if (markers && markers !== kept.markers) this.show(markers);
      this.change({isSwitching: false});
      if (!markers?.length) showError(i18n('general.error'), i18n(NOTHING[layer]));
    } catch (error) {
      if (!isLatest()) return;
      this.hasFailed = true;
      this.change({isSwitching: false});
      tellOutcome(outcomeOf(error));
    }
  };

  private show(markers: readonly MapMarker[]): void {
    const isBranches = this.state.layer === 'branch';
    this.change({markers, isSwitching: false, ...(isBranches && {branches: markers})});
  }

  /** What failed for want of a session can be had when the customer has logged in again. */
  readonly resume = (): void => {
    if (this.hasFailed) void this.load();
  };

  /** The map has closed. */
  readonly forget = (): void => this.questions.forget();
}
