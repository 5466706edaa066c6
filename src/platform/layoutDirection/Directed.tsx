import {createContext, useContext, useMemo, type ReactNode} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {directionProps} from './';

interface Props {
  rtl: boolean;
  /** Kept by the caller where the content is large: another one draws all of it anew. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const Content = createContext<ReactNode>(null);
const Slot = () => useContext(Content);

/**
 * What is inside runs from right to left, or doesn't. Whenever the browser's view with a direction is drawn, every
 * view inside it is drawn anew; so it is drawn once, and its content reaches it by another way.
 */
export const Directed = ({rtl, style, children}: Props) => {
  const view = useMemo(() => {
    const {style: direction, ...directed} = directionProps(rtl);
    return (
      <View {...directed} style={[style, direction]}>
        <Slot />
      </View>
    );
  }, [rtl, style]);
  return <Content value={children}>{view}</Content>;
};
