import {useRef} from 'react';
import {StyleSheet} from 'react-native';
import {WebView} from 'react-native-webview';
import {answerScript, originOf} from './answerScript';
import type {WebPageComponent} from './types';

export type {PageSource} from './types';

export const WebPage: WebPageComponent = ({source, title, onLoaded, onFailed, onMessage}) => {
  const view = useRef<WebView<object>>(null);
  /** Only messages from this origin are accepted: that of the first page loaded, which may come from a redirect. */
  const home = useRef('html' in source ? originOf(source.baseUrl) : undefined);
  return (
    <WebView
      ref={view}
      accessibilityLabel={title}
      source={source}
      // Keep nothing for the next customer who logs in on this phone. On Android, WebPages.kt deletes what remains.
      incognito
      cacheEnabled={false}
      // For iPhones. On Android, WebPages.kt refuses the camera.
      mediaCapturePermissionGrantType="deny"
      // Let every address through to the next line, which decides. Others would open in other apps.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({url}) => /^(https?|about):/i.test(url)}
      // Open links with a window of their own in this view: otherwise the line above isn't asked about them.
      setSupportMultipleWindows={false}
      onLoadStart={({nativeEvent}) => (home.current ??= originOf(nativeEvent.url))}
      onLoad={onLoaded}
      onError={onFailed}
      // The system has ended the page's process, for example for lack of memory. The view stays blank.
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
