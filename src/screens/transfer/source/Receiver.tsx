/*
 * Lists whom the money goes to, in rows of a label and a value: the name, the number and, if they
 * are given, the bank and the only rail. The kind of destination picks both the label of the
 * number and the way it is written. The bank and rail rows can carry something extra, a logo or
 * the help icon. It only displays what it is given.
 */
import type {ReactNode} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {SectionTitle} from '../../../components/basics/SectionTitle';
import type {TransferType} from '../../../domain/transfers/types';
import {i18n} from '../../../i18n/i18n';
import {alignText} from '../../../platform/textAlignment';
import {Colors} from '../../../theme/Colors';
import {Constants} from '../../../theme/Constants';
import {hasLargeText} from '../../../theme/forText';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {formatCardNumber} from '../../../util/cards';
import {logoOf} from '../logoOf';
import type {SourceStepInputs} from '../steps';
import {RailHelp} from './RailHelp';

/**
 * These texts name the number itself, while KIND_TEXTS names the kind of account.
 */
const NUMBERS = {
  CARD: 'transfer.cardNumber',
  DEPOSIT: 'transfer.depositNumber',
  IBAN: 'transfer.ibanNumber',
} as const;

/** A card number is written in groups, as on the card. */
const written = (number: string, type: ReceiverProps['destinationType']) =>
  type === 'CARD' ? Constants.LTR_CHAR + formatCardNumber(number) : number;

interface RowProps {
  label: string;
  value: string;
  /**
   * Stands after the value, at the end of the row.
   */
  children?: ReactNode;
}

/**
 * The row is one element for a screen reader, so the label and its value are read together.
 */
const Row = ({label, value, children}: RowProps) => (
  <View accessible style={styles.row}>
    <CustomText style={styles.label}>{label}</CustomText>
    <CustomText number fontWeight="bold" style={[styles.value, {textAlign: alignText('end')}]}>
      {value}
    </CustomText>
    {children}
  </View>
);

/**
 * Taken from the inputs of the step, so that the step can spread them into this component.
 */
interface ReceiverProps extends Pick<
  SourceStepInputs,
  'destination' | 'destinationType' | 'destinationOwnerFullName' | 'destinationBank'
> {
  /** Set if only one way leads to the other bank. */
  rail?: Extract<TransferType, `depositToIban${string}`>;
}

/** Shows to whom the money goes. */
export const Receiver = ({
  destination,
  destinationType,
  destinationOwnerFullName,
  destinationBank,
  rail,
}: ReceiverProps) => {
  // Without a logo the bank row shows just the name. An empty bank name drops the whole row, even
  // if there is a logo.
  const logo = logoOf(destination, destinationType);
  return (
    <>
      <SectionTitle title={i18n('transfer.receiver')} />
      <Row label={i18n('transfer.receiverName')} value={destinationOwnerFullName} />
      <Row label={i18n(NUMBERS[destinationType])} value={written(destination, destinationType)} />
      {destinationBank !== '' && (
        <Row label={i18n('transfer.bank')} value={destinationBank}>
          {logo !== undefined && <Image source={logo} style={styles.logo} />}
        </Row>
      )}
      {rail && (
        <Row label={i18n('transfer.transferVia')} value={i18n(`transfer.${rail}`)}>
          <RailHelp />
        </Row>
      )}
    </>
  );
};

/**
 * The label grows and so pushes the value to the end. A long value may shrink below its natural
 * width thanks to minWidth: 0; with large text the row wraps instead of squeezing both into one
 * line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: hasLargeText ? 'wrap' : 'nowrap',
    alignItems: 'center',
    columnGap: Spacing.cards,
    minHeight: 30,
  },
  label: {...Typography.row, flexGrow: 1, color: Colors.textDark2},
  value: {...Typography.row, flexShrink: 1, minWidth: 0},
  logo: {width: 20, height: 20, resizeMode: 'contain'},
});
