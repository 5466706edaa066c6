/*
 * Draws a tappable dot for each palette colour and reports the name of the one pressed. The choice
 * isn't kept here: `chosen` comes from the caller, which has to pass the new name back before the
 * ring moves.
 */
import {StyleSheet, View} from 'react-native';
import {Touchable} from '../../../components/basics/Touchable';
import {i18n} from '../../../i18n/i18n';
import {Colors} from '../../../theme/Colors';
import {localizeNumbers} from '../../../util/digits';
import {PALETTE, type PaletteName} from './palette';

interface ColorChoiceProps {
  chosen: PaletteName;
  onChoose: (name: PaletteName) => void;
}

/** The palette in two rows. */
export const ColorChoice = ({chosen, onChoose}: ColorChoiceProps) => (
  <View role="radiogroup" aria-label={i18n('favorite.selectColor')} style={styles.palette}>
    {PALETTE.map(({name, color}, index) => (
      <Touchable
        key={name}
        accessibilityRole="radio"
        accessibilityLabel={localizeNumbers(index + 1)}
        aria-checked={name === chosen}
        style={styles.place}
        onPress={() => onChoose(name)}
      >
        <View
          style={[
            styles.dot,
            {backgroundColor: color, borderColor: name === chosen ? Colors.lightGray : color},
          ]}
        />
      </Touchable>
    ))}
  </View>
);

/**
 * Five places of 40 fill the width of 200, so a row wraps after five colours. Each dot has a
 * border of 5, in its own colour until it is chosen, so choosing one changes no size.
 */
const styles = StyleSheet.create({
  palette: {flexDirection: 'row', flexWrap: 'wrap', width: 200},
  place: {width: 40, height: 44, alignItems: 'center', justifyContent: 'center'},
  dot: {width: 30, height: 30, borderWidth: 5, borderRadius: 15},
});
