/*
 * Draws one saved transfer as a card to press: its title and, on the line below, the amount, the
 * shortened name of the recipient and a logo if there is one. It keeps no state and loads nothing.
 */
import {Image, StyleSheet, View} from 'react-native';
import {Badge} from '../../../components/basics/Badge';
import {CustomText} from '../../../components/basics/CustomText';
import {Touchable} from '../../../components/basics/Touchable';
import type {FavouriteTransferItem} from '../../../domain/transfers/favourites';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {hasLargeText} from '../../../theme/forText';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {summarizeText} from '../../../util/texts';
import {logoOf} from '../logoOf';

/**
 * Shorter than in the details, because here the name shares its line with the amount and the logo.
 */
const LONGEST_NAME = 25;

interface FavouriteCardProps {
  favourite: FavouriteTransferItem;
  /**
   * Gets the transfer itself, so that a list can pass one and the same handler to all its cards.
   */
  onPress: (favourite: FavouriteTransferItem) => void;
}

export const FavouriteCard = ({favourite, onPress}: FavouriteCardProps) => {
  const {title, amount, currency, destination, destinationType, destinationName} = favourite;
  const logo = logoOf(destination, destinationType);
  return (
    <Touchable style={styles.card} onPress={() => onPress(favourite)}>
      <CustomText fontWeight="bold" style={Typography.text}>
        {title}
      </CustomText>
      <View style={styles.line}>
        <Badge color={CustomerColors.primary} text={formatAmountWithCurrency(amount, currency)} />
        <CustomText style={styles.name}>{summarizeText(destinationName, LONGEST_NAME)}</CustomText>
        {logo !== undefined && <Image source={logo} style={styles.logo} />}
      </View>
    </Touchable>
  );
};

/**
 * The name's basis depends on the size of the text. With 0 it claims no width of its own and grows
 * into what the badge and the logo leave, so all three stay on one line. In a line that may wrap,
 * 0 would never make the name move down, so with large text it starts from its natural width.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: Spacing.cards,
    marginHorizontal: Spacing.edge,
    padding: Spacing.edge,
    borderRadius: 4,
    backgroundColor: Colors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)',
  },
  line: {
    flexDirection: 'row',
    flexWrap: hasLargeText ? 'wrap' : 'nowrap',
    alignItems: 'center',
    columnGap: Spacing.cards,
    marginTop: Spacing.tight,
  },
  name: {
    ...Typography.row,
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: hasLargeText ? 'auto' : 0,
    color: Colors.textDark2,
  },
  logo: {width: 24, height: 24, resizeMode: 'contain'},
});
