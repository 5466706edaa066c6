import {Colors} from './Colors';
import {Constants} from './Constants';

/** The five distances between things, and containers that many screens share. */
export const Spacing = {
  /** Between things that belong together, such as an icon and its label. */
  tight: 5,
  cards: 10,
  /** From the edge of a screen or a sheet to its texts, fields and buttons. */
  edge: 15,
  groups: 20,
  /** Around something that stands alone. */
  wide: 30,

  container: {
    flex: 1,
    flexDirection: 'column',
    padding: Constants.viewPadding,
    backgroundColor: Colors.white,
    borderTopColor: Colors.gray,
  },
  containerNoPadding: {
    flex: 1,
    flexDirection: 'column',
    backgroundColor: Colors.grayBackGround,
    borderTopColor: Colors.gray,
  },
  containerWithTopEndRadius: {
    flex: 1,
    paddingHorizontal: Constants.viewPadding,
    overflow: 'hidden',
    backgroundColor: Colors.white,
    borderTopEndRadius: 30,
  },
} as const;
