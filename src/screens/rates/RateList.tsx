import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {PageList} from '../../components/lists/PageList';
import type {Pages} from '../../core/Pages';
import {i18n} from '../../i18n/i18n';
import type {DepositRate} from '../../server/services/deposits';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {getCurrencyName} from '../../util/amounts';
import {textWithBank} from '../../util/textWithBank';

const RateRow = ({depositTypeName, rate, currency, depositType}: DepositRate) => (
  <View accessible style={styles.row}>
    <CustomText number fontWeight="bold" style={styles.name}>
      {depositTypeName}
    </CustomText>
    <View style={styles.line}>
      <Icon icon={Icons.percent} size={12} color={CustomerColors.primary} />
      <CustomText number style={styles.text}>
        {`${i18n('depositRate.rate')}: ${rate} ${i18n('depositRate.percent')}`}
      </CustomText>
    </View>
    <View style={[styles.line, styles.ends]}>
      <CustomText style={styles.quiet}>
        {`${i18n('depositRate.currency')}: ${getCurrencyName(currency)}`}
      </CustomText>
      <CustomText number style={styles.quiet}>{`${i18n('depositRate.code')}: ${depositType}`}</CustomText>
    </View>
  </View>
);

const renderRate = (rate: DepositRate) => <RateRow {...rate} />;

export const RateList = ({pages}: {pages: Pages<DepositRate>}) => (
  <ScreenView
    subTitle={textWithBank('depositRate.subTitle')}
    subTitleIcon={Icons.percent}
    hasMargin={false}
    paddingHorizontal={0}
  >
    <PageList pages={pages} renderRow={renderRate} emptyText={i18n('depositRate.emptyMessage')} />
  </ScreenView>
);

const styles = StyleSheet.create({
  row: {
    paddingVertical: Spacing.cards,
    paddingHorizontal: Spacing.edge,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightDivider,
  },
  line: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight},
  ends: {flexWrap: 'wrap', justifyContent: 'space-between'},
  name: {...Typography.choice, color: Colors.textDark},
  text: {...Typography.row, color: Colors.textDark},
  quiet: {...Typography.row, color: Colors.textDark2},
});
