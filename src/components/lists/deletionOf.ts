import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import type {SwipeAction} from './SwipeRow';

/** What stands behind a row that can be taken out of its list. */
export const deletionOf = (
  name: string | number,
  onPress: () => unknown,
  icon: string = Icons.recycleBin,
): SwipeAction => ({icon, color: Colors.delete, label: `${i18n('contact.delete')} ${name}`, onPress});
