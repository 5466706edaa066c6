import type {ScrollView, ScrollViewProps, ViewStyle} from 'react-native';

/** A horizontal list that always comes to rest on one of its items. */
export interface SnapScrolling {
  /** For the list, whose items are so wide. */
  listProps(itemWidth: number): ScrollViewProps;
  /** For each item. */
  itemStyle: ViewStyle;
  /** A swipe with the mouse leads to the next item, as one with a finger does. The result ends that. */
  followMouse(list: ScrollView | null, itemWidth: number): () => void;
}
