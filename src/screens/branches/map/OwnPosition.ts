import {LatestOnly} from '../../../core/LatestOnly';
import {showError} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import {location, type Position} from '../../../platform/location';
import {Observable} from '../../../store/Observable';

/** Where the customer was when the app last asked the phone. */
export class OwnPosition extends Observable<{position?: Position}> {
  private readonly questions = new LatestOnly();
  /** The system asks the customer whether the app may know. */
  private isAsking = false;
  /** The customer's last answer was no. */
  private isRefused = false;
  /** The map goes there, unless the customer has chosen another place since the phone was asked. */
  isAwaited = false;

  constructor() {
    super({});
  }

  /** Whoever opens the map has not asked for this: a refusal is an answer. */
  readonly findIfAllowed = async (): Promise<void> => {
    if (await this.isAllowed()) await this.find();
  };

  /** The customer has asked where they are. */
  readonly findNow = async (): Promise<void> => {
    if (await this.isAllowed()) return this.find();
    showError(i18n('map.exceptions.cannotAccessCurrentLocation'), '');
    await location.openSettings?.();
  };

  /**
   * The customer is back in the app, but not from the system's question: its answer decides. Whoever has refused may
   * have allowed it in the settings since; if not, they know why the map doesn't find them.
   */
  readonly findAgain = async (): Promise<void> => {
    if (!this.isAsking) await this.find();
  };

  /** The customer looks at another place. */
  readonly giveWay = (): void => {
    this.isAwaited = false;
  };

  readonly forget = (): void => this.questions.forget();

  private readonly find = async (): Promise<void> => {
    const isLatest = this.questions.ask();
    this.isAwaited = true;
    try {
      const position = await location.locate();
      this.isRefused = false;
      if (isLatest()) this.change({position});
    } catch {
      if (isLatest() && !this.isRefused)
        showError(i18n('general.error'), i18n('map.exceptions.cannotAccessCurrentLocation'));
    }
  };

  private readonly isAllowed = async (): Promise<boolean> => {
    this.isAsking = true;
    const mayLocate = await location.mayLocate().catch(() => false);
    this.isAsking = false;
    this.isRefused = !mayLocate;
    return mayLocate;
  };
}
