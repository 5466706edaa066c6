import {createContext, useContext, useMemo, type ReactNode} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {directionProps} from './';

interface Props {
  rtl: boolean;
  /** Pass the same object on each render if the content is large: a new object renders all of it again. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const Content = createContext<ReactNode>(null);
const Slot = () => useContext(Content);

/**
 * Sets the layout direction of its content. In the browser, each render of a view with `dir` renders every view inside
 * it again. So that view is memoized, and its content comes in through a context.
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
