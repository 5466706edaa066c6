import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Touchable} from '../../components/basics/Touchable';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {BaseScreen} from '../../core/BaseScreen';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.ChequeManagementMenu': undefined;
  }
}

interface EntryProps {
  icon: string;
  title: string;
  description: string;
  onPress: () => unknown;
}

const Entry = ({icon, title, description, onPress}: EntryProps) => (
  <Touchable style={styles.entry} onPress={onPress}>
    <Icon icon={icon} size={25} color={CustomerColors.menuIconColor} />
    <View style={styles.texts}>
      <CustomText fontWeight="bold" style={styles.title}>
        {title}
      </CustomText>
      <CustomText style={styles.description}>{description}</CustomText>
    </View>
  </Touchable>
);

/** The ways to the customer's cheques. */
export class ChequeManagementMenu extends BaseScreen {
  override render() {
    const [ownTitle, transferredTitle] = [i18n('cheque.chequeAndSheets'), i18n('cheque.transferredCheques')];
    return (
      <ScreenView hasMargin={false} paddingHorizontal={0}>
        <Entry
          icon={Icons.cheque.chequeBook}
          title={ownTitle}
          description={i18n('cheque.descriptionInfo')}
          onPress={() => this.navigateTo('kolva-mobileApp.ChequeManagementScreen', {title: ownTitle})}
        />
        <Entry
          icon={Icons.cheque.chequeSheet}
          title={transferredTitle}
          description={i18n('cheque.receivedChequeInfo')}
          onPress={() =>
            this.navigateTo('kolva-mobileApp.ChequeManagementScreen', {
              title: transferredTitle,
              passProps: {forTransferred: true},
            })
          }
        />
      </ScreenView>
    );
  }
}

const styles = StyleSheet.create({
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.edge,
    minHeight: 68,
    paddingHorizontal: Spacing.edge,
    paddingVertical: Spacing.cards,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightDivider,
  },
  texts: {flex: 1},
  title: {...Typography.row, color: Colors.textDark},
  description: {...Typography.caption, color: Colors.textDark2},
});
