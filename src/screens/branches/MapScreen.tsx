/*
 * Opens the map once the phone permission is granted, and otherwise shows an alert that explains
 * why there is none. Mounting asks for the permission; when the app later returns to the
 * foreground, the screen either looks for the customer's position again or, without a map, checks
 * the permission anew. The flags isAsking and isExplaining keep these two paths from running into
 * each other or stacking alerts. The layers and the position belong to this screen, which lends
 * them to the map and makes them forget their open questions when it unmounts.
 */
import {AppState, type AppStateStatus} from 'react-native';
import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import {phoneState} from '../../platform/phoneState';
import {eventEmitter} from '../../store/eventEmitter';
import {BranchMap} from './map/BranchMap';
import {MapLayers} from './map/MapLayers';
import type {MapMarker} from './map/markers';
import {OwnPosition} from './map/OwnPosition';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.MapScreen': undefined;
  }
}

/** The map with the bank's branches and cash machines. On Android it needs a permission (see `phoneState`). */
export class MapScreen extends BaseScreen<object, {showMap: boolean}> {
  override state = {showMap: false};
  private readonly layers = new MapLayers();
  private readonly ownPosition = new OwnPosition();
  private readonly appState = AppState.addEventListener('change', state => void this.onAppStateChange(state));
  /**
   * Tells a return from a repeat: 'active' after 'background' counts as a return, 'active' after
   * 'active' doesn't.
   */
  private lastAppState = AppState.currentState;
  /** True during the system's permission dialog, which also makes the app inactive. */
  private isAsking = false;
  /** True while an alert explains why the map isn't shown. */
  private isExplaining = false;
  /**
   * The permission may be answered after the screen has unmounted; the answer must then open
   * neither map nor alert.
   */
  private isGone = false;

  override componentDidMount() {
    void this.enter();
  }

  /** The end of a session has closed the alert: without it, nothing would be left on this screen. */
  override onShow() {
    if (this.isExplaining) this.explain();
  }

  override componentWillUnmount() {
    this.isGone = true;
    this.appState.remove();
    this.layers.forget();
    this.ownPosition.forget();
  }

  override render() {
    return (
      this.state.showMap && (
        <BranchMap
          title={this.props.title ?? ''}
          layers={this.layers}
          ownPosition={this.ownPosition}
          onClose={this.onBackPress}
          onSearch={this.searchBranch}
        />
      )
    );
  }
  private async enter(): Promise<void> {
    // Stays true until openMap is done as well, because looking for the position can bring up a
    // permission dialog of its own.
    this.isAsking = true;
    try {
      const mayShow = await phoneState.askToRead();
      if (this.isGone) return;
      if (mayShow) await this.openMap();
      else this.explain();
    } catch {
      // A failed question leaves neither map nor alert to show, so the screen closes.
      this.navigationPop();
    } finally {
      this.isAsking = false;
    }
  }

  private async openMap(): Promise<void> {
    this.setState({showMap: true});
    // Not awaited: the pins and the position are looked for side by side, and neither waits for
    // the other.
    void this.layers.load();
    await this.ownPosition.findIfAllowed();
  }

  private explain(): void {
    // Clears the flag before acting. Otherwise onShow would bring back an alert that has been
    // answered, and a return from the settings without the permission would show none.
    const answer = (act: () => unknown) => () => {
      this.isExplaining = false;
      void act();
    };
    this.isExplaining = true;
    this.showAlert({
      title: i18n('general.error'),
      message: i18n('messages.phonePermissionError'),
      buttons: [
        {text: i18n('general.back'), onPress: answer(() => this.navigationPop(true))},
        {text: i18n('general.settings'), style: 'primary', onPress: answer(phoneState.openSettings)},
      ],
    });
  }

  private async onAppStateChange(state: AppStateStatus): Promise<void> {
    const isBack = state === 'active' && this.lastAppState !== 'active';
    this.lastAppState = state;
    // While enter is running, it deals with the answer itself; acting here too could show the
    // alert or open the map twice.
    if (!isBack || this.isAsking) return;
    if (this.state.showMap) return this.ownPosition.findAgain();
    // The customer may have granted the permission in the phone's settings.
    if (await phoneState.mayRead()) {
      // This closes the alert without a press on its buttons, so the flag has to be cleared here.
      eventEmitter.emit('dismiss-alert');
      this.isExplaining = false;
      await this.openMap();
    } else if (!this.isExplaining) this.explain();
  }

  private readonly searchBranch = (
    branchList: readonly MapMarker[],
    onBranchItemPress: (branch: MapMarker) => void,
  ) =>
    this.navigateTo('kolva-mobileApp.FilterBranchScreen', {
      title: i18n('branch.branches'),
      isModal: true,
      passProps: {branchList, onBranchItemPress},
    });
}
