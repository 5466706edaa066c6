import {Colors} from './Colors';
import {Constants} from './Constants';
import {Spacing} from './Spacing';

/** A row to look at or to choose from: a picture, a bold first line and a quiet second one, above a hairline. */
export const listRow = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: Spacing.edge,
  minHeight: Constants.rowHeight,
  paddingHorizontal: Spacing.edge,
  paddingVertical: Spacing.cards,
  borderBottomWidth: 1,
  borderBottomColor: Colors.lightDivider,
} as const;
