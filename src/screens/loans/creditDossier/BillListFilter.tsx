/*
 * Lets the customer narrow the statements of a credit line by the start and end of their cycle and
 * by two statuses. The screen class passes the filter in use and its own search method to an inner
 * form. The form keeps its values in one useFilter object, which the day fields, the pickers and
 * the surrounding form screen share. A search leaves through onPassFilterData, so the form itself
 * knows nothing of the list.
 */
import {dayRangeFault} from '../../../components/forms/fieldFaults';
import {FilterDay, FilterFormScreen, useFilter} from '../../../components/forms/FilterFormScreen';
import {ListFilterScreen} from '../../../components/forms/ListFilterScreen';
import type {FilterProps} from '../../../components/lists/listFilter';
import {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {optionsOf} from '../../../components/pickers/optionsOf';
import {i18n} from '../../../i18n/i18n';
import type {BillFilter} from './billFilter';

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.BillListFilter': FilterProps<BillFilter>;
  }
}

const FilterForm = ({filterObject: inUse, onPassFilterData}: FilterProps<BillFilter>) => {
  const filter = useFilter({
    names: [
      'fromStartCycleDate',
      'toStartCycleDate',
      'fromEndCycleDate',
      'toEndCycleDate',
      'clearingStatus',
      'cycleStatus',
    ],
    inUse,
    // The result for each pair is stored under the name of its later day, so a fault in a range
    // belongs to the second field of that pair. The two ranges are checked apart: a day for the
    // start of the cycle is not compared with one for its end.
    check: days => ({
      toStartCycleDate: dayRangeFault(days.fromStartCycleDate, days.toStartCycleDate),
      toEndCycleDate: dayRangeFault(days.fromEndCycleDate, days.toEndCycleDate),
    }),
    onSearch: onPassFilterData,
  });
  return (
    <FilterFormScreen filter={filter}>
      <FilterDay
        filter={filter}
        name="fromStartCycleDate"
        label={i18n('creditDossier.fromStartCycle')}
        isFirst
      />
      <FilterDay filter={filter} name="toStartCycleDate" label={i18n('creditDossier.toStartCycle')} />
      <FilterDay filter={filter} name="fromEndCycleDate" label={i18n('creditDossier.fromEndCycle')} isFirst />
      <FilterDay filter={filter} name="toEndCycleDate" label={i18n('creditDossier.toEndCycle')} />
      <CustomEnumSingleSelect
        {...filter.picker('clearingStatus')}
        title={i18n('creditDossier.clearingStatus')}
        definitionValues={optionsOf('creditDossier.BillClearingStatus')}
      />
      <CustomEnumSingleSelect
        {...filter.picker('cycleStatus')}
        title={i18n('creditDossier.cycleStatus')}
        definitionValues={optionsOf('creditDossier.BillCycleStatus')}
      />
    </FilterFormScreen>
  );
};

/** The filter for the statements of a credit line. */
export class BillListFilter extends ListFilterScreen<BillFilter> {
  override render() {
    return <FilterForm filterObject={this.props.filterObject} onPassFilterData={this.search} />;
  }
}
