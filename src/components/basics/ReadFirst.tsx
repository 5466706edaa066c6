import {createContext, use, type ReactNode} from 'react';
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {Coverable, OnceSeen} from '../../platform/reach';

/** True while the customer reads that the outcome of an action is unknown. */
export const UnreadContext = createContext(false);

export interface ReadFirstProps {
  /** What the buttons do. Whenever it changes, they are others, and have to be seen anew. */
  step?: string;
  /**
   * The buttons only lead on, or do nothing that couldn't be undone: they rest for half a second. Leave it out where a
   * press pays, orders, signs, blocks, accepts or changes access.
   */
  leadsOn?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The buttons. */
  children: ReactNode;
}

/**
 * Holds buttons. They take no press before the customer could see them, nor while
 * `UnreadContext` is true: the message is read first.
 */
export const ReadFirst = ({step, leadsOn, style, children}: ReadFirstProps) => {
  const isUnread = use(UnreadContext);
  return (
    <OnceSeen step={step} leadsOn={leadsOn}>
      {/* Forget the focus: afterwards a screen reader must stay at the message, not return to the buttons. */}
      <Coverable covered={isUnread} forgetsFocus style={[style, isUnread && styles.faded]}>
        {children}
      </Coverable>
    </OnceSeen>
  );
};

const styles = StyleSheet.create({faded: {opacity: 0.4}});
