/*
 * Draws a bar with two buttons of equal width, one for a new bill and one for the camera. It holds
 * no state: a press goes straight to the parent's handler, which decides what panel opens.
 */
import {StyleSheet, View} from 'react-native';
import {CustomButton} from '../../../components/basics/CustomButton';
import {CustomButtonStyles as looks} from '../../../components/basics/CustomButtonStyles';
import {i18n} from '../../../i18n/i18n';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';

interface ExpandedInquiryInputFormProps {
  /**
   * In BillPayment this empties the form before opening it; the handler for the barcode leaves the
   * typed numbers alone.
   */
  onNewBill: () => void;
  onInquiryInformationByBarcode: () => void;
}

/** Stands in the form's place while the customer looks at the list. */
export const ExpandedInquiryInputForm = ({
  onNewBill,
  onInquiryInformationByBarcode,
}: ExpandedInquiryInputFormProps) => (
  <View style={styles.bar}>
    <View style={styles.share}>
      <CustomButton
        title={i18n('billPaymentScreen.addNewBill')}
        iconSource={Icons.addNew}
        iconSize={20}
        backgroundStyles={[looks.primary, looks.fullWidth, looks.small]}
        onPress={onNewBill}
      />
    </View>
    <View style={styles.share}>
      <CustomButton
        secondary
        title={i18n('billPaymentScreen.barcode')}
        iconSource={Icons.barcode}
        iconSize={20}
        backgroundStyles={[looks.fullWidth, looks.small]}
        onPress={onInquiryInformationByBarcode}
      />
    </View>
  </View>
);

/**
 * With flex 1 on both shares, each gets half of what the gap and the edges leave, however long its
 * title is.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: Spacing.cards,
    paddingTop: Spacing.tight,
    paddingBottom: Spacing.cards,
    paddingHorizontal: Spacing.edge,
    backgroundColor: Colors.white,
  },
  share: {flex: 1},
});
