import {useRef} from 'react';
import {Platform, StyleSheet} from 'react-native';
import {WebView} from 'react-native-webview';
import {answerScript, originOf} from './answerScript';
import type {PageSource, WebPageComponent} from './types';

export type {PageSource} from './types';

/** Android names the form's type by itself, and takes no headers with a form. */
const FORM_HEADERS =
  Platform.OS === 'ios' ? {headers: {'Content-Type': 'application/x-www-form-urlencoded'}} : undefined;

const requestOf = ({uri, form}: PageSource) =>
  form === undefined ? {uri} : {uri, method: 'POST', body: form, ...FORM_HEADERS};

export const WebPage: WebPageComponent = ({source, title, onLoaded, onFailed, onMessage}) => {
  const view = useRef<WebView<object>>(null);
  const hasLoaded = useRef(false);
  /** Only messages from this origin are accepted: the one at which the first page arrives, wherever it was led. */
  const home = useRef<string>(undefined);
  return (
    <WebView
      ref={view}
      accessibilityLabel={title}
      source={requestOf(source)}
      // Keep nothing for the next customer who logs in on this phone. On Android, WebPages.kt deletes what remains.
      // There it would delete the cookies of all pages whenever another one opens.
      incognito={Platform.OS === 'ios'}
      saveFormDataDisabled
      cacheEnabled={false}
      // For iPhones. On Android, WebPages.kt refuses the camera.
      mediaCapturePermissionGrantType="deny"
      // Let every address through to the next line, which decides. Others would open in other apps.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({url}) => /^(https?|about):/i.test(url)}
      // Open links with a window of their own in this view: otherwise the line above isn't asked about them.
      setSupportMultipleWindows={false}
      onLoadStart={({nativeEvent}) => {
        if (!hasLoaded.current) home.current = originOf(nativeEvent.url);
      }}
      onLoad={() => {
        hasLoaded.current = true;
        onLoaded();
      }}
      onError={onFailed}
      // A link to a missing page, later on, doesn't close the others.
      onHttpError={() => {
        if (!hasLoaded.current) onFailed();
      }}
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
