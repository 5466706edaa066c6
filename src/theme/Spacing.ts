import {Colors} from './Colors';
import {Constants} from './Constants';

/** Containers that many screens share. */
export const Spacing = {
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
