import {FilterScreen, useFilter} from '../../../components/forms/FilterScreen';
import {CustomEnumSingleSelect} from '../../../components/pickers/CustomEnumSingleSelect';
import {optionsOf} from '../../../components/pickers/optionsOf';
import {BaseScreen} from '../../../core/BaseScreen';
import {i18n} from '../../../i18n/i18n';
import type {LoanStatus, LoanType} from '../../../server/services/loans';

export interface LoanFilter {
  status?: LoanStatus;
  type?: LoanType;
}

interface LoanListFilterProps {
  /** The one in use. */
  filterObject: LoanFilter;
  onPassFilterData: (filter: LoanFilter) => void;
}

declare module '../../../store/screens' {
  interface Screens {
    'kolva-mobileApp.LoanListFilter': LoanListFilterProps;
  }
}

const FilterForm = ({
  filter: inUse,
  onSearch,
}: {
  filter: LoanFilter;
  onSearch: (filter: LoanFilter) => void;
}) => {
  const filter = useFilter({
    names: ['status', 'type'],
    inUse,
    // The options are the bank's own codes.
    onSearch: chosen => onSearch(chosen as LoanFilter),
  });
  return (
    <FilterScreen filter={filter}>
      <CustomEnumSingleSelect
        {...filter.picker('status')}
        title={i18n('loan.status')}
        definitionValues={optionsOf('loan.loanStatus')}
        defaultValue={inUse.status}
      />
      <CustomEnumSingleSelect
        {...filter.picker('type')}
        title={i18n('loan.type')}
        definitionValues={optionsOf('loan.loanType')}
        defaultValue={inUse.type}
      />
    </FilterScreen>
  );
};

/** Which loans are listed. */
export class LoanListFilter extends BaseScreen<LoanListFilterProps> {
  override render() {
    return <FilterForm filter={this.props.filterObject} onSearch={this.search} />;
  }

  private readonly search = (filter: LoanFilter) =>
    this.navigationPop(false, false, () => this.props.onPassFilterData(filter));
}
