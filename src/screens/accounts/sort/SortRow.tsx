import {Image, StyleSheet, View} from 'react-native';
import {describeAccount} from '../../../components/accounts/describeAccount';
import {isCard, type Account} from '../../../components/accounts/SearchUtils';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {Badge} from '../../../components/accounts/slider/Badge';
import {textOfCode} from '../../../i18n/i18n';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {forText} from '../../../theme/forText';
import {Icons} from '../../../theme/Icons';
import {Typography} from '../../../theme/Typography';

export const sortRowHeight = () => forText(100);

const Kind = ({account}: {account: Account}) => {
  const [text, color] = isCard(account)
    ? [textOfCode('cardType', account.type, ''), account.type && Colors.cardType[account.type]]
    : [textOfCode('depositGroupTypes', account.groupType, ''), account.color];
  return text !== '' && <Badge text={text} color={color || Colors.textDark2} fontSize={11} />;
};

/** An account that can be dragged to another place. */
export const SortRow = ({account}: {account: Account}) => {
  const {logo, number, names} = describeAccount(account);
  return (
    <View style={[styles.row, {height: sortRowHeight()}]}>
      <View style={styles.handle}>
        <Icon icon={Icons.menu} size={20} color={Colors.textDark2} />
      </View>
      <View style={styles.texts}>
        <CustomText fontWeight="bold" style={styles.text}>
          {number}
        </CustomText>
        <CustomText numberOfLines={1} style={[styles.text, styles.names]}>
          {names}
        </CustomText>
        <Kind account={account} />
      </View>
      <Image source={logo} style={styles.logo} resizeMode="contain" />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: Constants.screenWidth,
    borderBottomWidth: 1,
    borderColor: Colors.lightDivider,
    backgroundColor: Colors.white,
  },
  handle: {width: 50, alignItems: 'center'},
  texts: {flex: 1, minWidth: 0, alignItems: 'flex-start'},
  text: Typography.row,
  names: {color: Colors.textDark2},
  logo: {width: 35, height: 35, marginHorizontal: 15},
});
