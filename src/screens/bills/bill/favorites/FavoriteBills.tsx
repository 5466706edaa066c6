/*
 * Lists the bills that the customer has named on this device, and lets them choose or delete one.
 * The list is read once, on mounting, into `favorites`; after that a deletion replaces it with the
 * list that `removeFavoriteBill` resolves to. Choosing changes nothing here: the bill id goes to
 * the parent through `onChoose`.
 */
import {useEffect, useState} from 'react';
import {Image, ScrollView, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../../components/basics/CustomText';
import {ErrorMessage} from '../../../../components/basics/ErrorMessage';
import {Settling} from '../../../../components/basics/Settling';
import {Touchable} from '../../../../components/basics/Touchable';
import {ScreenView} from '../../../../components/frame/screenView/ScreenView';
import {deletionOf} from '../../../../components/lists/deletionOf';
import {SwipeRow} from '../../../../components/lists/SwipeRow';
import {carryOut} from '../../../../core/carryOut';
import {i18n} from '../../../../i18n/i18n';
import {Colors} from '../../../../theme/Colors';
import {Constants} from '../../../../theme/Constants';
import {Images} from '../../../../theme/Images';
import {listRow} from '../../../../theme/listRow';
import {Typography} from '../../../../theme/Typography';
import {backdropOf, lookOfBill} from '../billTypes';
import {loadFavoriteBills, removeFavoriteBill, type FavoriteBillItem} from './favoriteBills';

/**
 * The edge of the row takes the colour of the bill's kind. The place of the picture keeps its
 * width of 40 even for a kind that has none, so the texts of the rows stay in line.
 */
const FavoriteBill = ({item, onPress}: {item: FavoriteBillItem; onPress: () => void}) => {
  const {color, picture} = lookOfBill(item.type);
  return (
    <Touchable style={[styles.row, {borderStartColor: color}]} onPress={onPress}>
      <View style={styles.picturePlace}>
        {picture !== undefined && <Image source={picture} style={styles.picture} />}
      </View>
      <View style={styles.texts}>
        <CustomText fontWeight="bold" style={styles.title}>
          {item.title}
        </CustomText>
        <CustomText number style={styles.billId}>
          {`${i18n('bill.favorites.billIdTitle')}: ${item.billId}`}
        </CustomText>
      </View>
    </Touchable>
  );
};

/** The bills that the customer has named: a press chooses one, a swipe deletes it. */
export const FavoriteBills = ({onChoose}: {onChoose: (billId: string) => void}) => {
  // Undefined until the read has ended, which isn't the same as an empty list: `favorites?.length
  // === 0` is false for undefined, so the message about an empty list doesn't flash up while
  // loading.
  const [favorites, setFavorites] = useState<readonly FavoriteBillItem[]>();
  useEffect(() => {
    // A failed read counts as an empty list. Without this the screen would stay blank, since
    // `favorites` would remain undefined.
    loadFavoriteBills().then(setFavorites, () => setFavorites([]));
  }, []);
  // Only the first row gets `hints`. The bill id can serve as the key because `addFavoriteBill`
  // adds no id that is there already. When the last bill is deleted, the length goes from 1 to 0
  // and the message takes the place of the list.
  return (
    <ScreenView hasMargin={false} paddingHorizontal={0} contentBackgroundColor={Colors.grayBackGround}>
      {favorites?.length === 0 ? (
        <ErrorMessage
          image={Images.emptyLists.billFavouriteListEmpty}
          message={i18n('bill.favorites.noBillExist')}
          style={styles.empty}
        />
      ) : (
        <ScrollView>
          <Settling step={favorites?.length ?? 0}>
            {favorites?.map((item, index) => (
              <SwipeRow
                key={item.billId}
                hints={index === 0}
                actionWidth={75}
                backdrop={backdropOf(item.type)}
                actions={[
                  deletionOf(item.title, () =>
                    carryOut(() => removeFavoriteBill(item.billId), {done: setFavorites}),
                  ),
                ]}
              >
                <FavoriteBill item={item} onPress={() => onChoose(item.billId)} />
              </SwipeRow>
            ))}
          </Settling>
        </ScrollView>
      )}
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  empty: {flex: 1},
  row: {
    ...listRow,
    borderStartWidth: Constants.billBorderStartWidth,
    backgroundColor: Colors.white,
  },
  picturePlace: {width: 40},
  picture: {width: 40, height: 40, resizeMode: 'contain'},
  texts: {flex: 1},
  title: {...Typography.choice, color: Colors.textDark},
  billId: {...Typography.row, color: Colors.textDark2},
});
