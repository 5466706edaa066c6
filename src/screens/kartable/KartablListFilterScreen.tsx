/*
 * The search form for the list of requests: deposit, range of creation days, service and
 * description. `useFilter` holds the fields and gets the filter in use; each input is tied to it
 * by its field name, which therefore has to be among `names`. The result goes to the `search` that
 * the screen inherits from `ListFilterScreen`.
 */
import {dayRangeFault} from '../../components/forms/fieldFaults';
import {FilterDay, FilterFormScreen, useFilter} from '../../components/forms/FilterFormScreen';
import {ListFilterScreen} from '../../components/forms/ListFilterScreen';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import type {FilterProps} from '../../components/lists/listFilter';
import {CustomEnumSingleSelect} from '../../components/pickers/CustomEnumSingleSelect';
import {DepositPicker} from '../../components/pickers/DepositPicker';
import {optionsOf} from '../../components/pickers/optionsOf';
import {i18n} from '../../i18n/i18n';
import type {SearchFilters} from './filters';

declare module '../../store/screens' {
  interface Screens {
    'kolva-mobileApp.KartablListFilterScreen': FilterProps<SearchFilters>;
  }
}

/**
 * A function component of its own, because `useFilter` is a hook and can't be called in the
 * `render` of the class below.
 */
const FilterForm = ({filterObject: inUse, onPassFilterData}: FilterProps<SearchFilters>) => {
  const filter = useFilter({
    names: ['sourceDepositNumber', 'fromCreationDate', 'toCreationDate', 'serviceName', 'description'],
    inUse,
    // Takes both days but files the fault under `toCreationDate`, so a wrong range is reported at
    // one field, whichever day was changed last.
    check: ({fromCreationDate, toCreationDate}) => ({
      toCreationDate: dayRangeFault(fromCreationDate, toCreationDate),
    }),
    onSearch: onPassFilterData,
  });
  // The picker offers the services without the entry `all`, so that one can't be chosen here.
  return (
    <FilterFormScreen filter={filter}>
      <DepositPicker {...filter.picker('sourceDepositNumber')} />
      <FilterDay filter={filter} name="fromCreationDate" label={i18n('kartabl.creationDateFrom')} isFirst />
      <FilterDay filter={filter} name="toCreationDate" label={i18n('kartabl.creationDateTo')} />
      <CustomEnumSingleSelect
        {...filter.picker('serviceName')}
        title={i18n('kartabl.kartablServices')}
        definitionValues={optionsOf('kartabl.serviceNames').filter(({name}) => name !== 'all')}
      />
      <CustomTextInput {...filter.text('description')} placeholder={i18n('kartabl.description')} />
    </FilterFormScreen>
  );
};

/** Which requests are listed. */
export class KartablListFilterScreen extends ListFilterScreen<SearchFilters> {
  override render() {
    return <FilterForm filterObject={this.props.filterObject} onPassFilterData={this.search} />;
  }
}
