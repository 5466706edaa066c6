import type {ScrollView, ScrollViewProps, ViewStyle} from 'react-native';

/** A list that always comes to rest on one of its items. */
export interface SnapScrolling {
  /** For a horizontal list, whose items are so wide. */
  listProps(itemWidth: number): ScrollViewProps;
  /** For each item. */
  itemStyle: ViewStyle;
  /** For a wheel, which turns past many rows at once; they are so high. */
  wheelProps(rowHeight: number): ScrollViewProps;
  wheelRowStyle: ViewStyle;
  /** A swipe with the mouse leads to the next item, as one with a finger does. The result ends that. */
  followMouse(list: ScrollView | null, itemWidth: number): () => void;
}
