import {StyleSheet} from 'react-native';
import {WebView} from 'react-native-webview';
import {lockedDocument} from './lockedDocument';
import type {ForeignPageComponent} from './types';
import {useFontFace} from './useFontFace';

export const ForeignPage: ForeignPageComponent = ({title, font, backgroundColor, onDrawn, markup, css}) => {
  const fontFace = useFontFace(font);
  if (fontFace === undefined) return null;
  return (
    <WebView
      accessibilityLabel={title}
      source={{html: lockedDocument({markup, css: fontFace + css})}}
      // Let every address through to the next line, which refuses it. Others would open in the phone's browser.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({url}) => url === 'about:blank'}
      javaScriptEnabled={false}
      onLoadEnd={onDrawn}
      style={[styles.fill, {backgroundColor}]}
    />
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
