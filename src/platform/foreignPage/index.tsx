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
      // Addresses that aren't on this list would go to the system's browser; this way the next line refuses them.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({url}) => url === 'about:blank'}
      javaScriptEnabled={false}
      onLoadEnd={onDrawn}
      style={[styles.fill, {backgroundColor}]}
    />
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
