/*
 * Shows an info icon that opens a modal with an entry for each rail: its icon, its title and a
 * text with its limit. The rails come from limitedRails, less 'pol' if the customer lacks the
 * permission for it. Nothing is read before the modal draws its content.
 */
import {StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {Touchable} from '../../../components/basics/Touchable';
import {showModal} from '../../../core/overlays/show';
import {Permissions} from '../../../domain/permissions/Permissions';
import {PermissionUtils} from '../../../domain/permissions/PermissionUtils';
import {limitedRails} from '../../../domain/transfers/rails';
import {i18n} from '../../../i18n/i18n';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {railLimit} from '../railLimit';

/**
 * The keys are the rail names that limitedRails gives. A further name would need an icon here and
 * texts under 'transfer.help.depositToIban'.
 */
const ICONS = {pol: Icons.ach, ach: Icons.ach, rtgs: Icons.rtgs};

/** ACH and RTGS are explained to everybody, the instant way only to those who may use it. */
const explained = () => {
  // Read at each call, so a modal opened later follows the permissions of that moment.
  const mayUseInstant = PermissionUtils.userHasPermissions([Permissions.POL_TRANSFER]);
  return limitedRails().filter(({name}) => name !== 'pol' || mayUseInstant);
};

/**
 * The rail's name is the list key and also part of the text key, so it must be unique in the list.
 */
const Rails = () =>
  explained().map(rail => (
    <View key={rail.name} style={styles.rail}>
      <Icon icon={ICONS[rail.name]} size={15} color={Colors.receipt.dateIcon} />
      <View style={styles.texts}>
        <CustomText fontWeight="bold" style={Typography.text}>
          {`${i18n(`transfer.help.depositToIban.${rail.name}.title`)}: `}
        </CustomText>
        <CustomText style={Typography.text}>{railLimit(rail)}</CustomText>
      </View>
    </View>
  ));

const showRails = () =>
  showModal({
    title: i18n('transfer.transfersInfo.title'),
    innerView: () => <Rails />,
    buttons: sheet => <ActionButtons leadsOn title={i18n('general.close')} onPress={() => sheet.close()} />,
  });

/** Opens an explanation of the ways to another bank. */
export const RailHelp = () => (
  <Touchable accessibilityLabel={i18n('transfer.transfersInfo.title')} hitSlop={10} onPress={showRails}>
    <Icon icon={Icons.infoBorder} size={20} color={CustomerColors.primary} />
  </Touchable>
);

/**
 * With flex: 1 the texts take the width beside the icon and wrap there, instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  rail: {flexDirection: 'row', gap: Spacing.cards, marginBottom: Spacing.edge},
  texts: {flex: 1},
});
