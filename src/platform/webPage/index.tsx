import {useRef} from 'react';
import {StyleSheet} from 'react-native';
import {WebView} from 'react-native-webview';
import {answerScript, originOf} from './answerScript';
import type {WebPageComponent} from './types';

export type {PageSource} from './types';

export const WebPage: WebPageComponent = ({source, title, onLoaded, onFailed, onMessage}) => {
  const view = useRef<WebView<object>>(null);
  /** Only what comes from here is heard. The server of the first address may have passed the request on to another. */
  const home = useRef('html' in source ? originOf(source.baseUrl) : undefined);
  return (
    <WebView
      ref={view}
      accessibilityLabel={title}
      source={source}
      // Nothing stays for the next customer who logs in on this phone. On Android, WebPages.kt sees to what this leaves.
      incognito
      cacheEnabled={false}
      // For an iPhone; on Android, WebPages.kt refuses it.
      mediaCapturePermissionGrantType="deny"
      // Addresses that aren't on this list would open other apps; this way the next line refuses them.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({url}) => /^(https?|about):/i.test(url)}
      // Nor does that line hear of a link that wants a window of its own, unless it opens in this one.
      setSupportMultipleWindows={false}
      onLoadStart={({nativeEvent}) => (home.current ??= originOf(nativeEvent.url))}
      onLoad={onLoaded}
      onError={onFailed}
      // What is left of a page that was too much for the phone is blank and can't be used any more.
      onRenderProcessGone={onFailed}
      onContentProcessDidTerminate={onFailed}
      onMessage={({nativeEvent}) => {
        const origin = originOf(nativeEvent.url);
        if (origin && origin === home.current)
          onMessage(text => view.current?.injectJavaScript(answerScript(origin, text)));
      }}
      style={styles.fill}
    />
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
