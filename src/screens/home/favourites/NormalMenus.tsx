/*
 * Shows the remaining entries as a grid of fixed cells and passes presses and drag events to the
 * caller, which decides what a drop means.
 */
import {DragSortableView, type DragSortableViewProps} from '../../../components/lists/DragSortableView';
import {keyOfEntry} from '../../../core/menus/menuTarget';
import type {MenuItem} from '../../../server/services/configuration';
import {NormalMenuItem} from './NormalMenuItem';
import {ENTRY_HEIGHT, ENTRY_WIDTH} from './sizes';

/**
 * `sortable` lets the caller switch dragging off. Unlike the favourites bar this takes no
 * onDataChange, since a drag here leaves the order as it is.
 */
interface NormalMenusProps extends Pick<
  DragSortableViewProps<MenuItem>,
  'sortable' | 'onDragStart' | 'onDragging' | 'onDragEnd' | 'itemActions'
> {
  items: MenuItem[];
  kartablUnreadCount: number;
  onItemPress: (item: MenuItem) => void;
}

/** The entries that aren't favourites. They can be dragged out of their grid, but keep their order. */
export const NormalMenus = ({items, kartablUnreadCount, onItemPress, ...drag}: NormalMenusProps) => (
  <DragSortableView
    {...drag}
    dataSource={items}
    renderItem={item => <NormalMenuItem item={item} kartablUnreadCount={kartablUnreadCount} />}
    keyExtractor={keyOfEntry}
    childrenWidth={ENTRY_WIDTH}
    childrenHeight={ENTRY_HEIGHT}
    isDragFreely
    isDragItem={false}
    minOpacity={1}
    maxScale={1.2}
    scaleDuration={250}
    onClickItem={(_, item) => onItemPress(item)}
  />
);
