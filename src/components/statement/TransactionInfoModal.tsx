import {StyleSheet, View} from 'react-native';
import {showModal} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import type {StatementEntry} from '../../server/services/statements';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomButton} from '../basics/CustomButton';
import {CustomButtonStyles as looks} from '../basics/CustomButtonStyles';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';

const Fact = ({icon, label, value}: {icon: string; label: string; value?: string}) =>
  value ? (
    <View style={styles.fact}>
      <Icon icon={icon} size={20} color={Colors.textDark2} />
      <CustomText number style={styles.text}>{`${label}: ${value}`}</CustomText>
    </View>
  ) : null;

/** Shows the texts of an entry that don't fit into its row. */
export const showTransactionInfo = ({description, payId, note}: StatementEntry): void =>
  showModal({
    title: i18n('accountInfoScreen.transactionDescriptions'),
    maxHeight: 0.3 * Constants.screenHeight,
    innerView: () => (
      <>
        <CustomText style={Typography.text}>{description}</CustomText>
        <Fact icon={Icons.payId} label={i18n('billPaymentScreen.payId')} value={payId} />
        <Fact icon={Icons.note} label={i18n('general.note')} value={note} />
      </>
    ),
    buttons: sheet => (
      <CustomButton
        title={i18n('general.close')}
        backgroundStyles={[looks.primary, looks.fullWidth]}
        onPress={() => sheet.close()}
      />
    ),
  });

const styles = StyleSheet.create({
  fact: {flexDirection: 'row', gap: Spacing.cards, marginTop: Spacing.cards},
  text: {...Typography.text, flex: 1},
});
