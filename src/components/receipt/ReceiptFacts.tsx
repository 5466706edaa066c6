/*
 * Draws the date, amount and labelled facts of a receipt, for the screen as well as for the shared
 * picture. ReceiptFacts leaves out a date or amount that is undefined and lets linesAt choose the
 * lines for the place; FactList then draws these with their headings, each through Fact.
 */
import {Fragment} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {alignText} from '../../platform/textAlignment';
import {Colors} from '../../theme/Colors';
import {standsBelow} from '../../theme/forText';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {CustomText} from '../basics/CustomText';
import {DateAndTime} from '../basics/DateAndTime';
import {linesAt, type Receipt, type ReceiptLine} from './receipt';

/**
 * The place for a logo is kept in every line as soon as one line of the list has a logo, so that
 * the labels stay aligned. Being accessible as a whole, label and value are read out together.
 * Where standsBelow holds for the value, the line may wrap and the value keeps its full width, so
 * it moves below the label if both don't fit; otherwise it shares the line and wraps within its
 * part.
 */
const Fact = ({label, value, logo, hasLogoPlace}: ReceiptLine & {hasLogoPlace: boolean}) => (
  <View accessible style={styles.fact}>
    {hasLogoPlace && (
      <View style={styles.logoPlace}>
        {logo !== undefined && <Image source={logo} style={styles.logo} />}
      </View>
    )}
    <View style={[styles.texts, standsBelow(value) && styles.wrapping]}>
      <CustomText style={styles.label}>{label.trim()}</CustomText>
      <CustomText
        number
        fontWeight="bold"
        style={[styles.value, standsBelow(value) && styles.whole, {textAlign: alignText('end')}]}
      >
        {value}
      </CustomText>
    </View>
  </View>
);

/** Some facts of a receipt, one below the other. */
export const FactList = ({lines}: {lines: readonly ReceiptLine[]}) => (
  <View style={styles.facts}>
    {lines.map((line, index) => (
      <Fragment key={index}>
        {line.heading && (
          <CustomText role="heading" fontWeight="bold" style={styles.heading}>
            {line.heading}
          </CustomText>
        )}
        <Fact {...line} hasLogoPlace={lines.some(({logo}) => logo !== undefined)} />
      </Fragment>
    ))}
  </View>
);

interface ReceiptFactsProps {
  receipt: Pick<Receipt, 'date' | 'amount' | 'lines' | 'color'>;
  /**
   * Handed to linesAt, and nothing else here depends on it: the date, the amount and the styles
   * are the same in both places.
   */
  place: 'screen' | 'picture';
}

/** The part of a receipt that the screen and the shared picture have in common: date, amount and facts. */
export const ReceiptFacts = ({receipt, place}: ReceiptFactsProps) => (
  <View style={receipt.color !== undefined && [styles.kind, {borderColor: receipt.color}]}>
    {receipt.date !== undefined && <DateAndTime date={receipt.date} style={styles.date} />}
    {receipt.amount !== undefined && (
      <View style={styles.band}>
        <CustomText number fontWeight="bold" style={styles.amount}>
          {receipt.amount}
        </CustomText>
      </View>
    )}
    <View style={styles.place}>
      <FactList lines={linesAt(place, receipt)} />
    </View>
  </View>
);

/**
 * The coloured edge of kind is at the start side, so it follows the writing direction. In value, a
 * basis of 0 makes it take the room that the label leaves; whole overrides that with auto, so that
 * its own text width counts when the line wraps.
 */
const styles = StyleSheet.create({
  kind: {borderStartWidth: 7},
  date: {justifyContent: 'center', gap: Spacing.wide, marginVertical: Spacing.edge},
  band: {padding: Spacing.cards, backgroundColor: Colors.receipt.amountBackground},
  amount: {...Typography.title, color: Colors.white, textAlign: 'center'},
  place: {padding: Spacing.edge},
  facts: {gap: Spacing.cards},
  heading: {...Typography.choice, paddingTop: Spacing.cards, color: Colors.textDark},
  fact: {flexDirection: 'row', gap: Spacing.cards},
  /** As high as the first line beside it. */
  logoPlace: {width: 20, height: Typography.row.lineHeight, justifyContent: 'center'},
  logo: {width: 20, height: 20, resizeMode: 'contain'},
  texts: {flex: 1, flexDirection: 'row', columnGap: Spacing.cards},
  wrapping: {flexWrap: 'wrap'},
  label: {...Typography.row, flexShrink: 1, color: Colors.textDark2},
  value: {
    ...Typography.row,
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    // An IBAN may be longer than the line.
    maxWidth: '100%',
    color: Colors.textDark,
  },
  whole: {flexBasis: 'auto'},
});
