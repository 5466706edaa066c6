import {Image, StyleSheet, View} from 'react-native';
import {Colors} from '../../theme/Colors';
import {LARGEST_CARD_NUMBER} from '../../theme/forText';
import {listRow} from '../../theme/listRow';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Touchable} from '../basics/Touchable';
import {describeAccount, numberOf} from './describeAccount';
import {isCard, type Account, type AccountSlider, type SearchPlaces} from './SearchUtils';

/** Moves the slider to this account, if the slider has it. */
export const snapTo = (slider: AccountSlider | null | undefined, account: Account): void => {
  const entry = slider?.getSliderData().findIndex(other => numberOf(other) === numberOf(account)) ?? -1;
  if (slider && entry >= 0) slider.snapToItem(slider.resolveTrueIndex(entry));
};

/** A row of the search overlay: a press shows the account in its slider. */
export const AccountRow = ({account, places}: {account: Account; places: SearchPlaces}) => {
  const {logo, number, names} = describeAccount(account);
  const choose = () => {
    snapTo(isCard(account) ? places.cardSlider() : places.depositSlider(), account);
    places.container()?.hideSearchView();
  };
  return (
    <Touchable style={styles.row} onPress={choose}>
      <Image source={logo} style={styles.logo} resizeMode="contain" />
      <View style={styles.texts}>
        <CustomText fontWeight="bold" maxFontSizeMultiplier={LARGEST_CARD_NUMBER} style={styles.text}>
          {number}
        </CustomText>
        {names !== '' && <CustomText style={[styles.text, styles.names]}>{names}</CustomText>}
      </View>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  row: listRow,
  logo: {width: 30, height: 30},
  texts: {flex: 1, minWidth: 0},
  text: Typography.row,
  names: {color: Colors.textDark2},
});
