/*
 * Draws the row above the destinations: a title that names their kind, a search button and, if the
 * caller passes a handler for it, a sort button. It keeps no state, and both buttons hand their
 * presses straight to the caller. The title is a general text with the text of the kind put into
 * its placeholder; that text is trimmed first, so that spaces around it don't end up inside the
 * title.
 */
import {StyleSheet, View} from 'react-native';
import {Icon} from '../../../components/basics/Icon';
import {SectionTitle} from '../../../components/basics/SectionTitle';
import {Touchable} from '../../../components/basics/Touchable';
import type {DestinationKind} from '../../../domain/transfers/types';
import {i18n} from '../../../i18n/i18n';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {replacePlaceholders} from '../../../util/placeholders';
import {KIND_TEXTS} from '../kindTexts';

interface ListTitleProps {
  kind: DestinationKind;
  onSearchPress: () => unknown;
  /** Absent if the list is incomplete: only the order of a complete list can be stored. */
  onSortPress?: () => unknown;
}

/** The title above a list of destinations. It stays in view while the list scrolls. */
export const ListTitle = ({kind, onSearchPress, onSortPress}: ListTitleProps) => (
  <View style={styles.row}>
    <SectionTitle
      style={styles.title}
      titleIcon={Icons.contactBook}
      title={replacePlaceholders(i18n('transfer.listDestinationTypes'), i18n(KIND_TEXTS[kind]).trim())}
    />
    <Touchable accessibilityLabel={i18n('general.search')} style={styles.button} onPress={onSearchPress}>
      <Icon icon={Icons.generalMedium.search} size={20} color={Colors.textDark2} />
    </Touchable>
    {onSortPress && (
      <Touchable accessibilityLabel={i18n('general.sort')} style={styles.button} onPress={onSortPress}>
        <Icon icon={Icons.generalMedium.sort} size={20} color={Colors.textDark2} />
      </Touchable>
    )}
  </View>
);

/**
 * The title takes all the width that the buttons leave. Each button is a square of the touch
 * height, so it can be hit well outside its icon of 20. The white background hides rows that
 * scroll beneath the title.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: Colors.lightDivider,
    backgroundColor: Colors.white,
  },
  title: {flex: 1, paddingStart: Spacing.edge},
  button: {
    width: Constants.touchHeight,
    height: Constants.touchHeight,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
