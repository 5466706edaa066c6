import type {ReactNode} from 'react';
import {KeyboardAvoidingView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

/**
 * Keeps its content above the keyboard, because neither iOS nor Android 15 makes the window smaller for it. The
 * keyboard may cover the bottom safe area, which every screen leaves free.
 */
export const AboveKeyboard = ({children}: {children: ReactNode}) => {
  const {bottom} = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.fill}>
      {/* The layers inside are positioned absolutely and ignore a padding, so they need a view of their own. */}
      <View style={styles.fill}>{children}</View>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
