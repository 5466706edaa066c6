import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {resolveMenuName} from '../../../core/menus/menuTarget';
import type {AlertOptions} from '../../../core/overlays/alertOptions';
import {i18n} from '../../../i18n/i18n';
import type {FavoriteLayoutItem} from '../../../server/services/favourites';
import {Colors} from '../../../theme/Colors';
import {Typography} from '../../../theme/Typography';
import {replacePlaceholders} from '../../../util/placeholders';
import {FavouriteCircle} from './FavouriteCircle';

const Removal = ({item}: {item: FavoriteLayoutItem}) => {
  const name = resolveMenuName(item.title);
  return (
    <View style={styles.removal}>
      <FavouriteCircle icon={item.icon} color={item.color} />
      <CustomText style={styles.name}>{name}</CustomText>
      <CustomText style={styles.question}>
        {replacePlaceholders(i18n('favorite.removeFromFavoriteMessage'), name)}
      </CustomText>
    </View>
  );
};

export const removalQuestion = (
  item: FavoriteLayoutItem,
  {onYes, onNo}: {onYes: () => void; onNo: () => void},
): AlertOptions => ({
  customView: () => <Removal item={item} />,
  buttons: [
    {text: i18n('general.yes'), style: 'danger', onPress: onYes},
    {text: i18n('general.no'), onPress: onNo},
  ],
});

const styles = StyleSheet.create({
  removal: {alignItems: 'center'},
  name: {...Typography.row, marginTop: 10, color: Colors.textDark2},
  question: {...Typography.text, marginTop: 15, textAlign: 'center', color: Colors.textDark},
});
