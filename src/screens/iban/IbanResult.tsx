import {StyleSheet, View} from 'react-native';
import {CustomButton} from '../../components/basics/CustomButton';
import {CustomButtonStyles as looks} from '../../components/basics/CustomButtonStyles';
import {ReadFirst} from '../../components/basics/ReadFirst';
import {i18n} from '../../i18n/i18n';
import {Spacing} from '../../theme/Spacing';
import {AccessibilityLabels} from '../../util/AccessibilityLabels';
import {IbanLine} from './IbanLine';
import {resolveStarImage} from './resolveStarImage';
import type {DepositIban} from './savedIbans';

interface IbanResultProps {
  iban: DepositIban;
  isSaved: boolean;
  /** Saves the IBAN, or removes it again. Absent if it was saved before. */
  onSave?: () => unknown;
  onBack: () => void;
}

/** What the bank has answered, and whether it is kept. */
export const IbanResult = ({iban, isSaved, onSave, onBack}: IbanResultProps) => {
  const {icon, color, size} = resolveStarImage(isSaved);
  return (
    <View
      accessibilityLabel={AccessibilityLabels.IBAN_INFO_FORM}
      // A screen reader passes it over, and reads what it holds.
      importantForAccessibility="no"
      style={styles.panel}
    >
      <IbanLine iban={iban} />
      <ReadFirst step={String(isSaved)} leadsOn style={styles.buttons}>
        {onSave && (
          <View style={styles.share}>
            <CustomButton
              secondary
              title={i18n('general.save')}
              accessibilityLabel={AccessibilityLabels.SAVE_BUTTON}
              iconSource={icon}
              iconColor={color}
              iconSize={size}
              backgroundStyles={looks.fullWidth}
              onPress={onSave}
            />
          </View>
        )}
        <View style={styles.share}>
          <CustomButton
            secondary
            title={i18n('general.back')}
            accessibilityLabel={AccessibilityLabels.BACK_BUTTON}
            backgroundStyles={looks.fullWidth}
            onPress={onBack}
          />
        </View>
      </ReadFirst>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: {flexGrow: 1, justifyContent: 'space-between'},
  buttons: {flexDirection: 'row', gap: Spacing.cards, marginTop: Spacing.groups},
  share: {flex: 1},
});
