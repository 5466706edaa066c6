import {FilterDay, FilterScreen, useFilter} from '../../../components/forms/FilterScreen';
import {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {optionsOf} from '../../../components/pickers/optionsOf';
import {BaseScreen} from '../../../core/BaseScreen';
import {i18n} from '../../../i18n/i18n';
import type {BillFilter} from './billFilter';

interface BillListFilterProps {
  /** The one in use. */
  filterObject: BillFilter;
  onPassFilterData: (filter: BillFilter) => void;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.BillListFilter': BillListFilterProps;
  }
}

const FilterForm = ({filterObject: inUse, onPassFilterData}: BillListFilterProps) => {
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
    // The options are the bank's own codes.
    onSearch: chosen => onPassFilterData(chosen as BillFilter),
  });
  return (
    <FilterScreen filter={filter}>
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
        defaultValue={inUse.clearingStatus}
      />
      <CustomEnumSingleSelect
        {...filter.picker('cycleStatus')}
        title={i18n('creditDossier.cycleStatus')}
        definitionValues={optionsOf('creditDossier.BillCycleStatus')}
        defaultValue={inUse.cycleStatus}
      />
    </FilterScreen>
  );
};

/** Which statements of a credit line are listed. */
export class BillListFilter extends BaseScreen<BillListFilterProps> {
  override render() {
    return <FilterForm filterObject={this.props.filterObject} onPassFilterData={this.search} />;
  }

  private readonly search = (filter: BillFilter) =>
    this.navigationPop(false, false, () => this.props.onPassFilterData(filter));
}
