/*
 * Draws one row of the destination list: a strip in the bank's colour, the logo, the names and the
 * number, with a badge if the destination has a kind to tell. The looks are worked out from the
 * item alone, and a press hands that same item back.
 */
import {memo} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {bankLook, describeDestination} from '../../../components/accounts/describeAccount';
import {Badge} from '../../../components/basics/Badge';
import {CustomText} from '../../../components/basics/CustomText';
import {Touchable} from '../../../components/basics/Touchable';
import type {TransferDestinationItem} from '../../../domain/contacts/sortedDestinations';
import {Colors} from '../../../theme/Colors';
import {listRow} from '../../../theme/listRow';
import {Spacing} from '../../../theme/Spacing';
import {LARGEST_CARD_NUMBER} from '../../../theme/forText';
import {Typography} from '../../../theme/Typography';

interface DestinationRowProps {
  item: TransferDestinationItem;
  /**
   * Gets the item as an argument, so that one function can serve all rows. With a new function for
   * each row memo could never skip a drawing.
   */
  onPress: (item: TransferDestinationItem) => unknown;
}

/** An account of the customer or of a contact. A press chooses it. */
export const DestinationRow = memo(({item, onPress}: DestinationRowProps) => {
  const {logo, number, names, kind} = describeDestination(item);
  return (
    <Touchable style={styles.row} onPress={() => onPress(item)}>
      <View style={[styles.strip, {backgroundColor: bankLook(item.value, item.type)?.color}]} />
      <Image source={logo} style={styles.logo} />
      <View style={styles.texts}>
        <CustomText fontWeight="bold" style={styles.text}>
          {names}
        </CustomText>
        <View style={styles.numberLine}>
          <CustomText maxFontSizeMultiplier={LARGEST_CARD_NUMBER} style={[styles.text, styles.number]}>
            {number}
          </CustomText>
          {kind && <Badge {...kind} fontSize={11} />}
        </View>
      </View>
    </Touchable>
  );
});
// memo wraps an arrow function without a name, so React's tools need to be told one.
DestinationRow.displayName = 'DestinationRow';

/**
 * paddingStart must follow the spread to override listRow, so that the strip touches the edge. A
 * badge that doesn't fit beside the number wraps below it.
 */
const styles = StyleSheet.create({
  row: {
    ...listRow,
    paddingStart: 0,
    backgroundColor: Colors.white,
  },
  strip: {alignSelf: 'stretch', width: 8},
  logo: {width: 30, height: 30, resizeMode: 'contain'},
  texts: {flex: 1, minWidth: 0, paddingVertical: Spacing.tight},
  text: Typography.row,
  numberLine: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between'},
  number: {maxWidth: '100%', color: Colors.textDark2},
});
