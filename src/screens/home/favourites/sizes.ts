import {Constants} from '../../../theme/Constants';
import {forText} from '../../../theme/forText';
import {MAX_FAVOURITES} from './favouriteList';

const clamp = (value: number, lowest: number, highest: number) => Math.min(Math.max(value, lowest), highest);

export const TOP_ROW_HEIGHT = 100;
/** The height of a favourite's name. */
export const NAME_HEIGHT = forText(30);
export const BAR_HEIGHT = 90 + NAME_HEIGHT;
export const FAVOURITE_WIDTH = Constants.screenWidth / MAX_FAVOURITES;
export const CIRCLE_SIZE = clamp(FAVOURITE_WIDTH * 0.8, 60, 65);
export const ENTRY_WIDTH = Constants.screenWidth / 3;
/** The largest text scale at which long words in an entry's name aren't broken. */
export const LARGEST_ENTRY_NAME = 1.2;
export const ENTRY_HEIGHT = 80 + forText(50, LARGEST_ENTRY_NAME);
/** Between the favourites and the other entries. */
export const GRID_MARGIN = 20;
