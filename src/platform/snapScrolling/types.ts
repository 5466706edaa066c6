import type {ScrollView, ScrollViewProps, ViewStyle} from 'react-native';

/** A list that always comes to rest on one of its items. */
export interface SnapScrolling {
  /** For a horizontal list with so many items of this width. */
  listProps(itemWidth: number, items: number): ScrollViewProps;
  /** For each item. */
  itemStyle: ViewStyle;
  /** For a wheel with so many rows of this height. It may turn past many rows at once. */
  wheelProps(rowHeight: number, rows: number): ScrollViewProps;
  wheelRowStyle: ViewStyle;
  /** Makes a swipe with the mouse scroll to the next item, as a finger does. Call the result to stop that. */
  followMouse(list: ScrollView | null, itemWidth: number): () => void;
}
