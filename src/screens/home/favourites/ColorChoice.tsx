import {StyleSheet, View} from 'react-native';
import {Touchable} from '../../../components/basics/Touchable';
import {Colors} from '../../../theme/Colors';
import {PALETTE, type PaletteName} from './palette';

interface ColorChoiceProps {
  chosen: PaletteName;
  onChoose: (name: PaletteName) => void;
}

/** The palette in two rows. */
export const ColorChoice = ({chosen, onChoose}: ColorChoiceProps) => (
  <View role="radiogroup" style={styles.palette}>
    {PALETTE.map(({name, color}) => (
      <Touchable
        key={name}
        accessibilityRole="radio"
        accessibilityLabel={name}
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

const styles = StyleSheet.create({
  palette: {flexDirection: 'row', flexWrap: 'wrap', width: 200},
  place: {width: 40, height: 44, alignItems: 'center', justifyContent: 'center'},
  dot: {width: 30, height: 30, borderWidth: 5, borderRadius: 15},
});
