import type {Box} from './layout/layOut';
import type {Point} from './layout/yoga';

/** What a scroll view moves. On an iPhone, the sign that a list is being renewed comes before it. */
export const contentOf = ({children}: Box): Box | undefined => children.at(-1);

/** Where a scroll view begins. From right to left, that is at the right end of what is too wide. */
export const beginOf = (box: Box): Point => {
  const {x = 0} = contentOf(box) ?? {};
  return x < -1 ? {x: -x, y: 0} : ((box.view.props.contentOffset as Point | undefined) ?? {x: 0, y: 0});
};

/** What the phone tells of a scroll view at a place, or as far towards it as the content reaches. */
export const scrolledTo = (box: Box, {x, y}: Point) => {
  const {width, height} = box;
  const content = contentOf(box);
  const contentSize = {width: content?.width ?? width, height: content?.height ?? height};
  const within = (place: number, end: number) => Math.min(Math.max(0, end), Math.max(0, place));
  return {
    contentOffset: {x: within(x, contentSize.width - width), y: within(y, contentSize.height - height)},
    contentSize,
    layoutMeasurement: {width, height},
    contentInset: {top: 0, left: 0, bottom: 0, right: 0},
    zoomScale: 1,
    velocity: {x: 0, y: 0},
  };
};
