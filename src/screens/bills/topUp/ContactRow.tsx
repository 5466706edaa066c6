/*
 * Draws one phone number as a row to touch, with picture, name and digits. When operators are
 * given, the number is brought to its SIM form and matched against them, and the match supplies
 * both the colour of the starting edge and the title in the last line. A number without a match is
 * drawn in the colour of failure but can still be touched.
 */
import {Image, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {Touchable} from '../../../components/basics/Touchable';
import {i18n} from '../../../i18n/i18n';
import type {TopUpOperator} from '../../../server/services/topUp';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {localizeNumbers} from '../../../util/digits';
import {lookOf} from './operatorLook';
import {recognise, toSimNumber} from './phoneNumbers';
import type {PhoneRow} from './phoneRows';

/**
 * An empty operators list counts as given: the edge and the operator's line are drawn for it, too.
 */
interface ContactRowProps {
  row: PhoneRow;
  /** Each number is named by its operator when they are known. */
  operators?: readonly TopUpOperator[];
  onPress: (row: PhoneRow) => void;
}

/**
 * A missing operator is an expected case and gets an error text, so the customer sees which
 * numbers can't be charged before choosing one.
 */
const Operator = ({operator}: {operator?: TopUpOperator}) => (
  <CustomText style={[styles.text, !operator && {color: Colors.failedTextColor}]}>
    {operator?.title ?? i18n('exceptions.operatorError')}
  </CustomText>
);

export const ContactRow = ({row, operators, onPress}: ContactRowProps) => {
  // The two forms of the number have different uses: phoneNumber is matched with an operator,
  // digits is what is shown.
  const {name, phoneNumber, digits, thumbnail} = row;
  // Without operators this searches an empty list, and neither the edge nor the operator's line is
  // drawn from the result.
  const {operator} = recognise(toSimNumber(phoneNumber), operators ?? []);
  const color = operator ? lookOf(operator.operator).color : Colors.failedTextColor;
  return (
    <Touchable
      style={[styles.row, operators && [styles.kind, {borderStartColor: color}]]}
      onPress={() => onPress(row)}
    >
      {thumbnail ? (
        <Image source={{uri: thumbnail}} style={styles.picture} />
      ) : (
        <Icon icon={Icons.userCircle} size={50} color={Colors.lightGray} />
      )}
      <View style={styles.texts}>
        {name !== '' && (
          <CustomText fontWeight="bold" numberOfLines={1} style={styles.text}>
            {name}
          </CustomText>
        )}
        <CustomText number style={styles.text}>
          {localizeNumbers(digits)}
        </CustomText>
        {operators && <Operator operator={operator} />}
      </View>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.edge,
    minHeight: 68,
    paddingVertical: Spacing.tight,
    paddingHorizontal: Spacing.edge,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightDivider,
  },
  kind: {borderStartWidth: 4},
  picture: {width: 50, height: 50, borderRadius: 25},
  texts: {flex: 1, minWidth: 0},
  text: {...Typography.row, color: Colors.textDark},
});
