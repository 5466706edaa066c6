/*
 * Draws one cheque of a book as a card that can be opened. Whether it is open is decided outside
 * and comes in as `isOpen`; presses only call the handlers. The status of the cheque sets the
 * colour of the card, the line with the icon and which actions can be used.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {ListCard} from '../../components/lists/ListCard';
import {i18n, textOfCode} from '../../i18n/i18n';
import type {ChequeSheet} from '../../server/services/cheques';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {formatAmountWithCurrency} from '../../util/amounts';

interface BookSheetItemProps {
  sheet: ChequeSheet;
  isOpen: boolean;
  onToggle: () => void;
  /**
   * Can be pressed only if `blockable` is exactly true; when the bank leaves it out, the action
   * stays disabled.
   */
  onBlock: () => void;
  /**
   * Offered only for the status 'REGISTER', in place of `onRegister`.
   */
  onEdit: () => void;
  /** Issues it as a digital cheque. */
  onRegister: () => void;
}

/**
 * Shows nothing without a status, even if there is a document number, because icon and colour are
 * looked up by the status.
 */
const Status = ({status, passedDocumentSerialNumber: document}: ChequeSheet) => {
  // A status without a text of its own gives '' here. The line then appears only if a document
  // number can fill it, and the outer `trim` removes the space that the empty text would leave in
  // front.
  const text = textOfCode('cheque.sheetStatus', status, '').trim();
  if (!status || (!text && !document)) return null;
  return (
    <View style={styles.status}>
      <Icon icon={Icons.sheetStatus[status]} size={15} color={Colors.sheetStatus[status]} />
      <CustomText number style={styles.text}>
        {document ? `${text} ${i18n('cheque.passedDocumentSerialNumber')} ${document}`.trim() : text}
      </CustomText>
    </View>
  );
};

/** One cheque. A press opens it and shows its actions. */
export const BookSheetItem = ({sheet, isOpen, onToggle, onBlock, onEdit, onRegister}: BookSheetItemProps) => {
  const {serialNumber, amount, currency, status, description, blockable} = sheet;
  // A closed card gets an empty list of actions. An open one has two: blocking, and either editing
  // or registering. Registering is enabled for 'USED' alone and stays visible but disabled for the
  // other statuses. An amount of 0 is shown, a negative or missing one isn't.
  return (
    <ListCard
      color={status && Colors.sheetStatus[status]}
      isOpen={isOpen}
      onPress={onToggle}
      actions={
        isOpen
          ? [
              {
                icon: Icons.cheque.chequeCloseTemporary,
                title: i18n('cheque.blockedSheet'),
                disabled: blockable !== true,
                onPress: onBlock,
              },
              status === 'REGISTER'
                ? {
                    icon: Icons.cheque.chequeRegister,
                    title: i18n('cheque.editRegisteredDescription'),
                    onPress: onEdit,
                  }
                : {
                    icon: Icons.noNote,
                    title: i18n('cheque.registerCheque'),
                    disabled: status !== 'USED',
                    onPress: onRegister,
                  },
            ]
          : []
      }
    >
      <CustomText number fontWeight="bold" style={styles.text}>
        {`${i18n('cheque.sheetSerialNumber')}: ${serialNumber}`}
      </CustomText>
      {amount !== undefined && amount >= 0 && (
        <CustomText number style={styles.text}>
          {`${i18n('cheque.amount')}: ${formatAmountWithCurrency(amount, currency)}`}
        </CustomText>
      )}
      <Status {...sheet} />
      {isOpen && description !== undefined && (
        <CustomText style={styles.description}>{`${i18n('cheque.description')}: ${description}`}</CustomText>
      )}
    </ListCard>
  );
};

/**
 * `flexShrink` lets a long status text wrap beside its icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  text: {...Typography.row, flexShrink: 1, color: Colors.textDark},
  status: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight},
  description: {...Typography.row, marginTop: Spacing.tight, color: Colors.textDark2},
});
