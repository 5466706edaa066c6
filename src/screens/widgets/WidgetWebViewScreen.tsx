/*
 * Shows the page of one widget, with the customer's token in its address. The token is requested
 * on mounting, and a loader holds the place of the page until it has come. If the request fails,
 * an alert leads back to the home screen.
 */
import {StyleSheet, View} from 'react-native';
import {Loader} from '../../components/basics/Loader';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../core/BaseScreen';
import {Loadable} from '../../core/Loadable';
import {i18n} from '../../i18n/i18n';
import {getSsoToken} from './ssoToken';
import {WebViewComponent} from './WebViewComponent';

interface Props {
  /** The address of the widget's page. */
  urlId: string;
  /** The id by which the bank knows the company behind the page. */
  clientId: string;
}

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.WidgetWebViewScreen': Props;
  }
}

/** The page of one widget. A token tells it who the customer is. */
export class WidgetWebViewScreen extends BaseScreen<Props> {
  private readonly token = new Loadable<string>();

  override componentDidMount() {
    // Watch before loading, so that the first change already redraws the screen.
    this.token.watch(() => this.forceUpdate());
    void this.getWidgetSSoToken();
  }

  override componentWillUnmount() {
    this.token.forget();
  }

  override render() {
    // getSsoToken has already encoded the token for use in a URL, so it is inserted below as it
    // is.
    const {data: token} = this.token.state;
    const {urlId, title = ''} = this.props;
    return (
      <ScreenView paddingHorizontal={0}>
        {token === undefined ? (
          <View style={styles.middle}>
            <Loader loading width={60} height={40} />
          </View>
        ) : (
          <WebViewComponent
            screen={this}
            title={title}
            uri={{uri: `${urlId}?ssoJwt=${token}`}}
            onTryAgain={this.getWidgetSSoToken}
          />
        )}
      </ScreenView>
    );
  }

  private readonly getWidgetSSoToken = async (): Promise<void> => {
    // Unmounts a page that has failed; the next token mounts a new one.
    this.token.change({data: undefined});
    await this.token.load(() => getSsoToken(this.props.clientId));
    if (this.token.state.error === undefined) return;
    // Render has no view for an error: behind the alert there is only the loader, so the alert
    // can't be dismissed without its button.
    this.showAlert({
      title: i18n('general.error'),
      message: i18n('general.sectionUnavailable'),
      cancelable: false,
      buttons: [{text: i18n('general.close'), style: 'warning', onPress: () => this.resetToHomeScreen()}],
    });
  };
}

const styles = StyleSheet.create({middle: {flex: 1, alignItems: 'center', justifyContent: 'center'}});
