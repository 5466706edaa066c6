/*
 * Draws one credit line as a card: number, status, default card, total credit and a bar for what
 * is left. An open card adds its actions and the details, among them the debt. The debt is not
 * part of the credit line's record; it comes from the shared Debits object, which is observed here
 * and asked to load when it has no answer yet. Whether the card is open is decided outside, by the
 * list.
 */
import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {Loader} from '../../../components/basics/Loader';
import {OperationRow} from '../../../components/basics/OperationRow';
import {ListCard} from '../../../components/lists/ListCard';
import {ComponentNames} from '../../../domain/permissions/ComponentNames';
import {PermissionUtils} from '../../../domain/permissions/PermissionUtils';
import {i18n, textOfCode} from '../../../i18n/i18n';
import type {TextKey} from '../../../i18n/keys';
import type {CreditDossierRecord} from '../../../server/services/creditDossiers';
import type {ServerDate} from '../../../server/values';
import {useObservable} from '../../../store/Observable';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {LARGEST_CARD_NUMBER} from '../../../theme/forText';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {formatCardNumber} from '../../../util/cards';
import {dayOf} from '../../../util/dateFormats';
import {localizeNumbers} from '../../../util/digits';
import {formatAmountOf} from '../formatAmountOf';
import {debitIn, type Debits} from './Debits';

const day = (date: ServerDate | undefined): string => dayOf(date, 'YYYY/MM/DD');

/** How much of the credit is left. */
const FundBar = ({totalFund = 0, availableFund = 0}: CreditDossierRecord) => {
  // With 50 available of 200 the share is 0.25 and the bar is filled to 25%. With 250 of 200 the
  // quotient 1.25 is cut to 1, so the fill does not pass the end of the bar. A total or available
  // sum that is missing, zero or negative gives 0, which also avoids a division by zero.
  const share = totalFund > 0 && availableFund > 0 ? Math.min(availableFund / totalFund, 1) : 0;
  return (
    <View style={styles.bar}>
      <View style={[styles.available, {width: `${share * 100}%`}]} />
    </View>
  );
};

const Fund = ({label, value, color}: {label: string; value: string; color: string}) => (
  <View style={styles.fund}>
    <CustomText style={styles.label}>{`${label}:`}</CustomText>
    <CustomText number fontWeight="bold" style={[styles.value, {color}]}>
      {value}
    </CustomText>
  </View>
);

interface DetailsProps {
  dossier: CreditDossierRecord;
  /**
   * Held outside the row, so a debt that was loaded is still known when the row is closed and
   * opened again.
   */
  debits: Debits;
}

/** The details of an open row. The bank is asked for the debt only when they are shown. */
const Details = ({dossier, debits}: DetailsProps) => {
  const {dossierNumber, currency, openDate, expireDate, cycleLength} = dossier;
  // The same dossier number yields the same Loadable, so what is observed here is what load fills.
  // The call also stores the newest record of the credit line, which a later refresh uses.
  const state = useObservable(debits.of(dossier));
  // Undefined while nothing is loaded and also after an error, even if older data is still there.
  const debit = debitIn(state);
  // An effect event reads the debt of the latest render without being a dependency of the effect.
  // Were the debt a dependency, a failed refresh, which turns it into undefined, would at once
  // start another request.
  const loadMissing = useEffectEvent(() => {
    if (!debit) debits.load(dossier);
  });
  // Runs when the details appear, and again if the row comes to stand for another credit line or
  // gets another Debits object.
  useEffect(() => loadMissing(), [debits, dossierNumber]);
  // The deposit number falls back to a dash with || and not ??, so an empty text becomes a dash as
  // well.
  const rows: readonly (readonly [label: TextKey, value: string, icon?: string])[] = [
    ['creditDossier.openDate', day(openDate), Icons.date],
    ['creditDossier.expireDate', day(expireDate), Icons.date],
    [
      'creditDossier.automaticPaymentDepositNumber',
      localizeNumbers(dossier.automaticPaymentDepositNumber || '-'),
    ],
    ['creditDossier.cycleLength', textOfCode('creditDossier.DossierCycleLength', cycleLength)],
  ];
  // The debt has three looks: the amount if it is known, a dash after a failure, and a loader
  // otherwise. The test is on the debt object and not on its amount, so a debt of zero is shown as
  // an amount.
  return (
    <View style={styles.details}>
      {rows.map(([label, value, icon]) => (
        <OperationRow key={label} icon={icon} label={i18n(label)}>
          {value}
        </OperationRow>
      ))}
      <OperationRow label={i18n('creditDossier.debitAmount')}>
        {debit || state.error !== undefined ? (
          <CustomText number fontWeight="bold" style={styles.debit}>
            {debit ? formatAmountOf(debit.amount, currency) : '-'}
          </CustomText>
        ) : (
          <Loader loading height={22} />
        )}
      </OperationRow>
    </View>
  );
};

interface CreditDossierItemProps extends DetailsProps {
  /**
   * Decides on the details and the actions alike. A row without onToggle is still drawn open when
   * this is true.
   */
  isOpen: boolean;
  /** Absent if the row is always open. */
  onToggle?: () => void;
  /**
   * Neither this nor onBills receives the credit line; the list binds it when it draws the row.
   */
  onPay: () => void;
  onBills: () => void;
}

/** A credit line: what may be spent, and what is owed. */
export const CreditDossierItem = ({isOpen, onToggle, onPay, onBills, ...item}: CreditDossierItemProps) => {
  // What remains in item is the dossier and the debits, just the properties that Details takes.
  const {dossier} = item;
  const {dossierNumber, status, defaultCard, currency} = dossier;
  // The empty text is passed as the last argument so that a status without a text can leave its
  // line out, as the check below does.
  const statusText = textOfCode('creditDossier.creditDossierStatus', status, '');
  const mayUse = PermissionUtils.componentCanBeDisplayed;
  // The card receives isOpen only together with onToggle; a row that cannot be toggled passes
  // undefined, although its details are shown. Each action depends on its own permission, and a
  // missing one leaves false in the array in place of the action. A closed row has no actions.
  return (
    <ListCard
      color={CustomerColors.primary}
      onPress={onToggle}
      isOpen={onToggle && isOpen}
      actions={
        isOpen
          ? [
              mayUse(ComponentNames.creditDossierBillButton) && {
                icon: Icons.creditDossier.bill,
                title: i18n('creditDossier.bill'),
                onPress: onBills,
              },
              mayUse(ComponentNames.creditDossierPayButton) && {
                icon: Icons.wallet,
                title: i18n('creditDossier.pay'),
                onPress: onPay,
              },
            ]
          : []
      }
    >
      <CustomText number fontWeight="bold" style={styles.value}>
        {`${i18n('creditDossier.creditDossier')}: ${dossierNumber}`}
      </CustomText>
      {statusText && <CustomText style={styles.label}>{statusText}</CustomText>}
      {defaultCard && (
        <View style={styles.card}>
          <Icon icon={Icons.homeButtons.card} size={20} color={Colors.textDark2} />
          <CustomText number maxFontSizeMultiplier={LARGEST_CARD_NUMBER} style={styles.cardNumber}>
            {formatCardNumber(defaultCard.pan)}
          </CustomText>
        </View>
      )}
      <Fund
        label={i18n('creditDossier.totalFund')}
        value={formatAmountOf(dossier.totalFund, currency)}
        color={Colors.textDark}
      />
      <FundBar {...dossier} />
      <Fund
        label={i18n('creditDossier.availableFund')}
        value={formatAmountOf(dossier.availableFund, currency)}
        color={Colors.creditDossier.availableFund}
      />
      {isOpen && <Details {...item} />}
    </ListCard>
  );
};

/**
 * The bar hides its overflow so that the fill is clipped to the rounded corners. The line of a
 * fund may wrap, which moves a long amount below its label on a narrow screen or with large type.
 */
const styles = StyleSheet.create({
  label: {...Typography.row, color: Colors.textDark2},
  value: {...Typography.row, color: Colors.textDark},
  card: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight, marginVertical: Spacing.tight},
  cardNumber: {...Typography.choice, flexShrink: 1, color: Colors.textDark},
  fund: {flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.tight},
  bar: {
    width: 140,
    height: 5,
    marginVertical: Spacing.tight,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Colors.darkGray,
  },
  available: {height: 5, backgroundColor: Colors.loan.paidAmount},
  details: {
    marginTop: Spacing.cards,
    paddingTop: Spacing.cards,
    borderTopWidth: 1,
    borderTopColor: Colors.lightDivider,
  },
  debit: {...Typography.choice, color: Colors.failedTextColor},
});
