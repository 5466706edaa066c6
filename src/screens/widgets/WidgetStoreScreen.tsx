/*
 * Shows the widget store in a tab, with a token that identifies the customer. The first time the
 * tab is shown, the token is requested; a Loadable holds it together with its error and loading
 * state, and its changes redraw the screen. From that state the content becomes a loader, an error
 * with a retry, or the page itself.
 */
import {StyleSheet, View} from 'react-native';
import {ErrorMessage} from '../../components/basics/ErrorMessage';
import {Loader} from '../../components/basics/Loader';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../core/BaseScreen';
import {Loadable} from '../../core/Loadable';
import {TAB_IDS} from '../../core/navigation/bottomTabs';
import {i18n} from '../../i18n/i18n';
import {appThemeIsPro} from '../../store/build';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../store/GlobalStore';
import {getSsoToken} from './ssoToken';
import {WebViewComponent} from './WebViewComponent';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.WidgetStoreScreen': undefined;
  }
}

/** The store for widgets of other companies. Its page is loaded only once. */
export class WidgetStoreScreen extends BaseScreen {
  private readonly address = GlobalStore.get(KEYS.URL_WIDGET_STORE) ?? '';
  private readonly token = new Loadable<string>();

  override componentDidMount() {
    // The Loadable isn't part of React's state, so a change in it has to force the redraw.
    this.token.watch(() => this.forceUpdate());
  }

  override componentWillUnmount() {
    this.token.forget();
  }

  /**
   * Load the page only when its tab is opened, not at the login: the request tells another company who the customer is.
   */
  override onShow() {
    // Set at each showing, even when the page is already there and nothing is requested.
    GlobalStore.set({key: KEYS.CURRENT_TAB_ID, value: TAB_IDS.ZELVO});
    const {data, error, loading} = this.token.state;
    // With a token the page is already open, and while loading a second request would be
    // superfluous. After an error, coming back to the tab doesn't ask again: that is left to the
    // retry button.
    if (data === undefined && error === undefined && !loading) void this.getWidgetSSoToken();
  }

  override render() {
    const {data} = this.token.state;
    const back = {text: i18n('homeScreen.backToHomeScreen'), onPress: () => this.resetToHomeScreen()};
    return (
      <ScreenView
        title={i18n('drawer.widgetStore')}
        topBarVisible={!appThemeIsPro()}
        paddingHorizontal={0}
        footerButtonsStyle="flat"
        footerButtons={data === undefined ? [] : [back]}
      >
        {this.renderContent()}
        {appThemeIsPro() && BaseScreen.renderBottomTabElevation()}
      </ScreenView>
    );
  }

  /**
   * The token is looked at first, so an error matters only while there is none.
   */
  private renderContent() {
    const {data: token, error} = this.token.state;
    if (token !== undefined)
      return (
        <WebViewComponent
          screen={this}
          title={i18n('drawer.widgetStore')}
          uri={{uri: this.address, form: `ssoJwt=${token}`}}
          onTryAgain={this.getWidgetSSoToken}
        />
      );
    return (
      <View style={styles.middle}>
        {error === undefined ? (
          <Loader loading width={60} height={40} />
        ) : (
          <ErrorMessage
            title={`${i18n('general.error')} !`}
            message={i18n('general.sectionUnavailable')}
            onTrayAgainPress={this.getWidgetSSoToken}
          />
        )}
      </View>
    );
  }

  /**
   * Serves the first load and both retries. Dropping the old token takes the page off the screen,
   * so that WebViewComponent mounts anew with its failure flag cleared when the next token
   * arrives.
   */
  private readonly getWidgetSSoToken = () => {
    this.token.change({data: undefined});
    return this.token.load(() => getSsoToken(GlobalStore.get(KEYS.CLIENT_ID_WIDGET_STORE) ?? ''));
  };
}

const styles = StyleSheet.create({middle: {flex: 1, alignItems: 'center', justifyContent: 'center'}});
