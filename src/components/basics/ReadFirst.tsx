import {createContext, use, type ReactNode} from 'react';
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {Coverable} from '../../platform/reach';

/** True while the customer reads that the outcome of an action is unknown. */
export const UnreadContext = createContext(false);

interface ReadFirstProps {
  style?: StyleProp<ViewStyle>;
  /** The buttons. */
  children: ReactNode;
}

/**
 * Disables its buttons while `UnreadContext` is true, so that the customer reads the message before they press again.
 */
export const ReadFirst = ({style, children}: ReadFirstProps) => {
  const isUnread = use(UnreadContext);
  return (
    // Forget the focus: afterwards a screen reader must stay at the message, not return to the buttons.
    <Coverable covered={isUnread} forgetsFocus style={[style, isUnread && styles.faded]}>
      {children}
    </Coverable>
  );
};

const styles = StyleSheet.create({faded: {opacity: 0.4}});
