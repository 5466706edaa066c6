/*
 * Lists deposits with number and balance, for a screen that decides which deposits these are and
 * where a press leads. The same list serves the customer's own cheque books and cheques from
 * others. Only the former passes `onNewBook`, and with it the footer may get a button for ordering
 * a book.
 */
import {useCallback} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {ListCard} from '../../components/lists/ListCard';
import {ListScreen} from '../../components/lists/ListScreen';
import type {Pages} from '../../core/Pages';
import type {DepositItem} from '../../domain/accounts/DepositItem';
import {ComponentNames} from '../../domain/permissions/ComponentNames';
import {PermissionUtils} from '../../domain/permissions/PermissionUtils';
import {i18n} from '../../i18n/i18n';
import {useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {formatAmountWithCurrency} from '../../util/amounts';

interface ChequeDepositsProps {
  /**
   * Loaded by the owner; besides drawing the rows, this component reads them to enable the footer
   * button.
   */
  pages: Pages<DepositItem>;
  onOpen: (deposit: DepositItem) => void;
  /** Orders a cheque book. */
  onNewBook?: () => void;
}

export const ChequeDeposits = ({pages, onOpen, onNewBook}: ChequeDepositsProps) => {
  // Subscribes to the pages, so the button is enabled as soon as the first deposits arrive and
  // disabled if the list becomes empty.
  const {rows} = useObservable(pages);
  // Depends on `onOpen` alone: pass a stable handler, or the list gets a new renderer each time.
  const renderRow = useCallback(
    (deposit: DepositItem) => (
      <ListCard onPress={() => onOpen(deposit)}>
        <View style={styles.row}>
          <Icon icon={Icons.homeButtons.deposit} size={24} color={Colors.textDark2} />
          <View style={styles.texts}>
            <CustomText number fontWeight="bold" style={styles.number}>
              {`${i18n('cheque.depositNumber')}: ${Constants.LTR_CHAR}${deposit.depositNumber}`}
            </CustomText>
            <CustomText number style={styles.balance}>
              {`${i18n('paymentScreen.balance')}: ${formatAmountWithCurrency(deposit.balance, deposit.balanceCurrency)}`}
            </CustomText>
          </View>
        </View>
      </ListCard>
    ),
    [onOpen],
  );
  // The button needs both a handler and the permission `newChequeRequest`; otherwise there is no
  // footer. It is disabled without rows because `ChequeManagementScreen` hands the loaded deposits
  // on to the order form, which would have none to offer.
  return (
    <ListScreen
      subTitle={i18n('cheque.selectDepositForChequeBook')}
      subTitleIcon={Icons.cheque.chequeBook}
      footerButtons={
        onNewBook && PermissionUtils.componentCanBeDisplayed(ComponentNames.newChequeRequest)
          ? [
              {
                text: i18n('cheque.newChequeRequest'),
                icon: Icons.addNew,
                style: 'primary',
                leadsOn: true,
                disable: rows.length === 0,
                onPress: onNewBook,
              },
            ]
          : undefined
      }
      pages={pages}
      renderRow={renderRow}
      emptyText={i18n('exceptions.entity_not_found_error')}
    />
  );
};

/**
 * `flex: 1` gives the texts the width left beside the icon, so long balances wrap within the card.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: Spacing.edge},
  texts: {flex: 1},
  number: {...Typography.row, marginBottom: Spacing.tight, color: Colors.textDark},
  balance: {...Typography.row, color: Colors.textDark2},
});
