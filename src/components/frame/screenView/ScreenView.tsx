/*
 * Lays out a screen from its props and decides how colours, corners and margins of neighbouring
 * parts fit together. What the props leave out, such as the title and the way back, comes from the
 * properties the screen was opened with, read from the context. The public methods are for a
 * screen that holds a ref; they pass their calls on to the search view or the top bar, and do
 * nothing while that part isn't mounted. `isSearching` is the one state: it is set after the
 * search opens, reset by the search view's hide callback, and takes what lies under the search out
 * of reach.
 */
import {Component, createRef} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import type {SearchHint} from '../../../core/overlays/modalOptions';
import {OpenedWith} from '../../../platform/navigation';
import {Coverable} from '../../../platform/reach';
import type {FrameProps} from '../../../store/screens';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {CustomerColors} from '../../../theme/CustomerColors';
import {SafeAreaViewContainer} from '../SafeAreaViewContainer';
import {SearchView} from '../../lists/search/SearchView';
import {FooterView} from './FooterView';
import {getNavigationDefaults} from './navigationDefaults';
import type {ScreenViewProps} from './props';
import {PullDownView} from './PullDownView';
import {SubTitleView} from './SubTitleView';
import {TopBar, type TopBarAction} from './TopBar';
import {TopToolbar} from './TopToolbar';

/** The frame in which a screen stands: bars, background, search and footer around its content. */
export class ScreenView<Row extends object = object> extends Component<
  ScreenViewProps<Row>,
  {isSearching: boolean}
> {
  static override contextType = OpenedWith;
  override state = {isSearching: false};
  private readonly searchView = createRef<SearchView<Row>>();
  private readonly topBar = createRef<TopBar>();

  /**
   * The state is read back instead of set to true. Without `hasSearchView` there is no search
   * view, and a plain true would cover the top bar with nothing to uncover it.
   */
  showSearchView = () => {
    this.searchView.current?.show();
    this.setState({isSearching: this.isSearchViewOpen()});
  };
  /**
   * Leaves `isSearching` alone; that changes in `onSearchViewHide`, once the search view reports
   * that it has hidden.
   */
  hideSearchView = () => this.searchView.current?.hide();
  /** Empties the search field; `onSearch` isn't told. */
  clearSearchView = () => this.searchView.current?.clear();
  isSearchViewOpen = () => this.searchView.current?.isSearchViewOpen() ?? false;
  /**
   * Goes straight to the search view. Whether the content is covered still depends on the
   * `searchList` prop.
   */
  setSearchList = (records: readonly Row[]) => this.searchView.current?.setSearchList(records);
  setSearchHints = (hints: readonly SearchHint[]) => this.searchView.current?.setHints(hints);
  /**
   * The top bar keeps these in its own state, where they win over `topBarActionButtons` for as
   * long as the bar stays mounted.
   */
  setTopBarActionButtons = (buttons: readonly TopBarAction[]) =>
    this.topBar.current?.setActionButtons(buttons);

  override render() {
    const {
      accessibilityLabel,
      backgroundColor = CustomerColors.primary,
      safeAreaTopColor = Colors.white,
      safeAreaBottomColor = this.lowestColor(),
      reachesBottom = false,
      topBarVisible = true,
      hasSearchView = false,
      searchList,
    } = this.props;
    // The search view stands outside the `Coverable`, or it would be covered along with the rest.
    // With a `searchList` everything under it is covered; without one just the top bar is, so the
    // content stays usable during a search.
    return (
      <View style={[styles.frame, {backgroundColor}]}>
        {this.renderBackgroundImage()}
        <SafeAreaViewContainer
          accessibilityLabel={accessibilityLabel}
          bottom={!reachesBottom}
          topStyle={{backgroundColor: safeAreaTopColor}}
          bottomStyle={{backgroundColor: safeAreaBottomColor}}
        >
          {hasSearchView && this.renderSearchView()}
          <Coverable covered={this.state.isSearching && searchList !== undefined} style={styles.fill}>
            {topBarVisible && this.renderTopBar()}
            {this.renderTopView()}
            {this.renderSubTitle()}
            {this.renderContent()}
            {this.renderFooter()}
          </Coverable>
        </SafeAreaViewContainer>
      </View>
    );
  }

  /**
   * Builds a new object and a new `onNavigationPress` on each read. That costs no redraw, as the
   * top bar ignores changed functions and calls the latest one.
   */
  private get defaults() {
    return getNavigationDefaults(this.context as FrameProps);
  }

  private renderBackgroundImage() {
    // `backgroundImageStyles` comes last in the style list, so an opacity in it wins over this
    // one.
    const {backgroundImage, backgroundImageOpacity: opacity = 0.3, backgroundImageStyles} = this.props;
    return (
      backgroundImage !== undefined && (
        <Animated.Image source={backgroundImage} style={[styles.picture, {opacity}, backgroundImageStyles]} />
      )
    );
  }

  private renderSearchView() {
    const {props} = this;
    return (
      <SearchView
        ref={this.searchView}
        placeholder={props.searchViewPlaceholder}
        hints={props.searchHints}
        onHintPress={props.onHintPress}
        onSearch={props.onSearch}
        onHide={this.onSearchViewHide}
        searchList={props.searchList}
        searchListRenderItem={props.searchListRenderItem}
        searchListSearchableKeys={props.searchListSearchableKeys}
      />
    );
  }

  private renderTopBar() {
    // An empty `title` is kept by `??`, so a screen can go without the title it was opened with.
    const {props, defaults} = this;
    return (
      <TopBar
        ref={this.topBar}
        title={props.title ?? defaults.title}
        centerView={props.topBarCenterView}
        color={props.topBarColor}
        textAndIconColor={props.topBarTextAndIconColor ?? Colors.textDark2}
        showNavigationButton={props.showNavigationButton}
        onNavigationPress={props.onNavigationPress ?? defaults.onNavigationPress}
        navigationIcon={props.navigationIcon ?? defaults.navigationIcon}
        absolute={props.topBarAbsolute}
        actionButtons={props.topBarActionButtons}
        covered={this.state.isSearching}
      />
    );
  }

  private renderTopView() {
    const {topView, subTitle, paddingHorizontal = Constants.viewPadding} = this.props;
    if (!topView) return null;
    const {backgroundColor, radius, margin} = this.boxLook();
    // Rounds the lower start corner where the sub-title follows. `renderContent` rounds the upper
    // end corner below it, and the margins lie on the same opposite sides.
    const corner = {borderBottomStartRadius: subTitle ? radius : 0};
    return (
      <View style={[styles.clipped, corner, {paddingHorizontal, backgroundColor, marginStart: margin}]}>
        {topView()}
      </View>
    );
  }

  private renderSubTitle() {
    const {subTitle, subTitleAlign, subTitleIcon, subTitleIconSize, hasMargin} = this.props;
    // The sub-title becomes the heading when the bar has neither a title nor a centre view. Opened
    // with the title 'Cards' it stays plain text; with `title=""` and no centre view it is the
    // title.
    const {title = this.defaults.title, topBarCenterView} = this.props;
    return (
      subTitle && (
        <SubTitleView
          subTitle={subTitle}
          isTitle={!title && !topBarCenterView}
          subTitleAlign={subTitleAlign}
          subTitleIcon={subTitleIcon}
          subTitleIconSize={subTitleIconSize}
          hasMargin={hasMargin}
        />
      )
    );
  }

  private renderContent() {
    const {children, subTitle, topToolbarButtons, pullable, pullableView, onPullDown} = this.props;
    const {paddingHorizontal = Constants.viewPadding} = this.props;
    const {backgroundColor, radius, margin} = this.boxLook();
    // With a coloured footer and no sub-title, the lower corners get 20 and the upper one 0.
    const lowerRadius = this.hasColoredFooter() ? radius : 0;
    const corners = {
      borderTopEndRadius: subTitle ? radius : 0,
      borderBottomStartRadius: lowerRadius,
      borderBottomEndRadius: lowerRadius,
    };
    // The toolbar lies outside the padding and the pulled view: it spans the full width and stays
    // in place during a pull. Switching `pullable` changes the parent of the children, so they are
    // mounted anew and lose their state.
    return (
      <View style={[styles.clipped, styles.fill, corners, {backgroundColor, marginEnd: margin}]}>
        {topToolbarButtons && <TopToolbar topToolbarButtons={topToolbarButtons} />}
        <View style={[styles.fill, {paddingHorizontal}]}>
          {pullable ? (
            <PullDownView hint={pullableView} onPullDown={onPullDown}>
              {children}
            </PullDownView>
          ) : (
            children
          )}
        </View>
      </View>
    );
  }

  private renderFooter() {
    const {footerButtons, footerButtonsAlign, footerButtonsStyle} = this.props;
    const {contentBackgroundColor, footerBackgroundColor} = this.props;
    return (
      footerButtons && (
        <FooterView
          footerButtons={footerButtons}
          footerButtonsAlign={footerButtonsAlign}
          footerButtonsStyle={footerButtonsStyle}
          contentBackgroundColor={contentBackgroundColor}
          footerBackgroundColor={footerBackgroundColor}
        />
      )
    );
  }

  /**
   * The state is reset here before the screen is told, however the search came to be closed.
   */
  private readonly onSearchViewHide = () => {
    this.setState({isSearching: false});
    this.props.onSearchViewHide?.();
  };

  /**
   * Colours the area below the frame like the part that ends there. A coloured footer gives its
   * own colour; with a flat one or none, it is the content's, and white stands in for a
   * transparent content.
   */
  private lowestColor(): string {
    const {footerBackgroundColor = CustomerColors.primary} = this.props;
    const {contentBackgroundColor = Colors.white} = this.props;
    if (this.hasColoredFooter()) return footerBackgroundColor;
    return contentBackgroundColor === Colors.transparent ? Colors.white : contentBackgroundColor;
  }

  private hasColoredFooter(): boolean {
    const {footerButtons, footerButtonsStyle} = this.props;
    // An empty list counts as a footer too, just as `renderFooter` draws one for it.
    return footerButtons !== undefined && footerButtonsStyle !== 'flat';
  }

  /** With a sub-title or a coloured footer, a narrow margin shows the frame's colour beside the content. */
  private boxLook() {
    const {subTitle, hasRadius = true, hasMargin = true, contentBackgroundColor = Colors.white} = this.props;
    // The margin needs both flags: with `hasRadius` off it is 0 even if `hasMargin` is on. By
    // default, a sub-title gives radius 20 and margin 5; without sub-title and coloured footer the
    // radius is still 20, but the callers apply it to no corner.
    const hasBand = hasRadius && hasMargin && (Boolean(subTitle) || this.hasColoredFooter());
    return {backgroundColor: contentBackgroundColor, radius: hasRadius ? 20 : 0, margin: hasBand ? 5 : 0};
  }
}

const styles = StyleSheet.create({
  frame: {flex: 1},
  fill: {flex: 1},
  clipped: {overflow: 'hidden'},
  picture: {position: 'absolute', top: 0, width: '100%', resizeMode: 'cover'},
});
