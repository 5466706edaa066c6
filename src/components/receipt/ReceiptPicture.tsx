import {Image, StyleSheet, View} from 'react-native';
import {CustomerImages} from '../../theme/CustomerImages';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Outcome} from './Outcome';
import type {DrawnReceipt} from './receipt';
import {ReceiptFacts} from './ReceiptFacts';

/** The receipt as drawn for the shared picture. */
export const ReceiptPicture = ({receipt}: {receipt: DrawnReceipt}) => (
  <View>
    <View style={styles.head}>
      <CustomText fontWeight="bold" style={styles.title}>
        {receipt.title}
      </CustomText>
      <Image source={CustomerImages.logoSmall} style={styles.logo} />
    </View>
    <Outcome {...receipt} />
    <ReceiptFacts receipt={receipt} place="picture" />
  </View>
);

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.edge,
  },
  title: {...Typography.title, flexShrink: 1},
  logo: {width: 70, height: 70, resizeMode: 'contain'},
});
