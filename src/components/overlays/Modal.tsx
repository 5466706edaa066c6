import {createRef} from 'react';
import {Animated, Keyboard, Pressable, ScrollView, StyleSheet, View, type ViewStyle} from 'react-native';
import {BaseComponent} from '../../core/BaseComponent';
import type {
  ModalDefaultConfigs,
  ModalOptions,
  OpenModal,
  SearchHint,
} from '../../core/overlays/modalOptions';
import {addBackHandler} from '../../platform/backButton';
import {Navigation, type HostedProps} from '../../platform/navigation';
import {Coverable, moveFocusInto} from '../../platform/reach';
import {eventEmitter} from '../../store/eventEmitter';
import {Constants} from '../../theme/Constants';
import {Loader} from '../basics/Loader';
import {glide} from '../basics/motion';
import {SafeAreaViewContainer} from '../frame/SafeAreaViewContainer';
import {SearchView} from '../lists/search/SearchView';
import {decreaseOverlayCount, increaseOverlayCount} from './overlayCount';
import {SheetDrag} from './sheet/SheetDrag';
import {SheetHeader} from './sheet/SheetHeader';

const DURATION = 350;

type ModalProps = ModalOptions & typeof ModalDefaultConfigs & HostedProps;

/** The sheet: attached to the lower edge, a dialog in the middle, or as large as the screen. */
export class Modal extends BaseComponent<ModalProps, {loading: boolean}> implements OpenModal {
  override state = {loading: this.props.loading};
  private readonly visibility = new Animated.Value(0);
  private readonly drag = new SheetDrag({
    lifts: !this.props.bottomSheet && !this.props.fullScreen,
    mayDrag: () => this.props.draggable && this.scrolledBy <= 0 && !this.state.loading,
    onDraggedAway: () => this.close(),
  });
  /** Pulling down scrolls the content first. */
  private scrolledBy = 0;
  private readonly dialog = createRef<View>();
  private readonly searchView = createRef<SearchView>();
  private listeners: readonly {remove(): void}[] = [];
  /** Ends when the sheet has gone; absent until it begins to close. */
  private gone?: Promise<void>;
  private isOpen = false;

  override componentDidMount() {
    increaseOverlayCount();
    this.listeners = [
      eventEmitter.addListener('close-modal', this.close),
      eventEmitter.addListener('update-modal', this.updateInnerView),
      addBackHandler(() => {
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

  close = (callback?: unknown) => {
    if (!this.gone) {
      this.gone = this.leave();
      this.forceUpdate();
      void this.gone.then(() => this.props.onClose?.());
    }
    if (typeof callback === 'function') void this.gone.then(() => (callback as () => void)());
  };

  updateInnerView = () => this.forceUpdate();
  showLoading = () => this.setState({loading: true});
  hideLoading = () => this.setState({loading: false});

  showSearchView = () => this.searchView.current?.show();
  hideSearchView = () => this.searchView.current?.hide();
  isSearchViewOpen = () => this.searchView.current?.isSearchViewOpen() ?? false;
  setSearchList = (list: readonly object[]) => this.searchView.current?.setSearchList(list);
  setSearchHints = (hints: readonly SearchHint[]) => this.searchView.current?.setHints(hints);

  override render() {
    const {topSafeAreaBackgroundColor, bottomSafeAreaBackgroundColor, bottomSheet, fullScreen} = this.props;
    const place = fullScreen
      ? styles.fill
      : [styles.place, bottomSheet ? styles.atBottom : styles.inTheMiddle];
    const slide = this.visibility.interpolate({
      inputRange: [0, 1],
      outputRange: [Constants.screenHeight, 0],
    });
    return (
      // What is leaving takes no second press.
      <Coverable covered={this.gone !== undefined} style={styles.fill}>
        <Animated.View style={[styles.fill, {opacity: this.visibility}]}>
          <Animated.View style={[styles.backdrop, {opacity: this.drag.closeness}]} />
          <SafeAreaViewContainer
            topStyle={{backgroundColor: topSafeAreaBackgroundColor}}
            bottomStyle={{backgroundColor: bottomSafeAreaBackgroundColor}}
          >
            <View style={place}>
              <Pressable
                accessible={false}
                tabIndex={-1}
                style={styles.besides}
                onPress={this.props.closeOnBackdropClick ? this.onTouchBeside : undefined}
              />
              <Animated.View
                pointerEvents="box-none"
                style={[
                  fullScreen ? styles.fill : styles.shrinking,
                  {transform: [{translateY: Animated.add(slide, this.drag.offset)}]},
                ]}
              >
                {this.renderSheet()}
                {bottomSheet && <View style={[styles.foot, {backgroundColor: this.lowestColor()}]} />}
              </Animated.View>
            </View>
            {this.renderSearchView()}
          </SafeAreaViewContainer>
        </Animated.View>
      </Coverable>
    );
  }

  private renderSheet() {
    const {title, backgroundColor, headerVisible, customHeader, buttons, fullScreen} = this.props;
    const {buttonsPadding, buttonsBackgroundColor} = this.props;
    return (
      <View
        ref={this.dialog}
        role="dialog"
        aria-modal
        aria-label={title || undefined}
        tabIndex={-1}
        style={[styles.sheet, fullScreen && styles.fill, this.edges(), {backgroundColor}]}
      >
        <Coverable covered={this.state.loading} style={fullScreen ? styles.fill : styles.shrinking}>
          {headerVisible && (
            <View {...this.drag.handlers}>
              {customHeader ? customHeader(this) : <SheetHeader {...this.props} onClose={this.close} />}
            </View>
          )}
          {this.renderContent()}
          {buttons && (
            <View
              {...this.drag.handlers}
              style={{padding: buttonsPadding, backgroundColor: buttonsBackgroundColor}}
            >
              {buttons(this)}
            </View>
          )}
        </Coverable>
        {this.state.loading && (
          <View style={styles.cover}>
            <Loader loading color="light" />
          </View>
        )}
      </View>
    );
  }

  private renderContent() {
    const {innerView, innerViewPadding: padding, fullScreen, useScrollView, maxHeight} = this.props;
    const content = innerView?.(this);
    if (fullScreen) return <View style={[styles.fill, {padding}]}>{content}</View>;
    // A list scrolls by itself, and not within another view that does.
    if (!useScrollView) return <View style={[styles.content, {maxHeight, padding}]}>{content}</View>;
    return (
      <ScrollView
        {...this.drag.handlers}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({nativeEvent}) => (this.scrolledBy = nativeEvent.contentOffset.y)}
        style={[styles.content, {maxHeight}]}
      >
        <View style={{padding}}>{content}</View>
      </ScrollView>
    );
  }

  private renderSearchView() {
    if (!this.props.hasSearchView) return null;
    const {searchViewPlaceholder, searchHints, onHintPress, onSearch} = this.props;
    const {searchList, searchListRenderItem, searchListSearchableKeys} = this.props;
    return (
      <SearchView
        ref={this.searchView}
        placeholder={searchViewPlaceholder}
        hints={searchHints}
        onHintPress={onHintPress}
        onSearch={onSearch}
        searchList={searchList}
        searchListRenderItem={searchListRenderItem}
        searchListSearchableKeys={searchListSearchableKeys}
      />
    );
  }

  private edges(): ViewStyle {
    const {roundBorders, bottomSheet, fullScreen, overflowHidden} = this.props;
    const radius = roundBorders && !fullScreen ? 10 : 0;
    return {
      borderTopStartRadius: radius,
      borderTopEndRadius: radius,
      borderBottomStartRadius: bottomSheet ? 0 : radius,
      borderBottomEndRadius: bottomSheet ? 0 : radius,
      overflow: overflowHidden ? 'hidden' : 'visible',
    };
  }

  private lowestColor(): string {
    const {buttons, buttonsBackgroundColor, backgroundColor} = this.props;
    return buttons ? buttonsBackgroundColor : backgroundColor;
  }

  private onBackPress() {
    const {hardwareBackButtonHandler, handleHardwareBackButton} = this.props;
    if (this.isSearchViewOpen()) this.hideSearchView();
    else if (hardwareBackButtonHandler) hardwareBackButtonHandler();
    else if (handleHardwareBackButton) this.closeUnlessBusy();
  }

  /** What the loading cover waits for may be a payment: the customer has to see how it ends. */
  private readonly closeUnlessBusy = () => {
    if (!this.state.loading) this.close();
  };

  /** The second of two quick taps on what opened the sheet lands beside it. */
  private readonly onTouchBeside = () => {
    if (this.isOpen) this.closeUnlessBusy();
  };

  private readonly onOpened = () => {
    if (this.gone) return;
    this.isOpen = true;
    moveFocusInto(this.dialog.current);
    this.props.onShow?.();
  };

  private async leave(): Promise<void> {
    Keyboard.dismiss();
    await new Promise<void>(resolve => glide(this.visibility, 0, DURATION).start(() => resolve()));
    await Navigation.dismissOverlay(this.props.componentId);
  }
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  backdrop: {...StyleSheet.absoluteFill, backgroundColor: '#000000bb'},
  place: {flex: 1, paddingTop: 24},
  atBottom: {justifyContent: 'flex-end'},
  inTheMiddle: {justifyContent: 'center', paddingBottom: 24, paddingHorizontal: '5%'},
  besides: {...StyleSheet.absoluteFill},
  shrinking: {flexShrink: 1},
  sheet: {
    flexShrink: 1,
    width: '100%',
    outlineStyle: 'solid',
    outlineWidth: 0,
    boxShadow: '0 2px 16px rgba(0, 0, 0, 0.14)',
  },
  /** Goes on below the edge, behind the home indicator. */
  foot: {position: 'absolute', top: '100%', width: '100%', height: 100},
  content: {flexGrow: 0, flexShrink: 1},
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000000cc',
  },
});
