/*
 * Shows a button for adding an account and below it a row for each entry, with swipe actions to
 * delete and, if wanted, to edit. It keeps no state: presses are reported to the caller, who
 * passes in a new `infoList`. The keys come from the content of the entries, so a row keeps its
 * identity when one above it goes.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Touchable} from '../../components/basics/Touchable';
import {deletionOf} from '../../components/lists/deletionOf';
import {SwipeRow} from '../../components/lists/SwipeRow';
import {isSameInfo} from '../../domain/contacts/contactBook';
import {i18n} from '../../i18n/i18n';
import type {ContactInfo} from '../../server/services/contacts';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {BankInfoRow} from './BankInfoRow';

interface BankInfoListProps {
  /**
   * Shown in this order; the first row alone gets `hints`.
   */
  infoList: readonly ContactInfo[];
  onAdd: () => unknown;
  /**
   * Receives the very object from `infoList`, so a caller may find it again with `!==`, as
   * `ContactForm` does.
   */
  onRemove: (info: ContactInfo) => unknown;
  /**
   * Without it the rows offer deletion alone.
   */
  onEdit?: (info: ContactInfo) => unknown;
  /**
   * Handed on to the row, which can be pressed only if this is given.
   */
  onCopy?: (info: ContactInfo) => unknown;
}

/** Each entry has its own key, so that a double press on "delete" can't reach the entry that moves up. */
const keyOf = (info: ContactInfo, before: readonly ContactInfo[]): string => {
  // Entries with the same content need different keys. For two loans "5" titled "Rent" that
  // `isSameInfo` takes as equal, the count is 0 and then 1, which gives "LOAN 5 Rent 0" and "LOAN
  // 5 Rent 1".
  const equals = before.filter(other => isSameInfo(other, info)).length;
  return [info.contactInfoType, info.value, info.title, equals].join(' ');
};

/** What is kept of a contact's accounts, and the way to add another. */
export const BankInfoList = ({infoList, onAdd, onRemove, onEdit, onCopy}: BankInfoListProps) => (
  <>
    <Touchable style={styles.add} onPress={onAdd}>
      <View style={styles.plus}>
        <Icon icon={Icons.generalMedium.plus} size={16} color={Colors.white} />
      </View>
      <CustomText style={styles.text}>{i18n('contact.addBankInformation')}</CustomText>
    </Touchable>
    {infoList.map((info, index) => (
      <SwipeRow
        key={keyOf(info, infoList.slice(0, index))}
        hints={index === 0}
        actions={[
          deletionOf(info.title, () => onRemove(info), Icons.generalMedium.trash),
          ...(onEdit
            ? [
                {
                  icon: Icons.generalMedium.edit,
                  color: Colors.edit,
                  label: `${i18n('contact.edit')} ${info.title}`,
                  onPress: () => onEdit(info),
                },
              ]
            : []),
        ]}
      >
        <BankInfoRow info={info} onCopy={onCopy} />
      </SwipeRow>
    ))}
  </>
);

/**
 * The radius of 12 is half of the 24 point box and makes the plus sign's background a circle.
 */
const styles = StyleSheet.create({
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.cards,
    minHeight: Constants.touchHeight,
    paddingHorizontal: Spacing.edge,
  },
  plus: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CustomerColors.primary,
  },
  text: {...Typography.text, flexShrink: 1},
});
