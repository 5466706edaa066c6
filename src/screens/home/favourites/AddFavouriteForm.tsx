/*
 * Lets the customer name a menu entry and pick a colour before it becomes a favourite. The form
 * holds the title and colour, and the preview, the text input and the colour choice all draw from
 * these values, so each change shows at once. On confirmation, toFavourite combines them with the
 * entry, and the result goes to onConfirm.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {missingFault} from '../../../components/forms/fieldFaults';
import {FormSheet} from '../../../components/forms/FormScreen';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {useForm} from '../../../core/Form';
import {resolveMenuName} from '../../../core/menus/menuTarget';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {i18n} from '../../../i18n/i18n';
import type {MenuItem} from '../../../server/services/configuration';
import type {FavoriteLayoutItem} from '../../../server/services/favourites';
import {Colors} from '../../../theme/Colors';
import {Typography} from '../../../theme/Typography';
import {AccessibilityLabels} from '../../../util/AccessibilityLabels';
import {ColorChoice} from './ColorChoice';
import {FavouriteCircle} from './FavouriteCircle';
import {rename, toFavourite} from './newFavourite';
import {PALETTE, type PaletteName} from './palette';

interface AddFavouriteFormProps {
  entry: MenuItem;
  sheet: OpenModal;
  /**
   * Whatever this returns is handed back to the form as the result of its done step.
   */
  onConfirm: (favourite: FavoriteLayoutItem) => unknown;
}

/** What a new favourite is called, and its colour. */
export const AddFavouriteForm = ({entry, sheet, onConfirm}: AddFavouriteFormProps) => {
  // Starts with the entry's own title and the first colour of the palette, so the customer can
  // confirm without changing anything.
  const form = useForm<Pick<MenuItem, 'title'> & {color: PaletteName}>({
    first: {title: entry.title, color: PALETTE[0].name},
    // Checks the name as it is displayed, not the title as it is held. Trimming makes a name of
    // nothing but spaces count as missing.
    check: ({title}) => ({
      title: missingFault(resolveMenuName(title).trim(), 'favorite.errorFavoriteTitle'),
    }),
    done: ({title, color}) => onConfirm(toFavourite(entry, title, color)),
    sheet,
  });
  // The held title and the displayed name are kept apart: resolveMenuName gives the text to show,
  // and rename works typed text back into the title. Storing the typed text directly would bypass
  // that step.
  const {title, color} = form.state.values;
  const name = resolveMenuName(title);
  return (
    <FormSheet leadsOn form={form} buttonLabel={AccessibilityLabels.MAIN_BUTTON}>
      <View style={styles.preview}>
        <FavouriteCircle icon={entry.icon} color={color} />
        <CustomText numberOfLines={2} style={styles.name}>
          {name}
        </CustomText>
      </View>
      <CustomTextInput
        {...form.marks('title')}
        value={name}
        maxLength={20}
        placeholder={i18n('favorite.title')}
        onChangeText={text => form.set('title', rename(title, text))}
      />
      <View style={styles.colors}>
        <CustomText style={styles.caption}>{i18n('favorite.selectColor')}</CustomText>
        <ColorChoice chosen={color} onChoose={chosen => form.set('color', chosen)} />
      </View>
    </FormSheet>
  );
};

/**
 * The minimum height of the name keeps the fields below from jumping up when the customer clears
 * the input. The colours may wrap below their caption when the row is too narrow.
 */
const styles = StyleSheet.create({
  preview: {alignItems: 'center'},
  name: {
    ...Typography.text,
    minHeight: 22,
    marginTop: 10,
    textAlign: 'center',
    color: Colors.textDark,
  },
  colors: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 20,
  },
  caption: {...Typography.text, color: Colors.textDark},
});
