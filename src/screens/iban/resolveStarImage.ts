import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';

/** Filled for what is saved. */
export const resolveStarImage = (isFilled: boolean) =>
  isFilled
    ? {icon: Icons.calculateIban.favourite, color: Colors.favourite, size: 15}
    : {icon: Icons.calculateIban.unfavourite, color: Colors.textSemiDark, size: 15};
