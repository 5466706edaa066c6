import {FilterDay, FilterScreen, useFilter} from '../../../components/forms/FilterScreen';
import {ListFilterScreen} from '../../../components/forms/ListFilterScreen';
import type {FilterProps} from '../../../components/lists/listFilter';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {i18n} from '../../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {GlobalStore} from '../../../store/GlobalStore';
import {getCurrencyName} from '../../../util/amounts';
import {Currencies} from '../../../util/Currencies';

/** Days as "2026-12-23", amounts as they were typed. */
export type TransactionFilter = Partial<Record<'fromDate' | 'toDate' | 'fromAmount' | 'toAmount', string>>;

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.TransactionListFilter': FilterProps<TransactionFilter>;
  }
}

const FilterForm = ({filterObject, onPassFilterData}: FilterProps<TransactionFilter>) => {
  const filter = useFilter({
    names: ['fromDate', 'toDate', 'fromAmount', 'toAmount'],
    inUse: filterObject,
    onSearch: onPassFilterData,
  });
  const amountField = {
    type: 'amount',
    keyboardType: 'numeric',
    fractionDigit: Currencies[GlobalStore.get(KEYS.DEFAULT_CURRENCY) ?? ''],
    postfix: getCurrencyName(),
  } as const;
  return (
    <FilterScreen filter={filter}>
      <FilterDay filter={filter} name="fromDate" label={i18n('creditDossier.fromTransactionDate')} isFirst />
      <FilterDay filter={filter} name="toDate" label={i18n('creditDossier.toTransactionDate')} />
      <CustomTextInput
        {...filter.text('fromAmount')}
        {...amountField}
        placeholder={i18n('creditDossier.fromTransactionAmount')}
      />
      <CustomTextInput
        {...filter.text('toAmount')}
        {...amountField}
        placeholder={i18n('creditDossier.toTransactionAmount')}
      />
    </FilterScreen>
  );
};

/** Which transactions of a credit line's statement are listed. */
export class TransactionListFilter extends ListFilterScreen<TransactionFilter> {
  override render() {
    return <FilterForm filterObject={this.props.filterObject} onPassFilterData={this.search} />;
  }
}
