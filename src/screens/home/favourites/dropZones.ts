import {Constants} from '../../../theme/Constants';
import {BAR_HEIGHT, CIRCLE_SIZE, FAVOURITE_WIDTH, GRID_MARGIN, TOP_ROW_HEIGHT} from './sizes';

/** Whether an entry of the lower grid touches the favourites: they stay at the upper edge once the page scrolls. */
export const isOnFavourites = (entryTop: number, scrolledBy: number): boolean => {
  const barTop = Math.max(TOP_ROW_HEIGHT - scrolledBy, 0);
  const top = TOP_ROW_HEIGHT + BAR_HEIGHT + GRID_MARGIN + entryTop - scrolledBy;
  return top < barTop + BAR_HEIGHT && top + CIRCLE_SIZE > barTop;
};

/** Whether a favourite has been lifted out of the bar to the middle of the upper edge. */
export const isOnRemoveTarget = (x: number, y: number): boolean =>
  y < -35 && Math.abs(x + FAVOURITE_WIDTH / 2 - Constants.screenWidth / 2) < 60;
