/*
 * Draws one row of round icon buttons, of which one is marked as chosen. It keeps no state: the
 * parent passes the chosen kind in, a press reports the new one through the callback, and the mark
 * moves only when the parent renders again with it.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Touchable} from '../../components/basics/Touchable';
import {i18n} from '../../i18n/i18n';
import type {ContactInfoType} from '../../server/services/contacts';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Typography} from '../../theme/Typography';

/**
 * The order here is the order on the screen. `as const` keeps each kind a literal type, so that
 * the text key built from it stays an exact key and not just a string.
 */
const KINDS = [
  {kind: 'CARD', icon: Icons.cards},
  {kind: 'DEPOSIT', icon: Icons.homeButtons.deposit},
  {kind: 'IBAN', icon: Icons.iBan},
  {kind: 'LOAN', icon: Icons.homeButtons.loan},
] as const;

interface KindChoiceProps {
  chosen: ContactInfoType;
  onChoose: (kind: ContactInfoType) => void;
}

/** Whether it is a card, a deposit, an IBAN or a loan. */
export const KindChoice = ({chosen, onChoose}: KindChoiceProps) => (
  <View role="radiogroup" style={styles.row}>
    {KINDS.map(({kind, icon}) => {
      const isChosen = kind === chosen;
      return (
        <Touchable
          key={kind}
          accessibilityRole="radio"
          aria-checked={isChosen}
          style={styles.choice}
          onPress={() => onChoose(kind)}
        >
          <View style={[styles.circle, isChosen && styles.chosen]}>
            <Icon icon={icon} size={22} color={isChosen ? Colors.white : CustomerColors.primary} />
          </View>
          <CustomText style={Typography.row}>{i18n(`contact.contactInfoType.${kind}`)}</CustomText>
        </Touchable>
      );
    })}
  </View>
);

/**
 * `chosen` must come after `circle` in the style array, since its background replaces the white
 * one, on which a white icon could not be seen.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-around'},
  choice: {alignItems: 'center', minWidth: 60},
  circle: {
    width: 45,
    height: 45,
    borderRadius: 22.5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  chosen: {backgroundColor: CustomerColors.switchAndRadioButtonColor},
});
