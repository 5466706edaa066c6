import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ErrorMessage} from '../../components/basics/ErrorMessage';
import {Loader} from '../../components/basics/Loader';
import {pressOnce} from '../../core/pressOnce';
import {i18n} from '../../i18n/i18n';
import {Navigation} from '../../platform/navigation';
import {WebPage, type PageSource} from '../../platform/webPage';
import type {CurrentScreen} from '../../store/CurrentScreen';

interface WebViewComponentProps {
  screen: CurrentScreen;
  uri: PageSource;
  title: string;
  /** Opens the page with a new token: the old one may have been used up. */
  onTryAgain: () => void;
}

/** Shortest time in ms between two scanners. */
const PAUSE = 1000;

/** Shows the page of another company. Any message from the page asks the app to scan a QR code for it. */
export const WebViewComponent = ({screen, uri, title, onTryAgain}: WebViewComponentProps) => {
  const [isLoaded, setLoaded] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const [onWebViewMessage] = useState(() =>
    pressOnce(async (answer: (text: string) => void) => {
      // Ignore requests while another screen lies above the page.
      if (!Navigation.isInReach(screen.currentComponentId)) return;
      const {showQrScannerModal} = await import('../../components/camera/showQrScannerModal');
      await showQrScannerModal(answer);
      // Wait before the next scanner may open, so that the customer can leave a page that asks again and again.
      await new Promise(resolve => setTimeout(resolve, PAUSE));
    }),
  );
  if (hasFailed)
    return (
      <View style={styles.middle}>
        <ErrorMessage message={i18n('general.sectionUnavailable')} onTrayAgainPress={onTryAgain} />
      </View>
    );
  return (
    <View style={styles.fill}>
      <WebPage
        source={uri}
        title={title}
        onLoaded={() => setLoaded(true)}
        onFailed={() => setFailed(true)}
        onMessage={onWebViewMessage}
      />
      {!isLoaded && (
        <View style={styles.loader}>
          <Loader loading width={60} height={40} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: {flex: 1},
  middle: {flex: 1, justifyContent: 'center'},
  loader: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
});
