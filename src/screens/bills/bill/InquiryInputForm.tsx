/*
 * Draws the panel where the customer types the two numbers of a bill, with buttons for sending
 * them, picking a named bill and reading a barcode. It holds no state: the texts live in the form
 * that the caller passes, each input is tied to it through `form.field`, and the main button hands
 * over to `form.send`. The other presses go straight to the caller's callbacks.
 */
import {StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {Icon} from '../../../components/basics/Icon';
import {Touchable} from '../../../components/basics/Touchable';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import type {Form, FormField} from '../../../core/Form';
import {i18n} from '../../../i18n/i18n';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';

/**
 * Both stay text while they are typed, so zeros at the front aren't lost before someone converts
 * them.
 */
export interface TypedBill {
  billId: string;
  payId: string;
}

interface InquiryInputFormProps {
  form: Form<TypedBill, TypedBill>;
  /** The bank is being asked about the typed bill. */
  isAsking: boolean;
  onFavoriteBillsClick: () => void;
  onInquiryInformationByBarcode: () => void;
  /** Absent while there is nothing else to look at. */
  onHide?: () => void;
}

/**
 * The fixed props come after the spread, so the field's own props can't override them. The limit
 * of 13 equals the width that `readBarcode` expects of each half of a code.
 */
const NumberField = (
  props: FormField & {placeholder: string; buttons?: CustomTextInput['props']['buttons']},
) => <CustomTextInput {...props} keyboardType="number-pad" returnKeyType="done" maxLength={13} />;

/** The two numbers of a bill, typed by the customer. */
export const InquiryInputForm = ({
  form,
  isAsking,
  onFavoriteBillsClick,
  onInquiryInformationByBarcode,
  onHide,
}: InquiryInputFormProps) => (
  <View style={styles.panel}>
    {onHide && (
      <Touchable accessibilityLabel={i18n('general.close')} style={styles.hide} onPress={onHide}>
        <Icon icon={Icons.upSmall} size={22} color={CustomerColors.primary} />
      </Touchable>
    )}
    <NumberField
      {...form.field('billId')}
      placeholder={i18n('billPaymentScreen.billId')}
      buttons={[
        {
          icon: Icons.addNew,
          accessibilityLabel: i18n('bill.favorites.favoriteListTitle'),
          onPress: onFavoriteBillsClick,
        },
      ]}
    />
    <NumberField {...form.field('payId')} placeholder={i18n('billPaymentScreen.payId')} />
    <ActionButtons
      leadsOn
      title={i18n('billPaymentScreen.get')}
      isWorking={isAsking}
      onPress={form.send}
      other={{
        title: i18n('billPaymentScreen.barcode'),
        iconSource: Icons.barcode,
        onPress: onInquiryInformationByBarcode,
      }}
    />
  </View>
);

/**
 * The negative top margin of `hide` cancels the padding of the panel, so the button starts at the
 * panel's upper edge.
 */
const styles = StyleSheet.create({
  panel: {
    padding: Spacing.edge,
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightDivider,
  },
  hide: {alignItems: 'center', justifyContent: 'center', height: 44, marginTop: -Spacing.edge},
});
