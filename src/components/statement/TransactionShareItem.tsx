import {Image, StyleSheet, View} from 'react-native';
import {amountOf, kindOf} from '../../domain/statements/entries';
import {i18n} from '../../i18n/i18n';
import type {StatementEntry} from '../../server/services/statements';
import {Colors} from '../../theme/Colors';
import {CustomerImages} from '../../theme/CustomerImages';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {Formats} from '../../util/dateFormats';
import {CustomText} from '../basics/CustomText';
import {DateAndTime} from '../basics/DateAndTime';
import {DirectionIcon} from './TransactionAmount';

interface TransactionShareItemProps {
  entry: StatementEntry;
  /** The account's number as written into shared texts. */
  source: string;
}

/** One entry of a statement, as drawn for the shared picture. */
export const TransactionShareItem = ({entry, source}: TransactionShareItemProps) => (
  <View>
    <View style={styles.head}>
      <View style={styles.beside}>
        <CustomText fontWeight="bold" style={Typography.title}>
          {i18n('share.shareFromTransactions')}
        </CustomText>
        <CustomText number style={Typography.row}>
          {source}
        </CustomText>
      </View>
      <Image source={CustomerImages.logoSmall} style={styles.logo} />
    </View>
    <DateAndTime date={entry.date} format={Formats.simpleDate3} style={styles.centred} />
    <View style={[styles.centred, styles.kind]}>
      <DirectionIcon entry={entry} />
      <CustomText fontWeight="bold" style={[Typography.choice, styles.beside]}>
        {kindOf(entry)}
      </CustomText>
    </View>
    <CustomText style={styles.text}>{entry.transactionDescription}</CustomText>
    <View style={styles.band}>
      <CustomText number fontWeight="bold" style={styles.amount}>
        {amountOf(entry)}
      </CustomText>
    </View>
    <View style={styles.description}>
      <CustomText style={[styles.text, styles.last]}>{entry.description}</CustomText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.edge,
    borderBottomWidth: 1,
    borderColor: Colors.divider,
  },
  beside: {flexShrink: 1},
  logo: {width: 70, height: 70, resizeMode: 'contain'},
  centred: {justifyContent: 'center', marginTop: Spacing.edge},
  kind: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight},
  text: {...Typography.text, marginBottom: Spacing.edge, textAlign: 'center'},
  band: {padding: Spacing.cards, backgroundColor: Colors.receipt.amountBackground},
  amount: {...Typography.title, color: Colors.white, textAlign: 'center'},
  description: {padding: Spacing.edge, backgroundColor: Colors.gray},
  last: {marginBottom: 0},
});
