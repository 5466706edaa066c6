/*
 * Shows the form that narrows down the list of transferred sheets. The screen hands the filter in
 * use and the banks to `FilterForm`, where `useFilter` holds what is typed and supplies the props
 * of the inputs. A search leaves through `onPassFilterData`, which is the `search` of the base
 * class. The filter keeps values as the customer entered them, which is why its type departs from
 * what the service takes.
 */
import {StyleSheet, View} from 'react-native';
import {AmountEnd} from '../../../components/forms/AmountEnd';
import {FilterDay, FilterFormScreen, useFilter} from '../../../components/forms/FilterFormScreen';
import {ListFilterScreen} from '../../../components/forms/ListFilterScreen';
import {amountRangeFault, dayRangeFault} from '../../../components/forms/fieldFaults';
import {SortOrder} from '../../../components/forms/SortOrder';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import type {FilterProps} from '../../../components/lists/listFilter';
import {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {optionsOf} from '../../../components/pickers/optionsOf';
import type {Loadable} from '../../../core/Loadable';
import {i18n} from '../../../i18n/i18n';
import type {Services} from '../../../server/Services';
import type {BankEntry} from '../../../server/services/transferredCheques';
import {useObservable} from '../../../store/Observable';
import {Spacing} from '../../../theme/Spacing';

/**
 * Derived from the service's own parameters, so a field renamed there fails to compile here.
 * `Services` is imported as a type only and adds nothing at run time.
 */
type SentFilter = Parameters<typeof Services.getTransferChequeList>[0];

/** Days as "2026-12-23", amounts as they were typed. */
export type TransferredSheetFilter = Omit<
  SentFilter,
  'depositNumber' | 'length' | 'statuses' | 'includedBank'
> & {
  /**
   * The picker chooses a single status, hence the singular name; the type is still that of the
   * service's `statuses`.
   */
  status?: SentFilter['statuses'];
  /** The name of the bank that pays the cheque. */
  includedBank?: string;
};

/**
 * A `Loadable` instead of a finished list: the form observes it, so the screen can open before the
 * banks have arrived.
 */
interface BanksToChoose {
  banks: Loadable<readonly BankEntry[]>;
}

/**
 * Merges this screen into the shared `Screens` interface, which ties its name to the props it
 * needs. The key must stay the name under which the screen is opened.
 */
declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.FilterTransferredSheetsScreen': FilterProps<TransferredSheetFilter> & BanksToChoose;
  }
}

/**
 * A function component of its own, because hooks can't be used in the class below.
 */
const FilterForm = ({
  filterObject: inUse,
  onPassFilterData,
  banks,
}: FilterProps<TransferredSheetFilter> & BanksToChoose) => {
  // Without data the list is empty rather than undefined, so the `map` for the bank picker works
  // from the first render. Each bank is offered with its name as the value too, which is what
  // `includedBank` then holds.
  const {data: offeredBanks = []} = useObservable(banks);
  const filter = useFilter({
    names: [
      'fromNumber',
      'toNumber',
      'fromBalance',
      'toBalance',
      'order',
      'status',
      'orderMethodItem',
      'includedBank',
      'fromPassDate',
      'toPassDate',
      'fromRegisterDate',
      'toRegisterDate',
      'fromDueDate',
      'toDueDate',
    ],
    inUse,
    // Each fault is put on the upper end of its range, so one message appears for the pair: with
    // 500 in `fromBalance` and 200 in `toBalance`, it is `toBalance` that is marked.
    check: typed => ({
      toBalance: amountRangeFault(typed.fromBalance, typed.toBalance, 'cheque.amountRangeError'),
      toPassDate: dayRangeFault(typed.fromPassDate, typed.toPassDate, 'cheque.dateRangeError'),
      toRegisterDate: dayRangeFault(typed.fromRegisterDate, typed.toRegisterDate, 'cheque.dateRangeError'),
      toDueDate: dayRangeFault(typed.fromDueDate, typed.toDueDate, 'cheque.dateRangeError'),
    }),
    onSearch: onPassFilterData,
  });
  // The inputs get their props from `filter` by name, so each name used here has to be in `names`
  // above. `SortOrder` takes a plain value and callback instead and therefore sets `order` on the
  // form directly. The days come in three pairs, and `isFirst` marks the start of each.
  return (
    <FilterFormScreen filter={filter}>
      <View style={styles.pair}>
        <CustomTextInput
          {...filter.text('fromNumber')}
          keyboardType="number-pad"
          placeholder={i18n('cheque.fromSerialNumber')}
          backgroundStyles={styles.share}
        />
        <CustomTextInput
          {...filter.text('toNumber')}
          keyboardType="number-pad"
          placeholder={i18n('cheque.toSerialNumber')}
          backgroundStyles={styles.share}
        />
      </View>
      <AmountEnd {...filter.text('fromBalance')} placeholder={i18n('accountInfoScreen.filterFromAmount')} />
      <AmountEnd {...filter.text('toBalance')} placeholder={i18n('accountInfoScreen.filterToAmount')} />
      <SortOrder value={filter.form.state.values.order} onChange={order => filter.form.set('order', order)} />
      <CustomEnumSingleSelect
        {...filter.picker('status')}
        title={i18n('cheque.status')}
        definitionValues={optionsOf('cheque.transferredSheetStatus')}
      />
      <CustomEnumSingleSelect
        {...filter.picker('orderMethodItem')}
        title={i18n('cheque.filterOrderBy')}
        definitionValues={optionsOf('cheque.transferredSheetOrderMethod')}
      />
      <CustomEnumSingleSelect
        {...filter.picker('includedBank')}
        title={i18n('cheque.issueBank')}
        definitionValues={offeredBanks.map(({name}) => ({name, value: name}))}
        emptyText={i18n('exceptions.general_unknown')}
      />
      <FilterDay filter={filter} name="fromPassDate" label={i18n('cheque.chequeFromPassDate')} isFirst />
      <FilterDay filter={filter} name="toPassDate" label={i18n('cheque.chequeToPassDate')} />
      <FilterDay
        filter={filter}
        name="fromRegisterDate"
        label={i18n('cheque.chequeFromRegisterDate')}
        isFirst
      />
      <FilterDay filter={filter} name="toRegisterDate" label={i18n('cheque.chequeToRegisterDate')} />
      <FilterDay filter={filter} name="fromDueDate" label={i18n('cheque.chequeFromDueDate')} isFirst />
      <FilterDay filter={filter} name="toDueDate" label={i18n('cheque.chequeToDueDate')} />
    </FilterFormScreen>
  );
};

/** Which of the cheques that were paid in are listed, and how. */
export class FilterTransferredSheetsScreen extends ListFilterScreen<TransferredSheetFilter, BanksToChoose> {
  /**
   * `this.search` is handed over as a bare function, so it must work without being called on the
   * screen. The props are passed on unchanged, and what is typed lives in the form, not in this
   * class.
   */
  override render() {
    const {filterObject, banks} = this.props;
    return <FilterForm filterObject={filterObject} banks={banks} onPassFilterData={this.search} />;
  }
}

/**
 * `flex: 1` on both number fields gives them equal widths, however long their placeholders are.
 */
const styles = StyleSheet.create({
  pair: {flexDirection: 'row', gap: Spacing.cards},
  share: {flex: 1},
});
