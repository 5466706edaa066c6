import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {toSharedText} from '../../domain/statements/entries';
import {i18n} from '../../i18n/i18n';
import type {StatementEntry} from '../../server/services/statements';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {Icon} from '../basics/Icon';
import {Touchable} from '../basics/Touchable';
import {CustomShare} from '../share/CustomShare';
import {showTransactionInfo} from './TransactionInfoModal';
import {askForNote} from './TransactionNote';
import {TransactionShareItem} from './TransactionShareItem';

export interface TransactionDetailsProps {
  entry: StatementEntry;
  /** The account's number as written into shared texts. */
  source: string;
  /** Absent if notes can't be stored. */
  depositNumber?: string;
  /** Gets the entry with its new note. */
  onChange: (entry: StatementEntry) => void;
  /** Loads the statement again. Absent if that needs the card's secrets. */
  refresh?: () => unknown;
}

const Fact = ({label, value}: {label: string; value?: string}) =>
  value ? (
    <CustomText number numberOfLines={1} style={Typography.row}>
      <CustomText fontWeight="bold" style={Typography.row}>{`${label}: `}</CustomText>
      {value}
    </CustomText>
  ) : null;

const IconButton = ({icon, label, onPress}: {icon: string; label: string; onPress: () => unknown}) => (
  <Touchable accessibilityLabel={label} style={styles.button} onPress={onPress}>
    <Icon icon={icon} size={20} color={CustomerColors.primary} />
  </Touchable>
);

/** The details of a statement's entry, with its actions. */
export const TransactionDetails = ({
  entry,
  source,
  depositNumber,
  onChange,
  refresh,
}: TransactionDetailsProps) => {
  const share = useRef<CustomShare>(null);
  /** The unsaved text of the note, shown again when the sheet opens again. */
  const draft = useRef<string>(undefined);
  const {description, payId, note} = entry;
  const writeNote = (deposit: string) =>
    askForNote({
      entry,
      depositNumber: deposit,
      draft: draft.current,
      onLeave: text => (draft.current = text),
      onChange,
      refresh,
    });
  return (
    <View style={styles.area}>
      <View style={styles.box}>
        <View style={styles.texts}>
          <CustomText numberOfLines={2} style={Typography.row}>
            {description}
          </CustomText>
          <Fact label={i18n('billPaymentScreen.payId')} value={payId} />
          <Fact label={i18n('general.note')} value={note} />
        </View>
        <Touchable
          accessibilityLabel={i18n('accountInfoScreen.transactionDescriptions')}
          style={styles.button}
          onPress={() => showTransactionInfo(entry)}
        >
          <Icon icon={Icons.showInModal2} size={17} color={Colors.textDark2} />
        </Touchable>
      </View>
      <View style={styles.buttons}>
        {depositNumber && entry.id !== '' && (
          <IconButton
            icon={note ? Icons.note : Icons.noNote}
            label={i18n('general.note')}
            onPress={() => writeNote(depositNumber)}
          />
        )}
        <IconButton icon={Icons.share} label={i18n('share.share')} onPress={() => share.current?.show()} />
      </View>
      <CustomShare
        ref={share}
        imageContent={() => <TransactionShareItem entry={entry} source={source} />}
        textContent={() => toSharedText(entry, source)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  area: {flex: 1},
  box: {flex: 1, flexDirection: 'row', borderRadius: Constants.roundRadius, backgroundColor: Colors.light},
  texts: {flex: 1, padding: Spacing.cards},
  buttons: {flexDirection: 'row', justifyContent: 'flex-end'},
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: Constants.touchHeight,
    height: Constants.touchHeight,
  },
});
