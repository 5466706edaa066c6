/*
 * Shows a sheet in an overlay of its own and hands itself to SheetPanel as the handle for
 * controlling it. Whatever closes the sheet ends in slideOut, which starts leave once and keeps
 * its promise in gone. That promise marks the sheet as closing and is also what later callbacks
 * wait for. A close-modal event that arrives while a change is running is kept in closeLater until
 * hideLoading runs it. When the sheet has gone, onGone either reports onClose or opens the same
 * sheet again after an interruption by the end of the session.
 */
import {Component, createRef} from 'react';
import {Animated, Keyboard, Pressable, StyleSheet, View} from 'react-native';
import {tellOutcome, wordsOf, type FailedOutcome} from '../../core/tellOutcome';
import {
  isBrightAtTop,
  type OpenModal,
  type SearchHint,
  type SheetOptions,
} from '../../core/overlays/modalOptions';
import {showModal} from '../../core/overlays/show';
import {addBackHandler} from '../../platform/backButton';
import {Navigation, type HostedProps} from '../../platform/navigation';
import {SecondTapShield} from '../../platform/navigation/SecondTapShield';
import {Coverable, moveFocusTo, OnceSeen} from '../../platform/reach';
import {isAwaitingPassword} from '../../server/afterPassword';
import {isChangeUnderWay} from '../../server/changesUnderWay';
import {eventEmitter} from '../../store/eventEmitter';
import {Constants} from '../../theme/Constants';
import {glide} from '../basics/motion';
import {ScrolledContent} from '../basics/ScrolledContent';
import {SafeAreaViewContainer} from '../frame/SafeAreaViewContainer';
import {SearchView} from '../lists/search/SearchView';
import {decreaseOverlayCount, increaseOverlayCount} from './overlayCount';
import {Notification} from './Notification';
import {SheetCover} from './sheet/SheetCover';
import {SheetDrag} from './sheet/SheetDrag';
import {SheetPanel} from './sheet/SheetPanel';

/**
 * Used for sliding in and out; gone can't resolve before the way out has ended.
 */
const DURATION = 350;

interface State {
  /**
   * Draws the cover over the panel and, together with isChangeUnderWay, holds back closing. The
   * loading option only sets the start value; after that showLoading and hideLoading decide.
   */
  loading: boolean;
  searching: boolean;
  isUnread: boolean;
}

/** The sheet: attached to the lower edge, a dialog in the middle, or as large as the screen. */
export class Modal extends Component<SheetOptions & HostedProps, State> implements OpenModal {
  override state: State = {loading: this.props.loading, searching: false, isUnread: false};
  private readonly visibility = new Animated.Value(0);
  /**
   * Asks mayDrag at the moment of the call, because loading can change while the sheet is open.
   */
  private readonly content = new ScrolledContent(() => {
    if (this.mayDrag()) this.close();
  });
  /**
   * Only the dialog in the middle lifts, which is neither a bottom sheet nor full screen.
   */
  private readonly drag = new SheetDrag({
    lifts: !this.props.bottomSheet && !this.props.fullScreen,
    // While the content is scrolling, the movement belongs to the content and not to the sheet.
    mayDrag: () => this.mayDrag() && !this.content.isScrolling,
    onDraggedAway: () => this.close(),
  });
  private readonly dialog = createRef<View>();
  private readonly notice = createRef<Notification>();
  private readonly searchView = createRef<SearchView>();
  private listeners: readonly {remove(): void}[] = [];
  /** Resolves when the sheet has gone; undefined until it begins to close. */
  private gone?: Promise<void>;
  /** Closes the sheet once the running action has ended. */
  private closeLater?: () => void;
  /** The end of the session closes the sheet, and the customer has decided nothing in it since. */
  private isInterrupted = false;
  /** An unknown outcome that the sheet has only just shown: if the sheet closes now, a notice repeats it. */
  private unread?: FailedOutcome;

  override componentDidMount() {
    increaseOverlayCount();
    this.listeners = [
      eventEmitter.addListener('close-modal', callback => {
        // With closesByItselfOnly the event is ignored altogether, so this sheet doesn't run its
        // callback either.
        if (!this.props.closesByItselfOnly) this.closeOnceDone(callback);
      }),
      eventEmitter.addListener('update-modal', this.updateInnerView),
      addBackHandler(() => {
        // A message that must be read stays above sheets that open later.
        if (!Navigation.isInReach(this.props.componentId)) return false;
        // Whatever onBackPress decides, the press counts as handled, even if the sheet stays open.
        this.onBackPress();
        return true;
      }),
    ];
    glide(this.visibility, 1, DURATION).start(this.onOpened);
  }

  override componentWillUnmount() {
    decreaseOverlayCount();
    this.listeners.forEach(listener => listener.remove());
  }

  /**
   * Clears the interruption first. onGone reads the flag only at the end, so calling this while
   * the sheet is already sliding out still keeps it from coming back.
   */
  close = (callback?: unknown) => {
    this.isInterrupted = false;
    this.slideOut(callback);
  };

  isClosing = () => this.gone !== undefined;

  updateInnerView = () => this.forceUpdate();
  showLoading = () => this.setState({loading: true});
  /**
   * The kept close goes on to slideOut without asking mustWait again, since state.loading may
   * still be true until React has applied the update.
   */
  hideLoading = () => {
    this.setState({loading: false});
    this.closeLater?.();
  };

  /**
   * Once the sheet is closing, its own notice would vanish with it, so the outcome is told
   * outside. Otherwise a lasting text stays until it is tapped and the rest passes after the
   * default time. An outcome that isn't unknown clears an earlier unread one.
   */
  tell: OpenModal['tell'] = outcome => {
    const {ERROR, WARN} = Notification.TYPES;
    const {text, lasts} = wordsOf(outcome);
    this.unread = outcome.isUnknown ? outcome : undefined;
    if (this.gone) tellOutcome(outcome);
    else if (lasts) this.notice.current?.show(WARN, text, '', 'untilTapped');
    else this.notice.current?.show(ERROR, text);
  };
  /**
   * Only false clears the outcome kept for repeating; true changes just what the panel draws.
   */
  setUnread = (isUnread: boolean) => {
    if (!isUnread) this.unread = undefined;
    this.setState({isUnread});
  };

  /**
   * The state copies what the search view itself reports after show, so it stays false in a sheet
   * without one. The view's onHide sets it back.
   */
  showSearchView = () => {
    this.searchView.current?.show();
    this.setState({searching: this.isSearchViewOpen()});
  };
  hideSearchView = () => this.searchView.current?.hide();
  isSearchViewOpen = () => this.searchView.current?.isSearchViewOpen() ?? false;
  setSearchList = (list: readonly object[]) => this.searchView.current?.setSearchList(list);
  setSearchHints = (hints: readonly SearchHint[]) => this.searchView.current?.setHints(hints);

  override render() {
    const {topSafeAreaBackgroundColor, bottomSafeAreaBackgroundColor, bottomSheet, fullScreen} = this.props;
    const place = fullScreen
      ? styles.fill
      : [styles.place, bottomSheet ? styles.atBottom : styles.inTheMiddle];
    // On a screen 800 high, a visibility of 0.25 puts the sheet 600 below its place. The drag
    // offset is added to this, so dragging moves the sheet without disturbing the animation.
    const slide = this.visibility.interpolate({
      inputRange: [0, 1],
      // A phone can't animate a share of the sheet's own height.
      outputRange: [Constants.screenHeight, 0],
    });
    return (
      // A sheet that is closing takes no presses.
      <Coverable covered={this.gone !== undefined} style={styles.fill}>
        <Animated.View style={[styles.fill, {opacity: this.visibility}]}>
          <Animated.View style={[styles.backdrop, {opacity: this.drag.closeness}]} />
          <SafeAreaViewContainer
            top={!fullScreen}
            bottom={!fullScreen && !bottomSheet}
            topStyle={{backgroundColor: topSafeAreaBackgroundColor}}
            bottomStyle={{backgroundColor: bottomSafeAreaBackgroundColor}}
          >
            <View style={place}>
              <OnceSeen leadsOn style={styles.besides}>
                <Pressable
                  accessible={false}
                  tabIndex={-1}
                  style={styles.filling}
                  onPress={this.props.closeOnBackdropClick ? this.closeUnlessBusy : undefined}
                />
              </OnceSeen>
              <Animated.View
                pointerEvents="box-none"
                style={[
                  fullScreen ? styles.fill : styles.shrinking,
                  {transform: [{translateY: Animated.add(slide, this.drag.offset)}]},
                ]}
              >
                <SheetPanel
                  options={this.props}
                  sheet={this}
                  dialog={this.dialog}
                  cover={
                    this.state.loading && (
                      <SheetCover
                        isBright={isBrightAtTop(this.props)}
                        onClose={this.hasCloseButton() ? this.close : undefined}
                      />
                    )
                  }
                  isSearching={this.state.searching}
                  isUnread={this.state.isUnread}
                  drag={this.drag.handlers}
                  scroll={this.content.handlers}
                >
                  <Notification ref={this.notice} />
                </SheetPanel>
              </Animated.View>
            </View>
          </SafeAreaViewContainer>
          {this.renderSearchView()}
        </Animated.View>
        <SecondTapShield />
      </Coverable>
    );
  }

  /**
   * Drawn beside the panel and after it, so the search lies above the sheet and doesn't move when
   * the sheet is dragged. box-none lets presses through where the search draws nothing.
   */
  private renderSearchView() {
    if (!this.props.hasSearchView) return null;
    const {searchViewPlaceholder, searchHints, onHintPress, onSearch} = this.props;
    const {searchList, searchListRenderItem, searchListSearchableKeys} = this.props;
    return (
      <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        <SafeAreaViewContainer>
          <SearchView
            ref={this.searchView}
            placeholder={searchViewPlaceholder}
            hints={searchHints}
            onHintPress={onHintPress}
            onSearch={onSearch}
            onHide={() => this.setState({searching: false})}
            searchList={searchList}
            searchListRenderItem={searchListRenderItem}
            searchListSearchableKeys={searchListSearchableKeys}
          />
        </SafeAreaViewContainer>
      </View>
    );
  }

  /**
   * The innermost thing goes first: an open search is closed before the sheet is considered. A
   * handler from the options then replaces closing entirely, and without either option the press
   * has no effect.
   */
  private onBackPress() {
    const {hardwareBackButtonHandler, handleHardwareBackButton} = this.props;
    if (this.isSearchViewOpen()) this.hideSearchView();
    else if (hardwareBackButtonHandler) hardwareBackButtonHandler();
    else if (handleHardwareBackButton) this.closeUnlessBusy();
  }

  /** True while an action such as a payment is running: the sheet stays open so that the customer sees the outcome. */
  private readonly mustWait = () => this.state.loading && isChangeUnderWay();

  private mayDrag(): boolean {
    return this.props.draggable && !this.mustWait();
  }

  /**
   * Waits for a running payment before it closes, even if the session ends: without seeing the outcome, the customer
   * might pay again.
   */
  private readonly closeOnceDone = (callback?: () => void) => {
    // Noted when the event arrives, because the answer can change during the wait. If the password
    // is entered while a payment is still running, the later check finds nothing awaited and the
    // sheet stays open, without calling the callback.
    const comesBack = !this.gone && this.props.comesBack === true && isAwaitingPassword();
    const close = () => {
      // The password was quicker than the bank's answer.
      if (comesBack && !isAwaitingPassword()) return;
      // Has to be set before slideOut, whose end reads it in onGone.
      this.isInterrupted = comesBack;
      this.slideOut(callback);
    };
    if (this.mustWait()) this.closeLater = close;
    else close();
  };

  /**
   * The first call starts the way out; further calls only add their callback to the same promise.
   * gone is assigned before forceUpdate because render reads it to cover the sheet. onGone is
   * attached first, so onClose runs before the callback.
   */
  private slideOut(callback?: unknown): void {
    if (!this.gone) {
      this.gone = this.leave();
      if (this.unread) tellOutcome(this.unread);
      this.forceUpdate();
      void this.gone.then(this.onGone);
    }
    // close also serves as a press handler and may then receive an event, so anything but a
    // function is ignored.
    if (typeof callback === 'function') void this.gone.then(() => (callback as () => void)());
  }

  /**
   * An interrupted sheet hasn't been closed by the customer, so onClose isn't called. The new
   * sheet has the same options but starts with fresh state, such as a closed search.
   */
  private readonly onGone = () => {
    if (this.isInterrupted) showModal(this.props);
    else this.props.onClose?.();
  };

  /**
   * Passes nothing on, unlike close, and does nothing while an action is running.
   */
  private readonly closeUnlessBusy = () => {
    if (!this.mustWait()) this.close();
  };

  /**
   * Lets the loading cover offer a close button only where the standard header is in use: a
   * visible header replaced by customHeader gives false.
   */
  private hasCloseButton(): boolean {
    const {headerVisible, customHeader} = this.props;
    return headerVisible && !customHeader;
  }

  private readonly onOpened = () => {
    if (this.gone) return;
    moveFocusTo(this.dialog.current);
    this.props.onShow?.();
  };

  /**
   * Runs at once up to the first await, so the keyboard goes and Navigation learns of the leaving
   * before the slide ends. The overlay is removed last, since the animation needs it mounted.
   */
  private async leave(): Promise<void> {
    Keyboard.dismiss();
    Navigation.mergeOptions(this.props.componentId, {isLeaving: true});
    await new Promise<void>(resolve => glide(this.visibility, 0, DURATION).start(() => resolve()));
    await Navigation.dismissOverlay(this.props.componentId);
  }
}

/**
 * The top padding keeps a strip free above a sheet that isn't full screen. In the middle, 5% on
 * either side leaves the dialog 90% of the width. shrinking lets a tall sheet give way to the
 * space there is.
 */
const styles = StyleSheet.create({
  fill: {flex: 1},
  backdrop: {...StyleSheet.absoluteFill, backgroundColor: '#000000bb'},
  place: {flex: 1, paddingTop: 24},
  atBottom: {justifyContent: 'flex-end'},
  inTheMiddle: {justifyContent: 'center', paddingBottom: 24, paddingHorizontal: '5%'},
  besides: {...StyleSheet.absoluteFill},
  filling: {flexGrow: 1},
  shrinking: {flexShrink: 1},
});
