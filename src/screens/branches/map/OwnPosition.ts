import {LatestOnly} from '../../../core/LatestOnly';
import {showError} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import {location, type Position} from '../../../platform/location';
import {Observable} from '../../../store/Observable';

/** Where the customer was when the app last asked the phone. */
export class OwnPosition extends Observable<{position?: Position}> {
  private readonly questions = new LatestOnly();
  /** True during the system's permission dialog. */
  private isAsking = false;
  /** True if the app wasn't allowed to locate the customer when it last asked. */
  private isRefused = false;
  /** Whether the map moves to the position once it is found. Moving the map by hand sets it to false. */
  isAwaited = false;

  constructor() {
    super({});
  }

  /** Call when the map opens. The customer hasn't asked for their position, so a refusal shows no error. */
  readonly findIfAllowed = async (): Promise<void> => {
    if (await this.isAllowed()) await this.find();
  };

  /**
   * Call when the customer presses the location button: shows the last known position at once, and the new one when it
   * is found. If it isn't allowed, opens the phone's settings.
   */
  readonly findNow = async (): Promise<void> => {
    if (await this.isAllowed()) {
      // Not awaited: the button can be pressed again meanwhile.
      void this.find();
      const {position} = this.state;
      if (position) this.change({position: {...position}});
      return;
    }
    showError(i18n('map.exceptions.cannotAccessCurrentLocation'), '');
    await location.openSettings?.();
  };

  /**
   * Call when the customer returns to the app: they may have allowed it in the settings. Does nothing during the
   * permission dialog, and shows no error if it was refused before.
   */
  readonly findAgain = async (): Promise<void> => {
    if (!this.isAsking) await this.find();
  };

  /** Call when the customer moves the map: it then stays there when their position is found. */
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
