/*
 * Lets the customer pick one transfer reason and hands it on. A press on a row only marks it; the
 * button of `SheetPage`, disabled until a row is marked, passes the marked reason to `onContinue`.
 * The choice lives in this component alone, so it is gone once the step is unmounted.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {i18n} from '../../i18n/i18n';
import type {TransferReason} from '../../server/services/transferInformation';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';
import {SheetPage} from './SheetPage';

interface ReasonStepProps {
  /**
   * Rows are compared by identity, so two reasons with the same description stay apart. The caller
   * must pass the same objects on each render, or the tick disappears from the chosen row. With an
   * empty list the button stays disabled.
   */
  reasons: readonly TransferReason[];
  sheet: OpenModal;
  /**
   * Without it `SheetPage` draws no back button and doesn't move the focus to the title.
   */
  onBack?: () => void;
  onContinue: (reason: TransferReason) => void;
}

/** What the money is for, in one of the bank's words. */
export const ReasonStep = ({reasons, sheet, onBack, onContinue}: ReasonStepProps) => {
  // Nothing is preselected. A pick can be changed but not undone: pressing the marked row sets the
  // same reason again.
  const [chosen, setChosen] = useState<TransferReason>();
  return (
    <SheetPage
      modalRef={sheet}
      title={i18n('transfer.reason')}
      headerBackgroundColor={Colors.grayBackGround}
      onBack={onBack}
      button={{
        title: i18n('general.continue'),
        leadsOn: true,
        disable: !chosen,
        // The check also narrows the type, as `onContinue` takes no undefined.
        onPress: () => chosen && onContinue(chosen),
      }}
    >
      <View style={styles.heading}>
        <Icon icon={Icons.wallet} size={25} color={CustomerColors.primary} />
        <CustomText style={styles.help}>{i18n('transfer.selectTransferReason')}</CustomText>
      </View>
      {reasons.map((reason, index) => (
        <Touchable
          key={index}
          accessibilityRole="radio"
          aria-checked={reason === chosen}
          style={styles.row}
          onPress={() => setChosen(reason)}
        >
          <CustomText fontWeight={reason === chosen ? 'bold' : undefined} style={styles.text}>
            {reason.description}
          </CustomText>
          {reason === chosen && <Icon icon={Icons.tick} size={20} color={Colors.succeedTextColor} />}
        </Touchable>
      ))}
    </SheetPage>
  );
};

const styles = StyleSheet.create({
  heading: {flexDirection: 'row', alignItems: 'center', gap: Spacing.cards, marginBottom: Spacing.cards},
  help: {...Typography.text, flex: 1, color: Colors.textDark2},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.cards,
    minHeight: Constants.touchHeight,
    paddingVertical: Spacing.cards,
    borderBottomWidth: 1,
    borderColor: Colors.lightDivider,
  },
  text: {...Typography.choice, flex: 1},
});
