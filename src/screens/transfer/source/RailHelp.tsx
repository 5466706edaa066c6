import {StyleSheet, View} from 'react-native';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {Touchable} from '../../../components/basics/Touchable';
import {showModal} from '../../../core/overlays/show';
import {Permissions} from '../../../domain/permissions/Permissions';
import {PermissionUtils} from '../../../domain/permissions/PermissionUtils';
import {i18n} from '../../../i18n/i18n';
import {GlobalStore} from '../../../store/GlobalStore';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {replacePlaceholders} from '../../../util/placeholders';

/** A way without an upper limit is closed and left out. */
const rails = () =>
  [
    {
      name: 'pol' as const,
      icon: Icons.ach,
      bound: PermissionUtils.userHasPermissions([Permissions.POL_TRANSFER]) && GlobalStore.get('POL_MAX'),
    },
    {name: 'ach' as const, icon: Icons.ach, bound: GlobalStore.get('ACH_MAX')},
    {name: 'rtgs' as const, icon: Icons.rtgs, bound: GlobalStore.get('RTGS_MIN')},
  ].filter(({bound}) => typeof bound === 'number');

const Rails = () =>
  rails().map(({name, icon, bound}) => (
    <View key={name} style={styles.rail}>
      <Icon icon={icon} size={15} color={Colors.receipt.dateIcon} />
      <View style={styles.texts}>
        <CustomText fontWeight="bold" style={Typography.text}>
          {`${i18n(`transfer.help.depositToIban.${name}.title`)}: `}
        </CustomText>
        <CustomText style={Typography.text}>
          {replacePlaceholders(
            i18n(`transfer.help.depositToIban.${name}.description`),
            formatAmountWithCurrency(Number(bound)),
          )}
        </CustomText>
      </View>
    </View>
  ));

const showRails = () =>
  showModal({
    title: i18n('transfer.transfersInfo.title'),
    innerView: () => <Rails />,
    buttons: sheet => <ActionButtons title={i18n('general.close')} onPress={() => sheet.close()} />,
  });

/** Opens an explanation of the ways to another bank. */
export const RailHelp = () => (
  <Touchable accessibilityLabel={i18n('transfer.transfersInfo.title')} hitSlop={10} onPress={showRails}>
    <Icon icon={Icons.infoBorder} size={20} color={CustomerColors.primary} />
  </Touchable>
);

const styles = StyleSheet.create({
  rail: {flexDirection: 'row', gap: Spacing.cards, marginBottom: Spacing.edge},
  texts: {flex: 1},
});
