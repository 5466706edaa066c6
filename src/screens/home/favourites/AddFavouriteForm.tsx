import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomButton} from '../../../components/basics/CustomButton';
import {CustomButtonStyles as looks} from '../../../components/basics/CustomButtonStyles';
import {CustomText} from '../../../components/basics/CustomText';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {resolveMenuName} from '../../../core/menus/menuTarget';
import {i18n} from '../../../i18n/i18n';
import type {MenuItem} from '../../../server/services/configuration';
import type {FavoriteLayoutItem} from '../../../server/services/favourites';
import type {ShowNotice} from '../../../store/CurrentScreen';
import {Colors} from '../../../theme/Colors';
import {Typography} from '../../../theme/Typography';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {ColorChoice} from './ColorChoice';
import {FavouriteCircle} from './FavouriteCircle';
import {rename, toFavourite} from './newFavourite';
import {PALETTE, type PaletteName} from './palette';

interface AddFavouriteFormProps {
  entry: MenuItem;
  showError: ShowNotice;
  onConfirm: (favourite: FavoriteLayoutItem) => void;
}

/** What a new favourite is called, and its colour. */
export const AddFavouriteForm = ({entry, showError, onConfirm}: AddFavouriteFormProps) => {
  const [title, setTitle] = useState(entry.title);
  const [color, setColor] = useState<PaletteName>(PALETTE[0].name);
  const name = resolveMenuName(title);
  const confirm = () => {
    if (name) onConfirm(toFavourite(entry, title, color));
    else showError(i18n('general.error'), i18n('favorite.errorFavoriteTitle'));
  };
  return (
    <>
      <View style={styles.form}>
        <FavouriteCircle icon={entry.icon} color={color} />
        <CustomText numberOfLines={2} style={styles.name}>
          {name}
        </CustomText>
        <CustomTextInput
          value={name}
          maxLength={20}
          placeholder={i18n('favorite.title')}
          backgroundStyles={styles.field}
          onChangeText={text => setTitle(rename(title, text))}
        />
        <View style={styles.colors}>
          <CustomText style={styles.caption}>{i18n('favorite.selectColor')}</CustomText>
          <ColorChoice chosen={color} onChoose={setColor} />
        </View>
      </View>
      <CustomButton
        title={i18n('general.confirm')}
        accessibilityLabel={AccessibilityLabels.MAIN_BUTTON}
        backgroundStyles={[looks.primary, looks.small, looks.fullWidth, styles.button]}
        onPress={confirm}
      />
    </>
  );
};

const styles = StyleSheet.create({
  form: {alignItems: 'center', padding: 20},
  name: {
    ...Typography.text,
    minHeight: 22,
    marginTop: 10,
    textAlign: 'center',
    color: Colors.textDark,
  },
  field: {width: '100%', marginTop: 15},
  colors: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    marginTop: 20,
  },
  caption: {...Typography.text, color: Colors.textDark},
  button: {borderRadius: 0},
});
