import {StyleSheet, View} from 'react-native';
import {copyNumber} from '../../components/accounts/copyNumber';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Touchable} from '../../components/basics/Touchable';
import {i18n} from '../../i18n/i18n';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {localizeNumbers} from '../../util/digits';
import type {DepositIban} from './savedIbans';

interface IbanLineProps {
  iban: DepositIban;
  title?: string;
  /** The label by which tests find the copy button. */
  copyLabel?: string;
}

/** An IBAN that can be copied, and the deposit that it belongs to. */
export const IbanLine = ({iban: {ibanNumber, depositNumber}, title, copyLabel}: IbanLineProps) => (
  <View style={styles.line}>
    <View style={styles.texts}>
      {title && (
        <CustomText number fontWeight="bold" style={styles.title}>
          {title}
        </CustomText>
      )}
      <CustomText fontWeight="bold" style={styles.iban}>
        {Constants.LTR_CHAR + localizeNumbers(ibanNumber)}
      </CustomText>
      <CustomText style={styles.deposit}>
        {`${i18n('calculateIban.depositNumber')}: ${Constants.LTR_CHAR}${localizeNumbers(depositNumber)}`}
      </CustomText>
    </View>
    <Touchable
      accessibilityLabel={copyLabel ?? i18n('general.copy')}
      accessibilityHint={copyLabel && i18n('general.copy')}
      style={styles.copy}
      onPress={() => copyNumber(ibanNumber, 'iban')}
    >
      <Icon icon={Icons.generalMedium.copy} size={20} color={Colors.textDark2} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  line: {flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.tight},
  texts: {flex: 1, minWidth: 0},
  title: {...Typography.choice, color: Colors.textDark},
  iban: {...Typography.choice, color: Colors.textDark},
  deposit: {...Typography.row, color: Colors.textDark2},
  copy: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginEnd: -12},
});
