import {createContext, use, type ReactNode} from 'react';
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {Coverable} from '../../platform/reach';

/** Something may have been done here, and the customer has only begun to read so. */
export const UnreadContext = createContext(false);

interface ReadFirstProps {
  style?: StyleProp<ViewStyle>;
  /** The buttons. */
  children: ReactNode;
}

/** Buttons that are out of reach, and look so, until the customer could read that it may have been done already. */
export const ReadFirst = ({style, children}: ReadFirstProps) => {
  const isUnread = use(UnreadContext);
  return (
    // Who can't see the screen is where it is told, and isn't called back from there.
    <Coverable covered={isUnread} forgetsFocus style={[style, isUnread && styles.faded]}>
      {children}
    </Coverable>
  );
};

const styles = StyleSheet.create({faded: {opacity: 0.4}});
