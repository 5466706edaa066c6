import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Loader} from '../../components/basics/Loader';
import {pressOnce} from '../../core/pressOnce';
import {Navigation} from '../../platform/navigation';
import {WebPage, type PageSource} from '../../platform/webPage';
import type {CurrentScreen} from '../../store/CurrentScreen';

interface WebViewComponentProps {
  screen: CurrentScreen;
  uri: PageSource;
  title: string;
}

/** The page of another company. Whatever it tells the app means that it wants a QR code read. */
export const WebViewComponent = ({screen, uri, title}: WebViewComponentProps) => {
  const [isLoaded, setLoaded] = useState(false);
  const [onWebViewMessage] = useState(() =>
    pressOnce(async (answer: (text: string) => void) => {
      // A page that the customer doesn't see has nothing to ask.
      if (!Navigation.isInReach(screen.currentComponentId)) return;
      const {showQrScannerModal} = await import('./showQrScannerModal');
      await showQrScannerModal(answer);
    }),
  );
  return (
    <View style={styles.fill}>
      <WebPage source={uri} title={title} onLoaded={() => setLoaded(true)} onMessage={onWebViewMessage} />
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
  loader: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
});
