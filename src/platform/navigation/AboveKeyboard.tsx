import type {ReactNode} from 'react';
import {KeyboardAvoidingView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

/**
 * Ends where the keyboard begins, for neither iOS nor Android 15 makes the window smaller for it. The lower safe area,
 * which every screen leaves free, may lie behind the keyboard.
 */
export const AboveKeyboard = ({children}: {children: ReactNode}) => {
  const {bottom} = useSafeAreaInsets();
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.fill}>
      {/* The layers inside take no notice of a padding. */}
      <View style={styles.fill}>{children}</View>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
